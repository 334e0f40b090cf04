/*
 * Joins a checkbox, a link and an optional message into the row that the consent components build
 * on. Those components choose the form field, the test ID and which half their `disabled` turns
 * off, and pass the other props through. The parent owns the ticked state: a press reports the new
 * value, and the box is redrawn once `checked` changes.
 */
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import { Choice } from '@/ui-kit/choices/Choice/Choice';
import { TickBox } from '@/ui-kit/choices/TickBox/TickBox';
import { FieldMessage } from '@/ui-kit/fields/LabelledField/FieldMessage';
import { a11yLabel, getTestID } from '@/ui-kit/util/a11y';

export type ConsentProps = {
  title?: string;
  checked?: boolean;
  /** Called with the new state when the member presses the checkbox. */
  isCheckedBox?: (isTicked: boolean) => void;
  /**
   * Gets the name of the form field and its new state, for a form that keeps its values by name.
   */
  setFieldValue?: (field: string, isTicked: boolean) => void;
  readMore?: () => void;
};

type Props = ConsentProps & {
  /** The form field that `setFieldValue` sets. Without a field, only `isCheckedBox` is called. */
  field?: string;
  /**
   * Separate from `isLinkDisabled`, so that either half can be switched off while the other still
   * responds.
   */
  isCheckboxDisabled?: boolean;
  isLinkDisabled?: boolean;
  hasBackground?: boolean;
  message?: string | null;
  checkboxTestID: string;
};

/** A checkbox for a consent, with a link to the full text. */
export function ConsentRow({
  title = '',
  checked = false,
  isCheckedBox,
  setFieldValue,
  readMore,
  field,
  isCheckboxDisabled,
  isLinkDisabled,
  hasBackground,
  message,
  checkboxTestID,
}: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Both callbacks get the opposite of the state last rendered, so true while `checked` is false.
  // `isCheckedBox` goes first, and the test expects that order. An empty field name counts as no
  // field.
  const toggle = () => {
    isCheckedBox?.(!checked);
    if (field) setFieldValue?.(field, !checked);
  };
  // The title labels the group and is also the hint of the link, whose own text doesn't say which
  // consent it belongs to.
  return (
    <View style={styles.block}>
      <View role="group" {...a11yLabel(title)} style={[styles.row, hasBackground && styles.background]}>
        <Choice
          isChosen={checked}
          onPress={toggle}
          disabled={isCheckboxDisabled}
          title={title}
          style={styles.choice}
          testID={getTestID(checkboxTestID)}
        >
          <TickBox isTicked={checked} />
        </Choice>
        <TextLink
          variant="readMore"
          title={t('personalData:readMore')}
          hint={title}
          onPress={readMore}
          disabled={isLinkDisabled}
          testID={getTestID('read_more_link')}
        />
      </View>
      <FieldMessage message={message} style={styles.message} />
    </View>
  );
}

/**
 * Shared by the row and the message, so that the message starts at the same distance from the
 * edge.
 */
const SIDE_PADDING = 29;

const useStyles = makeStyles((colors) => ({
  block: { marginTop: 12 },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 15,
    minHeight: 44,
    paddingHorizontal: SIDE_PADDING,
    paddingVertical: 8,
  },
  background: { backgroundColor: colors.gray[200] },
  choice: { alignSelf: 'stretch', flexShrink: 1 },
  message: { paddingLeft: SIDE_PADDING },
}));
