import type { DefaultNavigatorOptions, NavigationState, ParamListBase } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** The props of the navigators for the browser, which render each screen in a `Layer`. */
export type LayerNavigatorProps<State extends NavigationState, Options extends object> = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  State,
  Options,
  Record<string, never>,
  unknown
>;

type Props = { isVisible: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Contains a screen, and keeps it mounted but hidden while another one is visible. */
export function Layer({ isVisible, style, children }: Props) {
  return <View style={[StyleSheet.absoluteFill, style, { display: isVisible ? 'flex' : 'none' }]}>{children}</View>;
}
