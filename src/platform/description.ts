import type { DescribeElement } from './description.types';

/** The phone's own hint says it. */
export const describeElement: DescribeElement = () => ({});
