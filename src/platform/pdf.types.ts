import type { ComponentType, ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  /** A data address or a web address. */
  url: string;
  /** Whether the document may stay on the device. */
  cache?: boolean;
  /** Stands in until the document shows. */
  placeholder: ReactElement;
  style?: StyleProp<ViewStyle>;
};

export type PdfViewComponent = ComponentType<PdfViewProps>;
