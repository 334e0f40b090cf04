import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MBottomDrawer } from '@/ui-kit/choices/MBottomDrawer/MBottomDrawer';
import { MDropdown } from '@/ui-kit/choices/MDropdown/MDropdown';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';

type Props = { placesLeft: number; participants: number; onChoose: (participants: number) => void; disabled: boolean };

export function ParticipantCount({ placesLeft, participants, onChoose, disabled }: Props) {
  const { t } = useTranslation('eventDetails');
  const [isOpen, setIsOpen] = useState(false);
  const toOption = (count: number) => ({
    id: count,
    name: `${count} ${t(count === 1 ? 'participant' : 'participants')}`,
  });
  return (
    <View style={styles.section}>
      <SectionTitle title={t('addParticipants')} />
      <MDropdown
        label={t('selectTheNumberOfParticipants')}
        selectedOption={toOption(participants)}
        onPress={() => setIsOpen(true)}
        disabled={disabled}
      />
      <MBottomDrawer
        drawerVisible={isOpen}
        setDrawerVisible={setIsOpen}
        heading={t('selectTheNumberOfParticipants')}
        options={Array.from({ length: placesLeft }, (_, index) => toOption(index + 1))}
        isSelectable
        selectedOption={toOption(participants)}
        onPressItem={({ id }) => {
          onChoose(id);
          setIsOpen(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 16 } });
