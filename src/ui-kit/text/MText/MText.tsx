import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { describeElement } from '@/platform/hintProps';
import { createTextTypes, type MTextType } from './textTypes';

const overridable = [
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
type Overrides = Pick<TextStyle, (typeof overridable)[number]>;

export type MTextProps = Omit<TextProps, 'style' | 'ellipsizeMode'> &
  Overrides & {
    type?: MTextType;
    title?: string | null;
    children?: ReactNode;
    style?: StyleProp<TextStyle>;
    /** Serves as the test id where none is given. */
    accessibilityHelper?: string;
  };

const useTextTypes = makeStyles((_, fonts) => createTextTypes(fonts));

/** The one text of the app. A caller's `style` wins over the overrides, those over the type. */
export function MText({
  type,
  title,
  children,
  style,
  accessibilityHelper,
  testID,
  accessible = true,
  ...rest
}: MTextProps) {
  const textTypes = useTextTypes();
  const overrides: TextStyle = {};
  const props: TextProps & Overrides = { ...rest };
  for (const name of overridable) {
    if (props[name]) Object.assign(overrides, { [name]: props[name] });
    delete props[name];
  }
  return (
    <Text
      allowFontScaling={false}
      {...props}
      {...describeElement(props.accessibilityHint)}
      accessible={accessible}
      ellipsizeMode="tail"
      style={[type && textTypes[type], overrides, style]}
      testID={testID ?? accessibilityHelper ?? title ?? undefined}
    >
      {title || children}
    </Text>
  );
}
