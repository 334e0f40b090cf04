import { useEffect } from 'react';
import type { OwnDefinedParameter } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { disabledWhile } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yAnnounceMessage, getTestID } from '@/ui-kit/util/a11y';
import type { Answer } from '../../rules/answers';
import { QuestionInput } from './QuestionInput';

type Props = {
  ownDefinedParameter: OwnDefinedParameter;
  /** An answer is on its way to the club. */
  loading: boolean;
  answer: Answer;
  setAnswer: (answer: Answer) => void;
  onPressNext: () => void;
};

/** One of the club's own questions, with the input that fits it. */
export function Question({ ownDefinedParameter, loading, answer, setAnswer, onPressNext }: Props) {
  const { t } = useTranslation();
  const { accent } = useThemeColors();
  const { name, type, options, required } = ownDefinedParameter;
  // One question follows another on the same screen, where a screen reader would stay silent.
  useEffect(() => a11yAnnounceMessage(name), [name]);
  return (
    <PageForm>
      <LightText type="primaryXlBold" accessibilityRole="header" testID={getTestID(name)}>
        {name}
        {required ? <MText type="primaryXlBold" color={accent[300]} title=" *" /> : null}
      </LightText>
      <QuestionInput label={name} type={type} options={options} answer={answer} setAnswer={setAnswer} />
      <MButton
        buttonType="contained_enabled"
        title={t('common:next')}
        {...disabledWhile(loading || answer === '')}
        onPress={onPressNext}
      />
    </PageForm>
  );
}
