import type { DefaultNavigatorOptions, NavigationState, ParamListBase } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** What a browser's navigators are given, whose screens are plain layers. */
export type LayersProps<State extends NavigationState, Options extends object> = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  State,
  Options,
  Record<string, never>,
  unknown
>;

type Props = { isShown: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A screen that stays drawn while another one is in front. */
export function Layer({ isShown, style, children }: Props) {
  return <View style={[StyleSheet.absoluteFill, style, { display: isShown ? 'flex' : 'none' }]}>{children}</View>;
}
