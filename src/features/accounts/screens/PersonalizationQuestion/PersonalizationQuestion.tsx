/*
 * Shows one question at a time under a progress bar, with a skip link in the header. The hook
 * picks the question and owns the entered answer; this component passes both to Question and hands
 * its events back. Without a question, a card explains why.
 */
import { useTranslation } from '@/foundation/util/translator';
import { ProgressBar } from '@/ui-kit/charts/ProgressBar/ProgressBar';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { Question } from '../../components/Question/Question';
import { usePersonalizationQuestion } from './usePersonalizationQuestion';

export function PersonalizationQuestion() {
  const { t } = useTranslation();
  // The question's id serves as key, so moving on mounts a fresh Question and no local state
  // carries over from the one before.
  const screen = usePersonalizationQuestion();
  return (
    <Page
      onPressBack={screen.goBack}
      isLoading={screen.isLoading}
      loadingText={t('common:loading')}
      header={{
        customLink: t('common:skip'),
        customLinkDisabled: !screen.isSkippable,
        customLinkPress: screen.skip,
      }}
    >
      <ProgressBar progress={screen.progress} />
      {screen.question ? (
        <Question
          key={screen.question.id}
          ownDefinedParameter={screen.question}
          loading={screen.isBusy}
          answer={screen.answer}
          setAnswer={screen.setAnswer}
          onPressNext={screen.saveAndContinue}
        />
      ) : (
        <NoQuestion {...screen} />
      )}
    </Page>
  );
}

function NoQuestion({
  hasFailed,
  reload,
}: Pick<ReturnType<typeof usePersonalizationQuestion>, 'hasFailed' | 'reload'>) {
  const { t } = useTranslation();
  // A failed load can also leave the list empty, so the failure is checked before the plain empty
  // card.
  if (hasFailed) return <LoadErrorCard onTryAgain={reload} />;
  return <MListEmptyCard placeholderTitle={t('common:noDataAvailable')} iconName="frown" iconSize={80} />;
}
