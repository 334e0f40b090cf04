/*
 * Renders a page's title, either as plain text or, with an info icon, as a row that can be
 * pressed. The same text element is used in both cases, so its type, line limit and test id don't
 * depend on the icon.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { a11yButton, a11yHeader, a11yInaccessible, getTestID } from '@/ui-kit/util/a11y';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';

export type HeaderTitleProps = {
  title?: string;
  isTitleBold?: boolean;
  /** Overrides `isTitleBold`. */
  fontType?: MTextType;
  titleNumberOfLines?: number;
  /** Shows an info icon next to the title. Only then can the title be pressed. */
  isInfoIconContain?: boolean;
  /**
   * Shared by the title and the icon. A press on the icon calls it once, because the inner
   * touchable takes the touch.
   */
  onClickTitle?: () => void;
};

/**
 * The default of `fontType` reads `isTitleBold`, so `isTitleBold` has to stay before it in this
 * list.
 */
export function HeaderTitle({
  title = '',
  isTitleBold = false,
  fontType = isTitleBold ? 'primaryMdBoldUpper' : 'secondaryLgRegular',
  titleNumberOfLines = 2,
  isInfoIconContain = false,
  onClickTitle,
}: HeaderTitleProps) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  // An empty title is hidden from screen readers, which would otherwise come upon a header without
  // a name. The test id contains the title in lower case ("My Club" gives "my club_text"), so it
  // changes with the title's language.
  const text = (
    <LightText
      {...(title ? a11yHeader({ label: title }) : a11yInaccessible())}
      type={fontType}
      numberOfLines={titleNumberOfLines}
      style={styles.title}
      testID={getTestID(`${title.toLocaleLowerCase()}_text`)}
      textAlign="center"
      title={title}
    />
  );
  if (!isInfoIconContain) return text;
  // The title can be pressed, too, because it is easier to hit than the icon. Screen readers and keyboards only get the
  // icon.
  return (
    <TouchableOpacity
      accessible={false}
      focusable={false}
      onPress={onClickTitle}
      style={styles.info}
      testID={getTestID('info_icon')}
    >
      {text}
      <TouchableOpacity
        {...a11yButton({ label: t('accessibility:infoButtonLabel'), hint: t('accessibility:infoButtonHint') })}
        onPress={onClickTitle}
        style={styles.icon}
      >
        <Icon name="info" size={20} color={gray[100]} />
      </TouchableOpacity>
    </TouchableOpacity>
  );
}

/**
 * `flexShrink` lets a long title wrap within the row instead of pushing the icon out of it.
 */
const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  icon: extendTouchArea(12, 12),
  info: { alignItems: 'center', flexDirection: 'row', gap: 12, justifyContent: 'center', minHeight: 44 },
});
