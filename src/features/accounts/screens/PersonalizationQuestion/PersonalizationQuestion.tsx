import { useTranslation } from '@/foundation/util/translator';
import { ProgressBar } from '@/ui-kit/charts/ProgressBar/ProgressBar';
import { Page } from '@/ui-kit/pages/Page/Page';
import { Question } from '../../components/Question/Question';
import { usePersonalizationQuestion } from './usePersonalizationQuestion';

export function PersonalizationQuestion() {
  const { t } = useTranslation();
  const screen = usePersonalizationQuestion();
  return (
    <Page
      onPressBack={screen.goBack}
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
          onPressNext={screen.next}
        />
      ) : null}
    </Page>
  );
}
