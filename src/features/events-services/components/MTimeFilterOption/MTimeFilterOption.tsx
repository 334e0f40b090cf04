/*
 * Adapts a time of day to the general filter option: its name becomes the label and part of the
 * hint, its hours become the note, and a press hands the whole entry back to the caller.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MFilterOption } from '@/ui-kit/choices/MFilterOption/MFilterOption';
import type { TimeOfDayOption } from '../../rules/timesOfDay';

type Props = {
  item: TimeOfDayOption;
  onPressFilterResource: (item: TimeOfDayOption) => void;
  selected: boolean;
  isLastItem?: boolean;
};

/** An option of the time-of-day filter, with its hours next to its name. */
export function MTimeFilterOption({ item, onPressFilterResource, selected, isLastItem }: Props) {
  const { t } = useTranslation();
  // Here, duration holds the hours as display text, not a length.
  const { session: name, duration: hours } = item;
  return (
    <MFilterOption
      item={name}
      note={hours}
      selected={selected}
      isLastItem={isLastItem}
      accessibilityHint={t('accessibility:timeFilterOptionHint', { name })}
      onPressFilterResource={() => onPressFilterResource(item)}
    />
  );
}
