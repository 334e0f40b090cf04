/*
 * Draws one pressable row with an icon and a title. The row as a whole is the button for screen
 * readers and has the title as its label, so the text inside is not an accessible element of its
 * own.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { Icon, type IconName } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';

/**
 * `title` is finished text, while `hint` is a translation key that the row looks up. Without a
 * `testID` the row gets none, instead of an ID built from undefined.
 */
type Props = { icon: IconName; title: string; hint: TranslationKey; testID?: string; onPress: () => void };

export function SettingsRow({ icon, title, hint, testID, onPress }: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  return (
    <TouchableOpacity
      {...a11yButton({ label: title, hint: t(hint) })}
      onPress={onPress}
      style={styles.row}
      testID={testID && getTestID(testID)}
    >
      <Icon name={icon} size={24} color={gray[100]} />
      <LightText accessible={false} type="primarySmBoldUpper" style={styles.title} title={title} />
    </TouchableOpacity>
  );
}

/** The rows have padding instead of a gap between them, so that every press hits a row. */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 20, paddingHorizontal: 24, paddingVertical: 12 },
  title: { flex: 1 },
});
