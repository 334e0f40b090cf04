import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { getHintProps } from '@/platform/hintProps';
import { createTextTypes, type MTextType } from './textTypes';

const stylePropNames = [
  'color',
  'lineHeight',
  'fontWeight',
  'textAlign',
  'textTransform',
  'marginLeft',
  'marginRight',
  'marginTop',
  'marginBottom',
] as const;
type StyleProps = Pick<TextStyle, (typeof stylePropNames)[number]>;

export type MTextProps = Omit<TextProps, 'style' | 'ellipsizeMode'> &
  StyleProps & {
    type?: MTextType;
    title?: string | null;
    children?: ReactNode;
    style?: StyleProp<TextStyle>;
    /** Used as the test id if `testID` isn't set. */
    accessibilityHelper?: string;
  };

const useTextTypes = makeStyles((_, fonts) => createTextTypes(fonts));

/** Renders nearly all text in the app. Style props such as `color` override the `type`, and `style` overrides both. */
export function MText({
  type,
  title,
  children,
  style,
  accessibilityHelper,
  testID,
  accessible = true,
  ...otherProps
}: MTextProps) {
  const textTypes = useTextTypes();
  const typeOverrides: TextStyle = {};
  const textProps: TextProps & StyleProps = { ...otherProps };
  // `Text` has no style props such as `color`, so they are moved into a style.
  for (const name of stylePropNames) {
    if (textProps[name]) Object.assign(typeOverrides, { [name]: textProps[name] });
    delete textProps[name];
  }
  return (
    <Text
      allowFontScaling={false}
      {...textProps}
      {...getHintProps(textProps.accessibilityHint)}
      accessible={accessible}
      ellipsizeMode="tail"
      style={[type && textTypes[type], typeOverrides, style]}
      testID={testID ?? accessibilityHelper ?? title ?? undefined} // despite its name, the helper is only a test id
    >
      {title || children}
    </Text>
  );
}
