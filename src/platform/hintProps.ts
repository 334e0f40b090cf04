import type { DescribeElement } from './hintProps.types';

/** The phone's own hint says it. */
export const describeElement: DescribeElement = () => ({});
