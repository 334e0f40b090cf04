import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { ProgressBar } from '@/ui-kit/pages/ProgressBar/ProgressBar';
import { Question } from '../../components/Question/Question';
import { usePersonalizationQuestion } from './usePersonalizationQuestion';

export function PersonalizationQuestion() {
  const { t } = useTranslation();
  const styles = useStyles();
  const screen = usePersonalizationQuestion();
  return (
    <SafeAreaView style={styles.page}>
      <MFocusAwareStatusBar />
      <PageHeader
        color="transparent"
        isBackContain
        onPressBack={screen.goBack}
        customLink={t('common:skip')}
        customLinkDisabled={!screen.isSkippable}
        customLinkPress={screen.skip}
      />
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
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({ page: { backgroundColor: colors.black[600], flex: 1 } }));
