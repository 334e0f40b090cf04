import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useFontsReady } from '@/foundation/startup/fonts';
import { sampleFiles } from './samples';
import type { Sample, Samples } from './types';

const wanted = new URLSearchParams(typeof location === 'undefined' ? '' : location.search);

/** `?file=buttons` shows one room, `&piece=MButton` one piece of it. */
export function Gallery() {
  const file = wanted.get('file');
  if (!useFontsReady()) return null;
  return (
    <ScrollView tabIndex={0} style={styles.page} contentContainerStyle={styles.content}>
      {file ? <Room name={file} /> : <Contents />}
    </ScrollView>
  );
}

/** What most screens are made of, in the order in which a new one needs it. */
const bases = [
  'Page',
  'PageForm',
  'MListEmptyCard',
  'PictureCard',
  'LightText',
  'SectionTitle',
  'Icon',
  'MButton',
  'TextLink',
  'MTextInput',
  'MDropdown',
  'MCheckbox',
  'MConfirmationModal',
  'DialogFrame',
];

function Contents() {
  const [rooms, setRooms] = useState<{ room: string; samples: Samples }[]>([]);
  useEffect(() => {
    const load = Object.entries(sampleFiles).map(async ([room, open]) => ({ room, ...(await open()) }));
    void Promise.all(load).then(setRooms);
  }, []);
  return (
    <>
      <Heading text="What most screens are made of" />
      {bases.map((piece) => {
        const home = rooms.find(({ samples }) => piece in samples);
        return home ? (
          <View key={piece} style={styles.state}>
            <PieceLink room={home.room} piece={piece} />
            <State {...home.samples[piece]?.[0]} />
          </View>
        ) : null;
      })}
      {rooms.map(({ room, samples }) => (
        <View key={room} style={styles.piece}>
          <Heading text={room} />
          <View style={styles.names}>
            {Object.keys(samples).map((piece) => (
              <PieceLink key={piece} room={room} piece={piece} />
            ))}
          </View>
        </View>
      ))}
    </>
  );
}

function Room({ name }: { name: string }) {
  const [samples, setSamples] = useState<Samples>({});
  useEffect(() => {
    void sampleFiles[name]?.().then((loaded) => setSamples(loaded.samples));
  }, [name]);
  const pieces = Object.entries(samples).filter(([piece]) => !wanted.get('piece') || piece === wanted.get('piece'));
  return pieces.map(([piece, states]) => (
    <View key={piece} style={styles.piece} testID={`gallery ${piece}`}>
      <Heading text={piece} />
      {states.map((state) => (
        <State key={state.title} {...state} />
      ))}
    </View>
  ));
}

const State = ({ title, Draw }: Partial<Sample>) => (
  <View style={styles.state}>
    <Text style={styles.title}>{title}</Text>
    {Draw ? <Draw /> : null}
  </View>
);

const Heading = ({ text }: { text: string }) => (
  <Text style={styles.heading} accessibilityRole="header">
    {text}
  </Text>
);

const PieceLink = ({ room, piece }: { room: string; piece: string }) => (
  <Text style={styles.link} accessibilityRole="link" {...{ href: `?file=${room}&piece=${piece}` }}>
    {piece}
  </Text>
);

const styles = StyleSheet.create({
  page: { backgroundColor: '#121212', flex: 1 },
  content: { gap: 32, padding: 16 },
  piece: { gap: 16 },
  heading: { color: '#FFFFFF', fontSize: 22, fontWeight: 'bold' },
  names: { columnGap: 16, flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  link: { color: '#91D4FD', fontSize: 16 },
  state: { gap: 4 },
  title: { color: '#A0A3BD', fontSize: 12 },
});
