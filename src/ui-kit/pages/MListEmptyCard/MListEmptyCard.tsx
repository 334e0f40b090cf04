/*
 * Stacks an optional icon, title, explanation and button in the middle of a scroll view, with an
 * optional date in the corner. The parts are independent of each other, except that the link
 * belongs to the explanation. The caller decides by its props whether the result reads as empty,
 * loading or failed; the card itself knows no such states.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import type { IconName } from '@/ui-kit/pictures/Icon/Icon';
import { SpinningIcon } from '@/ui-kit/pictures/SpinningIcon/SpinningIcon';
import { LightText } from '@/ui-kit/text/LightText/LightText';

/**
 * An empty string counts as missing for the texts, so it leaves no gap in the layout.
 */
type Props = {
  placeholderTitle?: string;
  placeholderSubTitle?: string;
  iconName?: IconName;
  iconSize?: number;
  /**
   * If this is missing or empty, the icon takes the theme's `primary[200]`.
   */
  iconColor?: string;
  /**
   * Has no effect without an `iconName`.
   */
  isRotating?: boolean;
  /**
   * Shown exactly as passed, so the caller has to format it.
   */
  dateString?: string;
  /** The text of a link, which is only shown if there is a `placeholderSubTitle`. */
  linkButton?: string;
  linkButtonAction?: () => void;
  /**
   * The only condition for the button. Pass a `buttonLabel` with it, because the default label is
   * an empty string.
   */
  isShowButton?: boolean;
  buttonLabel?: string;
  /** Gives the button the club's colour instead of the colour for errors. */
  isPrimaryButton?: boolean;
  onPressButton?: () => void;
  placeholderContainer?: StyleProp<ViewStyle>;
};

/** Shown in place of a list that is empty, is still loading or could not be loaded. */
export function MListEmptyCard({
  placeholderTitle,
  placeholderSubTitle,
  iconName,
  iconSize = 100,
  iconColor,
  isRotating = false,
  dateString,
  linkButton,
  linkButtonAction,
  isShowButton = false,
  buttonLabel = '',
  isPrimaryButton = false,
  onPressButton,
  placeholderContainer,
}: Props) {
  const colors = useThemeColors();
  return (
    <ScrollView testID="empty screen" contentContainerStyle={[styles.content, placeholderContainer]}>
      {dateString ? <LightText type="secondaryMdBold" style={styles.date} title={dateString} /> : null}
      {iconName ? (
        <SpinningIcon
          name={iconName}
          size={iconSize}
          color={iconColor || colors.primary[200]}
          isRotating={isRotating}
        />
      ) : null}
      {placeholderTitle ? (
        <LightText
          accessibilityRole="header"
          type="primaryMdBoldUpper"
          textAlign="center"
          style={styles.title}
          title={placeholderTitle}
        />
      ) : null}
      {placeholderSubTitle ? (
        <View style={styles.explanation}>
          <LightText type="secondaryBaseRegular" textAlign="center" title={placeholderSubTitle} />
          {linkButton ? <TextLink variant="belowExplanation" title={linkButton} onPress={linkButtonAction} /> : null}
        </View>
      ) : null}
      {isShowButton ? (
        <View style={styles.button}>
          <MButton
            buttonType={isPrimaryButton ? 'contained_enabled' : 'contained_error'}
            title={buttonLabel}
            onPress={onPressButton}
          />
        </View>
      ) : null}
    </ScrollView>
  );
}

/**
 * `flexGrow` makes short content as high as the scroll view, which lets `justifyContent` centre
 * it, while longer content can still grow and scroll. The date is positioned absolutely, so it
 * doesn't push the rest off centre.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
  date: { left: 16, position: 'absolute', top: 16 },
  title: { marginHorizontal: 20, marginTop: 24 },
  explanation: { marginHorizontal: 20, marginTop: 10 },
  button: { marginTop: 20, width: 150 },
});
