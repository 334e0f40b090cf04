import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useFontsReady } from '@/foundation/startup/fonts';
import * as ComponentCatalogue from '@/ui-kit/ComponentCatalogue';
import * as CompositeCatalogue from '@/ui-kit/CompositeCatalogue';
import * as CoreCatalogue from '@/ui-kit/CoreCatalogue';
import { sampleFiles } from './samples';
import type { Samples } from './types';

const wanted = new URLSearchParams(typeof location === 'undefined' ? '' : location.search);

/** `?file=buttons` shows one file of samples, `&piece=MButton` one piece of it. */
export function Gallery() {
  const file = wanted.get('file');
  if (!useFontsReady()) return null;
  return (
    <ScrollView tabIndex={0} style={styles.page} contentContainerStyle={styles.content}>
      {file ? <GalleryFile name={file} /> : <Contents />}
    </ScrollView>
  );
}

const published = [CoreCatalogue, ComponentCatalogue, CompositeCatalogue].flatMap((names) => Object.keys(names));

function Contents() {
  return (
    <>
      {Object.keys(sampleFiles).map((name) => (
        <Text key={name} style={styles.link} accessibilityRole="link" {...{ href: `?file=${name}` }}>
          {name}
        </Text>
      ))}
      <Text style={styles.title} testID="published">
        {published.join(' ')}
      </Text>
    </>
  );
}

function GalleryFile({ name }: { name: string }) {
  const [samples, setSamples] = useState<Samples>({});
  useEffect(() => {
    void sampleFiles[name]?.().then((loaded) => setSamples(loaded.samples));
  }, [name]);
  const pieces = Object.entries(samples).filter(([piece]) => !wanted.get('piece') || piece === wanted.get('piece'));
  return pieces.map(([piece, states]) => (
    <View key={piece} style={styles.piece} testID={`gallery ${piece}`}>
      <Text style={styles.name} accessibilityRole="header">
        {piece}
      </Text>
      {states.map(({ title, Draw }) => (
        <View key={title} style={styles.state}>
          <Text style={styles.title}>{title}</Text>
          <Draw />
        </View>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#121212', flex: 1 },
  content: { gap: 32, padding: 16 },
  link: { color: '#91D4FD', fontSize: 18 },
  piece: { gap: 16 },
  name: { color: '#FFFFFF', fontSize: 22, fontWeight: 'bold' },
  state: { gap: 4 },
  title: { color: '#A0A3BD', fontSize: 12 },
});
