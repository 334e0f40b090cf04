import type { enUS } from './en-US';

export type Texts = typeof enUS;
export type Namespace = keyof Texts;
/** The names of the texts in a namespace: "cancel" for "common:cancel". */
export type NameIn<Bound extends Namespace> = { [N in Bound]: keyof Texts[N] & string }[Bound];
/** A text's namespace and name, such as "common:cancel". */
export type TranslationKey = { [N in Namespace]: `${N}:${NameIn<N>}` }[Namespace];

/** Texts that exist in some languages, but not in English. */
type KeysBeyond = { accessibility: { nextButton: string; nextButtonHint: string } };

/** The texts of a language other than English. Missing texts appear in English. */
export type PartialTexts = {
  [N in Namespace]?: Partial<Texts[N] & (N extends keyof KeysBeyond ? KeysBeyond[N] : unknown)>;
};
