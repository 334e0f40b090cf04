/*
 * Asks the member whether they want notifications, with an explanation, two buttons and a dialog.
 * The page holds no state: `useNotificationPermission` supplies the actions and decides through
 * `isDialogOpen` when the dialog is visible. The first button and the dialog's confirmation have
 * separate handlers, `notifyMe` and `allow`. Closing the dialog calls `closeDialog` and not
 * `missOut`, so it isn't treated like the second button.
 */
import { StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MGetNotifiedModal } from '@/ui-kit/dialogs/MGetNotifiedModal/MGetNotifiedModal';
import { EdgeToEdgePage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { useNotificationPermission } from './useNotificationPermission';

export function NotificationPermission() {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const screen = useNotificationPermission();
  return (
    <EdgeToEdgePage contentContainerStyle={styles.content}>
      <Icon name="bell" size={100} color={primary[100]} />
      <LightText accessibilityRole="header" type="primaryMdBoldUpper" numberOfLines={1} title={t('common:notifyMe')} />
      <LightText
        type="secondaryBaseRegular"
        style={styles.explanation}
        textAlign="center"
        title={t('common:allowPushNotificationsSoYouWillKnowTheLatestUpdatesAndOffers')}
      />
      <MButton buttonType="contained_enabled" title={t('common:notifyMe')} onPress={screen.notifyMe} />
      <MButton buttonType="outlined_enabled" title={t('common:missOut')} onPress={screen.missOut} />
      <MGetNotifiedModal
        isOpenModal={screen.isDialogOpen}
        name={screen.appName}
        onConfirm={screen.allow}
        onCloseModal={screen.closeDialog}
      />
    </EdgeToEdgePage>
  );
}

/**
 * `flexGrow` stretches short content to the height of the page, which gives `justifyContent` the
 * room to centre it. Taller content can still grow beyond that. The margin of the explanation adds
 * to the gap, so the first button follows after 16 + 16 = 32.
 */
const styles = StyleSheet.create({
  content: { ...readableWidth, alignItems: 'center', flexGrow: 1, gap: 16, justifyContent: 'center', padding: 24 },
  explanation: { marginBottom: 16 },
});
