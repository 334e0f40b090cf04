/*
 * Draws a pill-shaped button, a quarter of the window wide, that shows whether it is active. It
 * doesn't remember the choice itself: the caller passes `isActive` and reacts to `onPress`. The
 * caller's styles are merged after the defaults, so they win wherever both set a value.
 */
import {
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton } from '@/ui-kit/util/a11y';

type Props = {
  /**
   * Serves as the visible text, the spoken label, part of the hint and the test id, so a changed
   * or translated title changes the test id as well.
   */
  title: string;
  onPress?: () => void;
  isActive?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  /**
   * Applied on top of `buttonStyle`, and only while active. Without it, an active pill has the
   * same background and border as an inactive one.
   */
  activeButtonStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the default label style instead of extending it, so the active label loses the
   * default colour and needs one from here if it should differ from that of `MText`.
   */
  activeLabelStyle?: StyleProp<TextStyle>;
};

/** A button that selects the period of a chart, such as weeks or months. */
export function MChartBlockFilter({
  title,
  onPress,
  isActive = false,
  containerStyle,
  buttonStyle,
  activeButtonStyle,
  activeLabelStyle,
}: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The hook renders again when the window changes, for example on rotation, so the width stays a
  // quarter: 100 points in a 400-point window. `containerStyle` can override it.
  const { width } = useWindowDimensions();
  return (
    <View style={[{ width: width / 4 }, containerStyle]}>
      <TouchableOpacity
        {...a11yButton({ label: title, hint: t('accessibility:statistics', { title }) })}
        {...{ 'aria-pressed': isActive }} // spread, because React Native's types lack this prop
        onPress={onPress}
        style={[styles.pill, buttonStyle, isActive && activeButtonStyle]}
        testID={title}
      >
        <MText
          accessible={false}
          type="secondaryMdRegular"
          numberOfLines={1}
          style={isActive ? activeLabelStyle : styles.label}
          title={title}
        />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The radius is half the height (22.5 of 45), which makes the ends fully round. Change both
 * together.
 */
const useStyles = makeStyles((colors) => ({
  pill: {
    alignItems: 'center',
    backgroundColor: colors.gray[100],
    borderColor: colors.primary[200],
    borderRadius: 22.5,
    borderWidth: 0.5,
    height: 45,
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  label: { color: colors.primary[200] },
}));
