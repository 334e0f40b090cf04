/*
 * Shows an icon that opens a short text in a modal when pressed. The press measures the icon's
 * place in the window, `getTooltipPosition` derives the place of the tooltip from it, and only
 * then does the modal open. Pressing anywhere in the modal or the system's back action closes it,
 * and so does `NoInternetContext` when it becomes true, unless `hideOnNoInternet` is false.
 */
import { useContext, useEffect, useRef, useState } from 'react';
import { Modal, Pressable, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { useWasOpened } from '@/ui-kit/dialogs/useWasOpened';
import { NoInternetContext } from '@/ui-kit/NoInternetContext';
import { Icon, type IconName } from '@/ui-kit/pictures/Icon/Icon';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';
import { MText } from '../MText/MText';
import { getTooltipPosition } from './getTooltipPosition';

type Props = {
  icon: IconName;
  iconSize?: number;
  tooltipText?: string;
  /**
   * The tooltip gets exactly this width and height, because its place is computed before it is
   * drawn. The text has to fit, including a padding of 8 on each side.
   */
  tooltipWidth: number;
  tooltipHeight: number;
  tooltipNumberOfLines?: number;
  /** If false, pressing the icon does nothing. */
  toggleOnPress?: boolean;
  hideOnNoInternet?: boolean;
  backgroundColor?: string;
  fontColor?: string;
  accessibilityHint?: string;
};

export function MTooltipIcon({
  icon,
  iconSize = 12,
  tooltipText,
  tooltipWidth: width,
  tooltipHeight: height,
  tooltipNumberOfLines,
  toggleOnPress = true,
  hideOnNoInternet = true,
  backgroundColor,
  fontColor,
  accessibilityHint,
}: Props) {
  const { t } = useTranslation();
  const { black, gray, primary } = useThemeColors();
  const window = useWindowDimensions();
  // Refers to the outer view, whose padding of 5 is part of the measured box and keeps the tooltip
  // off the icon. The view sets `collapsable={false}` because Android could otherwise drop it, and
  // nothing would be left to measure.
  const anchor = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [position, setPosition] = useState({ left: 0, top: 0 });
  const close = () => setIsOpen(false);
  const open = () =>
    anchor.current?.measureInWindow((x, y, iconWidth, iconHeight) => {
      // Set together with `isOpen`, so that the tooltip doesn't first appear where an earlier
      // measurement put it.
      setPosition(getTooltipPosition({ x, y, width: iconWidth, height: iconHeight }, { width, height }, window));
      setIsOpen(true);
    });
  // Decides whether the modal is rendered, while `isOpen` decides whether it is visible. If
  // `isOpen` did both, the modal would vanish without fading out.
  const wasOpened = useWasOpened(isOpen);
  // The context is read to the left of `&&`, so that the hook runs on each render, whatever
  // `hideOnNoInternet` is.
  const mustClose = useContext(NoInternetContext) && hideOnNoInternet;
  useEffect(() => {
    if (mustClose) setIsOpen(false);
  }, [mustClose]);
  return (
    <View ref={anchor} collapsable={false} style={styles.anchor}>
      <TouchableOpacity
        {...a11yButton({ label: t('accessibility:infoButtonLabel'), hint: accessibilityHint })}
        onPress={toggleOnPress ? open : undefined}
        style={styles.icon}
        testID={getTestID('info_tooltip_icon')}
      >
        <Icon name={icon} size={iconSize} color={gray[100]} />
      </TouchableOpacity>
      {wasOpened ? (
        <Modal
          accessibilityLabel={tooltipText}
          animationType="fade"
          navigationBarTranslucent
          onRequestClose={close}
          statusBarTranslucent
          transparent
          visible={isOpen}
        >
          <Pressable accessible={false} onPress={close} style={StyleSheet.absoluteFill}>
            <View style={[styles.tooltip, { backgroundColor: backgroundColor ?? black[500], height, width }, position]}>
              <MText
                type="secondarySmRegular"
                color={fontColor ?? primary[400]}
                numberOfLines={tooltipNumberOfLines}
                textAlign="center"
                title={tooltipText}
              />
            </View>
          </Pressable>
        </Modal>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  anchor: { padding: 5 },
  icon: extendTouchArea(15, 15),
  tooltip: { alignItems: 'center', borderRadius: 2, justifyContent: 'center', padding: 8, position: 'absolute' },
});
