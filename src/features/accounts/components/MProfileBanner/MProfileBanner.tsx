/*
 * Shows a text and a button to continue side by side on a tinted strip. The text and the reaction
 * to a press come from the parent, while the button's label is translated here. The component
 * keeps no state, and takes its colours from the theme through a style hook.
 */
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { LightText } from '@/ui-kit/text/LightText/LightText';

type Props = { bannerText: string; onPressContinue: () => void };

/** Invites the member to answer the rest of the club's questions. */
export function MProfileBanner({ bannerText, onPressContinue }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.banner}>
      <LightText type="secondarySmBold" numberOfLines={2} style={styles.text} title={bannerText} />
      <View style={styles.button}>
        <MButton buttonType="cta_5_contained" title={t('profilePage:continue')} onPress={onPressContinue} />
      </View>
    </View>
  );
}

/**
 * The widths fit together: a banner 360 wide has 320 inside its padding, which 208 for the text
 * (65%), 16 for the gap and 96 for the button fill exactly.
 */
const useStyles = makeStyles((colors) => ({
  banner: {
    alignItems: 'center',
    backgroundColor: setOpacity(colors.primary[100], 0.2),
    flexDirection: 'row',
    gap: 16,
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  text: { maxWidth: '65%' },
  button: { width: 96 },
}));
