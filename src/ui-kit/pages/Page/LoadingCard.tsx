import { MListEmptyCard } from '../MListEmptyCard/MListEmptyCard';

/** Stands where something is about to be. */
export function LoadingCard({ text }: { text?: string }) {
  return <MListEmptyCard placeholderTitle={text} iconName="loader" iconSize={80} isRotating />;
}
