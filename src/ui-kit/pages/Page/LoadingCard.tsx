import { MListEmptyCard } from '../MListEmptyCard/MListEmptyCard';

/** Shown instead of content that is still loading. */
export function LoadingCard({ text }: { text?: string }) {
  return <MListEmptyCard placeholderTitle={text} iconName="loader" iconSize={80} isRotating />;
}
