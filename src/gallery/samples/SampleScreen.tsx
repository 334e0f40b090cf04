import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { disabledWhile } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { AnswerRow } from '@/ui-kit/choices/Choice/AnswerRow';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { column } from '@/ui-kit/util/readableWidth';

const lockers = ['By the door', 'By the window', 'Under the stairs'].map((name, id) => ({ id, name }));

/** A whole screen to begin with. In the app, `useLockers` would know what it knows, and `t` its texts. */
export function SampleScreen() {
  const [chosen, setChosen] = useState<number>();
  return (
    <Page
      title="Lockers"
      footer={<MButton buttonType="large_contained" title="Rent" {...disabledWhile(chosen === undefined)} />}
    >
      <FlatList
        contentContainerStyle={styles.list}
        data={lockers}
        keyExtractor={({ id }) => String(id)}
        ListEmptyComponent={<MListEmptyCard iconName="lock" placeholderTitle="All lockers are taken" />}
        renderItem={({ item: { id, name } }) => (
          <AnswerRow role="radio" title={name} isChosen={id === chosen} onPress={() => setChosen(id)} />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ list: { ...column, gap: 12, paddingHorizontal: 24 } });
