/*
 * Offers a choice from one participant up to the number of free places. The selection is held by
 * the caller, which gets the new count through `onSelect`.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { ChoiceField } from '../../components/ChoiceField/ChoiceField';

type Props = { placesLeft: number; selectedCount: number; onSelect: (count: number) => void; disabled: boolean };

/**
 * The id of each option is the count itself, so `onSelect` receives a number that can be used
 * directly. With three free places the ids are 1, 2 and 3, and only the first uses the singular
 * word. With no free places the list would be empty, so the details page leaves the component out.
 */
export function ParticipantCount({ placesLeft, selectedCount, onSelect, disabled }: Props) {
  const { t } = useTranslation('eventDetails');
  return (
    <View style={styles.section}>
      <SectionTitle title={t('addParticipants')} />
      <ChoiceField
        label={t('selectTheNumberOfParticipants')}
        labelType="secondaryBaseRegular"
        options={Array.from({ length: placesLeft }, (_, index) => ({
          id: index + 1,
          name: `${index + 1} ${t(index === 0 ? 'participant' : 'participants')}`,
        }))}
        selectedId={selectedCount}
        onSelect={onSelect}
        disabled={disabled}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 16 } });
