/*
 * Gives the filter editors the same title, heading, reset action and confirm button, and shows
 * their options as children. The texts and the icon are looked up by `screen`. It holds no
 * selection itself: the reset and confirm actions are handed straight to the caller, which has to
 * store the result and leave the page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { Page } from '@/ui-kit/pages/Page/Page';
import { MLabelBlockWIcon } from '@/ui-kit/text/MLabelBlockWIcon/MLabelBlockWIcon';
import { getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { type ClassFilterScreen, filterKinds } from './filterKinds';

type Props = {
  screen: ClassFilterScreen;
  /**
   * Both editors change only their unconfirmed selection here, so a reset has to be confirmed as
   * well before the schedule's filter changes.
   */
  onReset: () => void;
  /**
   * Enabled if left out. An editor passes false while its selection can't be stored.
   */
  canConfirm?: boolean;
  onConfirm: () => void;
  children: ReactNode;
};

/** The page around the options of one filter, with buttons to reset and confirm the selection. */
export function FilterEditor({ screen, onReset, canConfirm = true, onConfirm, children }: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const { labelKey, icon, nameKey } = filterKinds[screen];
  return (
    <Page
      title={`${t('groupActivity:filter')} ${t(nameKey)}`.toUpperCase()}
      header={{ isFilterResetContain: true, reset: onReset }}
      footer={
        <MButton
          buttonType="large_contained"
          title={t('common:confirm').toUpperCase()}
          {...getDisabledProps(!canConfirm)}
          onPress={onConfirm}
          testID={getTestID('filter_confirm_button')}
        />
      }
    >
      <View style={styles.label}>
        <MLabelBlockWIcon primaryLabel={t(labelKey).toUpperCase()} primaryColor={gray[100]} icon={icon} iconSize={22} />
      </View>
      {children}
    </Page>
  );
}

const styles = StyleSheet.create({ label: { ...readableWidth, paddingHorizontal: 24, paddingTop: 16 } });
