import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { disabledWhile } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { Page } from '@/ui-kit/pages/Page/Page';
import { MLabelBlockWIcon } from '@/ui-kit/text/MLabelBlockWIcon/MLabelBlockWIcon';
import { getTestID } from '@/ui-kit/util/a11y';
import { column } from '@/ui-kit/util/readableWidth';
import { type ClassFilterScreen, filterKinds } from './filterKinds';

type Props = {
  screen: ClassFilterScreen;
  onReset: () => void;
  canConfirm?: boolean;
  onConfirm: () => void;
  children: ReactNode;
};

export function FilterEditor({ screen, onReset, canConfirm = true, onConfirm, children }: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const { label, icon, word } = filterKinds[screen];
  return (
    <Page
      title={`${t('groupActivity:filter')} ${t(word)}`.toUpperCase()}
      header={{ isFilterResetContain: true, reset: onReset }}
      footer={
        <MButton
          buttonType="large_contained"
          title={t('common:confirm').toUpperCase()}
          {...disabledWhile(!canConfirm)}
          onPress={onConfirm}
          testID={getTestID('filter_confirm_button')}
        />
      }
    >
      <View style={styles.label}>
        <MLabelBlockWIcon primaryLabel={t(label).toUpperCase()} primaryColor={gray[100]} icon={icon} iconSize={22} />
      </View>
      {children}
    </Page>
  );
}

const styles = StyleSheet.create({ label: { ...column, paddingHorizontal: 24, paddingTop: 16 } });
