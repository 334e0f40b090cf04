import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import type { MButtonType } from '@/ui-kit/buttons/MButton/buttonLooks';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import type { GroupActivityActions } from '../../rules/actionButton';

type Props = {
  /** No button without it. */
  buttonLabel?: string | null;
  buttonAction: GroupActivityActions;
  buttonVariant?: MButtonType;
  disableButton?: boolean;
  /** Stands above the button. */
  message?: string | null;
  onPressActionButton: (action: GroupActivityActions) => void;
  testID?: string;
};

/** Books a class, or gives its place back: whatever its state offers. */
export function MGroupActivityActionButton({
  buttonLabel,
  buttonAction,
  buttonVariant,
  disableButton = false,
  message,
  onPressActionButton,
  testID = getTestID('group_activity_action_button'),
}: Props) {
  const { t } = useTranslation();
  const { black } = useThemeColors();
  return (
    <>
      {message ? (
        <LinearGradient colors={[black[700], black[0]]} locations={[0.25, 1]} style={styles.message}>
          <LightText
            type="secondaryMdBold"
            accessibilityHelper={t('accessibility:bookingStateMessage')}
            numberOfLines={2}
            testID={getTestID('group_activity_action_text')}
            textAlign="center"
            title={message}
          />
        </LinearGradient>
      ) : null}
      {buttonLabel ? (
        <MButton
          buttonType={buttonVariant}
          disabled={disableButton}
          onPress={() => onPressActionButton(buttonAction)}
          testID={testID}
          title={buttonLabel}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ message: { marginHorizontal: -30, paddingHorizontal: 30, paddingVertical: 10 } });
