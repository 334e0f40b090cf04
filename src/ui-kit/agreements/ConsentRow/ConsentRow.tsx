import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import { Choice } from '@/ui-kit/choices/Choice/Choice';
import { TickBox } from '@/ui-kit/choices/TickBox/TickBox';
import { FieldMessage } from '@/ui-kit/fields/LabelledField/FieldMessage';
import { a11yLabel, getTestID } from '@/ui-kit/util/a11y';

/** What the forms give to each of their consents. */
export type ConsentProps = {
  title?: string;
  checked?: boolean;
  isCheckedBox?: (isTicked: boolean) => void;
  setFieldValue?: (field: string, isTicked: boolean) => void;
  readMore?: () => void;
};

type Props = ConsentProps & {
  /** The form's name for the consent, where the form holds it. */
  field?: string;
  isBoxDisabled?: boolean;
  isLinkDisabled?: boolean;
  hasBand?: boolean;
  message?: string | null;
  boxTestID: string;
};

export function ConsentRow({
  title = '',
  checked = false,
  isCheckedBox,
  setFieldValue,
  readMore,
  field,
  isBoxDisabled,
  isLinkDisabled,
  hasBand,
  message,
  boxTestID,
}: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const toggle = () => {
    isCheckedBox?.(!checked);
    if (field) setFieldValue?.(field, !checked);
  };
  return (
    <View style={styles.block}>
      <View role="group" {...a11yLabel(title)} style={[styles.row, hasBand && styles.band]}>
        <Choice
          isChosen={checked}
          onPress={toggle}
          disabled={isBoxDisabled}
          title={title}
          style={styles.choice}
          testID={getTestID(boxTestID)}
        >
          <TickBox isTicked={checked} />
        </Choice>
        <TextLink
          look="readMore"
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

const SIDE = 29;

const useStyles = makeStyles((colors) => ({
  block: { marginTop: 12 },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 15,
    minHeight: 44,
    paddingHorizontal: SIDE,
    paddingVertical: 8,
  },
  band: { backgroundColor: colors.gray[200] },
  choice: { alignSelf: 'stretch', flexShrink: 1 },
  message: { paddingLeft: SIDE },
}));
