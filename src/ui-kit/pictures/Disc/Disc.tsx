import type { ReactNode } from 'react';
import { View } from 'react-native';

type Props = { size: number; color?: string; children: ReactNode };

/** A filled circle with its content in the middle; what is larger is cut off. */
export function Disc({ size, color, children }: Props) {
  return (
    <View
      style={{
        alignItems: 'center',
        backgroundColor: color,
        borderRadius: size / 2,
        height: size,
        justifyContent: 'center',
        overflow: 'hidden',
        width: size,
      }}
    >
      {children}
    </View>
  );
}
