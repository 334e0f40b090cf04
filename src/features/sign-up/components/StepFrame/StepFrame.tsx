/*
 * Wraps a step's content in a page and puts the progress bar and a centered heading above it. The
 * step itself decides what Back does and how far the progress is; the frame only passes these on.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/ui-kit/charts/ProgressBar/ProgressBar';
import { Page } from '@/ui-kit/pages/Page/Page';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';

type Props = {
  title: string;
  /**
   * Shown as the heading and, in lower case, used in its test id: "Payment" gives `payment_text`.
   * A new caption therefore changes the id.
   */
  caption: string;
  /** From 0 to 1. */
  progress: number;
  /**
   * Handles both the header's Back button and the hardware one, so both leave the step in the same
   * way.
   */
  onPressBack: () => void;
  header?: ComponentProps<typeof Page>['header'];
  children: ReactNode;
};

/** The frame of each step in a sign-up: the header with the Back button, the progress bar and the step's heading. */
export function StepFrame({ title, caption, progress, onPressBack, header, children }: Props) {
  useHardwareBack(onPressBack);
  return (
    <Page title={title} onPressBack={onPressBack} header={header}>
      <View style={styles.head}>
        <ProgressBar progress={progress} />
        <LightText
          accessibilityRole="header"
          type="primarySmBoldUpper"
          textAlign="center"
          testID={getTestID(`${caption.toLocaleLowerCase()}_text`)}
          title={caption}
        />
      </View>
      {children}
    </Page>
  );
}

/**
 * `readableWidth` is spread first, so the values after it win if both set the same property.
 */
const styles = StyleSheet.create({ head: { ...readableWidth, gap: 16, paddingBottom: 16, paddingHorizontal: 24 } });
