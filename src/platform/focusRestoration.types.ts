/** Who presses a button by keyboard finds the focus on it again, after it has rested while the press was answered. */
export type KeepFocus = () => void;
