import type { enUS } from './en-US';

export type Texts = typeof enUS;
export type Namespace = keyof Texts;
/** What the texts of a namespace are called. */
export type NameIn<Bound extends Namespace> = { [N in Bound]: keyof Texts[N] & string }[Bound];
/** A key as the code writes it, such as "common:cancel". */
export type TranslationKey = { [N in Namespace]: `${N}:${NameIn<N>}` }[Namespace];

/** Keys that some languages hold although the English table has none of that name. */
type KeysBeyond = { accessibility: { nextButton: string; nextButtonHint: string } };

/** A language's own texts; a key that it lacks shows the English text. */
export type PartialTexts = {
  [N in Namespace]?: Partial<Texts[N] & (N extends keyof KeysBeyond ? KeysBeyond[N] : unknown)>;
};
