/** Makes all controls respond to the Enter key and the space bar. */
export type EnableKeyboardPresses = () => void;
