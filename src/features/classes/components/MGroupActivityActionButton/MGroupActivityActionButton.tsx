/*
 * Renders an optional message and, below it, an optional button; either can appear without the
 * other. The component keeps no state and does not carry out the action itself: a press hands
 * `buttonAction` back to the parent, which decides what happens.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import type { MButtonType } from '@/ui-kit/buttons/MButton/buttonStyles';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import type { GroupActivityActions } from '../../rules/actionButton';

type Props = {
  /** Without a label, there is no button. */
  buttonLabel?: string | null;
  /**
   * Not inspected here, so label, variant and disabled state have to be chosen by the parent to
   * fit it.
   */
  buttonAction: GroupActivityActions;
  buttonVariant?: MButtonType;
  disableButton?: boolean;
  /**
   * Null, undefined and an empty string all leave the message out.
   */
  message?: string | null;
  onPressActionButton: (action: GroupActivityActions) => void;
  /**
   * Identifies the button; the message has its own fixed ID.
   */
  testID?: string;
};

/** A button below a class. `buttonAction` says what it does, for example book the class or cancel the booking. */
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
  return (
    <>
      {message ? (
        <LightText
          type="secondaryMdBold"
          accessibilityHelper={t('accessibility:bookingStateMessage')}
          numberOfLines={2}
          style={styles.message}
          testID={getTestID('group_activity_action_text')}
          textAlign="center"
          title={message}
        />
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

/**
 * The gap belongs to the message, so a button without a message gets no extra space above it.
 */
const styles = StyleSheet.create({ message: { marginBottom: 12 } });
