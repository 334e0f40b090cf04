/*
 * A small but complete screen in which the member picks one locker from a list. The selected id is
 * the single piece of state: a press on a row sets it, and both the rows and the button in the
 * footer are derived from it.
 */
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { AnswerRow } from '@/ui-kit/choices/Choice/AnswerRow';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { readableWidth } from '@/ui-kit/util/readableWidth';

/**
 * The ids are the positions in the list: 0, 1 and 2.
 */
const lockers = ['By the door', 'By the window', 'Under the stairs'].map((name, id) => ({ id, name }));

/** A complete screen to copy for a new one. In the app, a hook such as `useLockers` would hold the state, and `t` would
 * return the texts. */
export function SampleScreen() {
  // Undefined until a row is pressed. Compare it with undefined rather than testing whether it is
  // truthy, because the id 0 is a valid choice.
  const [selectedId, setSelectedId] = useState<number>();
  return (
    <Page
      title="Lockers"
      footer={<MButton buttonType="large_contained" title="Rent" {...getDisabledProps(selectedId === undefined)} />}
    >
      <FlatList
        contentContainerStyle={styles.list}
        data={lockers}
        keyExtractor={({ id }) => String(id)}
        ListEmptyComponent={<MListEmptyCard iconName="lock" placeholderTitle="All lockers are taken" />}
        renderItem={({ item: { id, name } }) => (
          <AnswerRow role="radio" title={name} isChosen={id === selectedId} onPress={() => setSelectedId(id)} />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ list: { ...readableWidth, gap: 12, paddingHorizontal: 24 } });
