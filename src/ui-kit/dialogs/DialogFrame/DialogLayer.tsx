import type { ReactNode } from 'react';
import { Modal, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { KeyboardFrame } from '@/platform/keyboardFrame';
import { Disc } from '@/ui-kit/pictures/Disc/Disc';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { a11yButton, a11yLabelAndHint } from '@/ui-kit/util/a11y';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';
import { MBlurView } from '../MBlurView/MBlurView';
import { useDialogTurn } from '../useDialogTurn';

export type DialogLayerProps = {
  isVisible: boolean;
  /** Called by the close button, Escape and the back key. The dialog only closes when `isVisible` becomes false. */
  onRequestClose?: () => void;
  hasCloseButton?: boolean;
  closeButtonTestID?: string;
  /** By default, the panel and its margins take up 90 % of the screen's width. */
  panelWidth?: number;
  panelStyle?: StyleProp<ViewStyle>;
  /** The test id of the whole dialog. `testID` goes to the view inside it that fills the screen. */
  dialogTestID?: string;
  testID?: string;
  /** The dialog's title, for screen readers. */
  accessibilityLabel: string;
  accessibilityHint?: string;
  children?: ReactNode;
};

/** Leaves room around the panel for the close button, which overlaps the panel's corner. */
const PANEL_MARGIN = 15;

/** A panel in the middle of the screen, with a close button at its corner. The page behind it is blurred. */
export function DialogLayer({
  isVisible,
  onRequestClose,
  hasCloseButton = true,
  closeButtonTestID,
  panelWidth,
  panelStyle,
  dialogTestID,
  testID,
  accessibilityLabel,
  accessibilityHint,
  children,
}: DialogLayerProps) {
  const { isOpen, onDismiss } = useDialogTurn(isVisible); // waits while another dialog is closing
  const styles = useStyles();
  return (
    <Modal
      {...a11yLabelAndHint({ label: accessibilityLabel, hint: accessibilityHint })}
      animationType="fade"
      navigationBarTranslucent
      onDismiss={onDismiss}
      onRequestClose={onRequestClose}
      statusBarTranslucent
      testID={dialogTestID}
      transparent
      visible={isOpen}
    >
      <MBlurView />
      <SafeAreaView edges={['top']} style={styles.page}>
        <KeyboardFrame style={styles.page} testID={testID}>
          <View style={[styles.box, panelWidth !== undefined && { width: panelWidth + 2 * PANEL_MARGIN }]}>
            {hasCloseButton && <CloseButton onPress={onRequestClose} testID={closeButtonTestID} />}
            <View style={[styles.panel, panelStyle]}>{children}</View>
          </View>
        </KeyboardFrame>
      </SafeAreaView>
    </Modal>
  );
}

function CloseButton({ onPress, testID }: { onPress?: () => void; testID?: string }) {
  const { t } = useTranslation();
  const { black, gray } = useThemeColors();
  const styles = useStyles();
  const label = t('accessibility:closeButtonLabel');
  return (
    <TouchableOpacity
      {...a11yButton({ label, hint: t('accessibility:modalCloseButtonHint') })}
      onPress={onPress}
      style={styles.closeButton}
      testID={testID}
    >
      <Disc size={26} color={gray[100]}>
        <Icon name="x" size={20} color={black[200]} />
      </Disc>
    </TouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { alignItems: 'center', flex: 1, justifyContent: 'center', width: '100%' },
  box: { maxHeight: '100%', maxWidth: '100%', padding: PANEL_MARGIN, width: '90%' },
  closeButton: { ...extendTouchArea(9, 9), position: 'absolute', right: 2, top: 2, zIndex: 1 },
  panel: {
    alignItems: 'center',
    backgroundColor: colors.black[500],
    borderRadius: 8,
    flexShrink: 1,
    paddingHorizontal: 10,
    paddingVertical: 20,
  },
}));
