import { useEffect } from 'react';
import type { OwnDefinedParameter } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yAnnounceMessage, getTestID } from '@/ui-kit/util/a11y';
import type { Answer } from '../../rules/answers';
import { QuestionInput } from './QuestionInput';

type Props = {
  ownDefinedParameter: OwnDefinedParameter;
  /** Disables the button, for example while an answer is being saved. */
  loading: boolean;
  answer: Answer;
  setAnswer: (answer: Answer) => void;
  onPressNext: () => void;
};

/** Shows one of the club's own questions, with an input for its type of answer. */
export function Question({ ownDefinedParameter, loading, answer, setAnswer, onPressNext }: Props) {
  const { t } = useTranslation();
  const { accent } = useThemeColors();
  const { name, type, options, required } = ownDefinedParameter;
  // The next question appears on the same screen, so screen readers wouldn't announce it by themselves.
  useEffect(() => a11yAnnounceMessage(name), [name]);
  return (
    <PageScrollView>
      <LightText type="primaryXlBold" accessibilityRole="header" testID={getTestID(name)}>
        {name}
        {required ? <MText type="primaryXlBold" color={accent[300]} title=" *" /> : null}
      </LightText>
      <QuestionInput label={name} type={type} options={options} answer={answer} setAnswer={setAnswer} />
      <MButton
        buttonType="contained_enabled"
        title={t('common:next')}
        {...getDisabledProps(loading || answer === '')}
        onPress={onPressNext}
      />
    </PageScrollView>
  );
}
