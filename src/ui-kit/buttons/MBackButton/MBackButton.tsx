/*
 * Draws a round back button that fades in over the page's content. The parent decides what a press
 * does; the button itself doesn't navigate.
 */
import { TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { FadeIn } from '@/ui-kit/pictures/FadeIn/FadeIn';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';

/**
 * Without `onPress` the button is still shown, but a press has no effect.
 */
type Props = { onPress?: () => void; testID?: string };

const FADE_IN_MS = 500;

/** Floats at the top left of pages that have no header. */
export function MBackButton({ onPress, testID = getTestID('back_button') }: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const styles = useStyles();
  // Only the top inset is applied, which keeps the button clear of the status bar or a notch.
  return (
    <SafeAreaView edges={['top']} style={styles.corner}>
      <FadeIn duration={FADE_IN_MS}>
        <TouchableOpacity
          {...a11yButton({
            label: t('accessibility:backButtonLabel'),
            hint: t('accessibility:backButtonHint'),
          })}
          onPress={onPress}
          style={styles.touchArea}
          testID={testID}
        >
          <View style={styles.button}>
            <View style={styles.disc} />
            <Icon name="chevron-left-circle" size={32} color={gray[100]} />
          </View>
        </TouchableOpacity>
      </FadeIn>
    </SafeAreaView>
  );
}

/**
 * `corner` is taken out of the layout, so the page's content starts beneath the button. `disc` is
 * a circle, as its radius of 12 is half its size of 24. It comes before the icon and so lies
 * behind it, and being absolute it adds nothing to the button's size. Android draws the shadow
 * from `elevation`, iOS from the `shadow...` values.
 */
const useStyles = makeStyles((colors) => ({
  corner: { left: 0, paddingHorizontal: 20, position: 'absolute', top: 0, zIndex: 100 },
  touchArea: extendTouchArea(10, 10),
  button: {
    alignItems: 'center',
    borderRadius: 20,
    elevation: 8,
    justifyContent: 'center',
    shadowColor: colors.black[600],
    shadowOffset: { width: 2, height: 5 },
    shadowOpacity: 0.85,
    shadowRadius: 10,
  },
  disc: { backgroundColor: colors.black[600], borderRadius: 12, height: 24, position: 'absolute', width: 24 },
}));
