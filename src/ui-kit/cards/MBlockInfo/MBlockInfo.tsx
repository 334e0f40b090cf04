import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yText } from '@/ui-kit/util/a11y';

type Props = {
  label?: string;
  value?: string;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
};

/** A box with a number of visits and the period as its label. Two boxes fit next to each other. */
export function MBlockInfo({ label = '', value = '', containerStyle, labelStyle, valueStyle }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const hint = `${t('accessibility:infoBlockHint', { label, value })}?`; // the question mark is intended
  return (
    <View {...a11yText({ hint })} style={[styles.cell, containerStyle]} testID="information box in profile page">
      <View style={styles.box}>
        <LightText
          type="secondaryBaseRegular"
          style={labelStyle}
          textAlign="center"
          textTransform="uppercase"
          title={label}
        />
        <LightText type="secondaryLgExtraBold" marginTop={3} style={valueStyle} title={value} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  cell: { minHeight: 120, padding: 20, width: '50%' },
  /** Fills the height of the cell, so that two boxes in a row have the same height even if only one label has two
   * lines. */
  box: {
    alignItems: 'center',
    borderColor: colors.primary[200],
    borderWidth: 1,
    flexGrow: 1,
    justifyContent: 'center',
    padding: 15,
  },
}));
