/** Lets the keys of a keyboard press all that a finger can. */
export type PressByKeys = () => void;
