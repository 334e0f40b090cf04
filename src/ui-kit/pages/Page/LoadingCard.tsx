/*
 * Shows a spinning loader, with `text` below it if there is any.
 */
import { MListEmptyCard } from '../MListEmptyCard/MListEmptyCard';

export function LoadingCard({ text }: { text?: string }) {
  return <MListEmptyCard placeholderTitle={text} iconName="loader" iconSize={80} isRotating />;
}
