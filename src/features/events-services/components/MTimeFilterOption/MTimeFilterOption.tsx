import { useTranslation } from '@/foundation/util/translator';
import { MFilterOption } from '@/ui-kit/choices/MFilterOption/MFilterOption';
import type { TimeOfDayOption } from '../../rules/timesOfDay';

type Props = {
  item: TimeOfDayOption;
  /** From 0. */
  index: number;
  onPressFilterResource: (item: TimeOfDayOption) => void;
  selected: boolean;
  isLastItem?: boolean;
};

export function MTimeFilterOption({ item, index, onPressFilterResource, selected, isLastItem }: Props) {
  const { t } = useTranslation();
  return (
    <MFilterOption
      item={item.session}
      note={item.duration}
      index={index}
      selected={selected}
      isLastItem={isLastItem}
      accessibilityLabel={t('accessibility:timeFilterOption', { index: index + 1 })}
      accessibilityHint={t('accessibility:timeFilterOptionHint', { name: item.session })}
      onPressFilterResource={() => onPressFilterResource(item)}
    />
  );
}
