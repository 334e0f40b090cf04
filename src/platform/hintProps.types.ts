/** What an element needs so that a screen reader tells more about it than its label. */
export type DescribeElement = (hint: string | undefined) => { 'aria-describedby'?: string };
