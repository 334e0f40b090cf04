import { type ComponentProps, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { LabelledField } from '../LabelledField/LabelledField';

type Props = ComponentProps<typeof LabelledField> & {
  showText?: string;
  hideText?: string;
  toggleTestID?: string;
};

/** A field that hides what is typed until the member asks to see it. */
export function LabelledPasswordField({ showText = '', hideText = '', toggleTestID, ...field }: Props) {
  const colors = useThemeColors();
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(false);
  const toggleText = isShown ? hideText : showText;
  const toggleHint = isShown ? 'accessibility:passwordShowHideHintHide' : 'accessibility:passwordShowHideHintShow';
  return (
    <LabelledField
      placeholder="********"
      autoComplete="current-password"
      autoCapitalize="none"
      autoCorrect={false}
      {...field}
      secureTextEntry={!isShown}
      accessory={
        <TouchableOpacity
          {...a11yButton({ label: toggleText, hint: t(toggleHint) })}
          style={styles.toggle}
          testID={toggleTestID ?? getTestID(`${toggleText}_button`)}
          onPress={() => setIsShown(!isShown)}
        >
          <MText type="secondaryXsMedium" color={colors.primary[100]} title={toggleText} accessible={false} />
        </TouchableOpacity>
      }
    />
  );
}

const styles = StyleSheet.create({
  toggle: { alignItems: 'center', justifyContent: 'center', minWidth: 44, paddingHorizontal: 12 },
});
