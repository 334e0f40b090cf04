/** Returns the props that make a screen reader read out the hint after an element's label. */
export type GetHintProps = (hint: string | undefined) => { 'aria-describedby'?: string };
