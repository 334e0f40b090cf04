import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { ChoiceField } from '../../components/ChoiceField/ChoiceField';

type Props = { placesLeft: number; participants: number; onChoose: (participants: number) => void; disabled: boolean };

export function ParticipantCount({ placesLeft, participants, onChoose, disabled }: Props) {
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
        chosen={participants}
        onChoose={onChoose}
        disabled={disabled}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 16 } });
