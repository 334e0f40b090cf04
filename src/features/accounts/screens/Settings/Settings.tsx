/*
 * Draws the settings page with a fixed header, a scrollable list of rows and a confirmation dialog
 * for the logout. `useSettings` decides which rows there are and what a press does, while the
 * component translates the titles and lays everything out. A press on the logout row only opens
 * the dialog, and the logout itself starts when the member confirms.
 */
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { HeaderGradient } from '@/ui-kit/pages/HeaderGradient/HeaderGradient';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { SettingsRow } from './SettingsRow';
import { useSettings } from './useSettings';

export function Settings() {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  // The insets are added to the page's own spacing, so that neither the header nor the last row
  // lies under the system bars. With a top inset of 47, for example, the header gets a padding of
  // 47 + 12 = 59.
  const { bottom, top } = useSafeAreaInsets();
  const styles = useStyles();
  const screen = useSettings();
  // `route` serves as the React key, so two entries must not share a route. An entry's title is a
  // translation key and is translated here, because the row expects finished text, whereas `hint`
  // is passed on as a key, which the row translates itself.
  return (
    <View style={styles.page}>
      <MFocusAwareStatusBar />
      <View style={[styles.header, { paddingTop: top + 12 }]}>
        <HeaderGradient />
        <TouchableOpacity
          {...a11yButton({ label: t('accessibility:backButtonLabel'), hint: t('accessibility:backButtonHint') })}
          onPress={screen.goBack}
          style={styles.back}
          testID={t('accessibility:backButton')}
        >
          <Icon name="chevron-left-circle" size={32} color={gray[100]} />
        </TouchableOpacity>
        <LightText
          accessibilityRole="header"
          type="primaryMdBoldUpper"
          testID={getTestID('settings_page_title')}
          title={t('common:settings')}
        />
      </View>
      <ScrollView contentContainerStyle={[styles.entries, { paddingBottom: bottom + 24 }]}>
        {screen.entries.map(({ route, params, title, ...entry }) => (
          <SettingsRow key={route} {...entry} title={t(title)} onPress={() => screen.open(route, params)} />
        ))}
        <View style={styles.logout}>
          <SettingsRow
            icon="log-out"
            title={t('common:logout')}
            hint="accessibility:logoutButtonHint"
            testID="logout_button"
            onPress={screen.openLogoutDialog}
          />
        </View>
      </ScrollView>
      <MConfirmationModal
        isOpenModal={screen.isLogoutDialogOpen}
        addQuestionMarkToDescription
        onConfirm={screen.logOut}
        onCancel={screen.closeLogoutDialog}
        accessibilityHint={t('accessibility:logoutModalHint')}
      />
    </View>
  );
}

/**
 * The back button measures at least 44 by 44 although its icon has a size of 32, which gives the
 * finger a larger target. `alignSelf` keeps it from stretching across the header, where a press
 * far beside the icon would leave the page.
 */
const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  header: { gap: 16, overflow: 'hidden', paddingBottom: 24, paddingHorizontal: 24 },
  back: { alignItems: 'flex-start', alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44, minWidth: 44 },
  entries: { ...readableWidth, paddingTop: 8 },
  logout: { marginTop: 24 },
}));
