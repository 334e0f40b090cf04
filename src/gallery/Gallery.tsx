/*
 * Shows samples of the app's components, either as an overview or for a single folder. The address
 * of the page decides which: its query is read once when the module loads, and the links load the
 * page again with another query. The sample files are loaded on demand after the first render, so
 * both views start out empty and fill in once the samples arrive.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useFontsReady } from '@/foundation/startup/fonts';
import { sampleFiles } from './samples';
import type { Sample, Samples } from './types';

/**
 * `location` is undefined where there is no browser; the query is then empty, which leads to the
 * overview.
 */
const searchParams = new URLSearchParams(typeof location === 'undefined' ? '' : location.search);

/** Shows an overview of the app's components. `?file=buttons` shows all samples of one folder instead, and
 * `?file=buttons&piece=MButton` only those of one component. */
export function Gallery() {
  const file = searchParams.get('file');
  // The hook runs on each render, before the early return, as React requires. Nothing is drawn
  // until the fonts are ready.
  if (!useFontsReady()) return null;
  return (
    <ScrollView tabIndex={0} style={styles.page} contentContainerStyle={styles.content}>
      {file ? <FolderSamples name={file} /> : <Overview />}
    </ScrollView>
  );
}

/** The building blocks of most screens, in the order you need them for a new one. */
const buildingBlocks = [
  'Page',
  'PageScrollView',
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

function Overview() {
  const [folders, setFolders] = useState<{ name: string; samples: Samples }[]>([]);
  useEffect(() => {
    const loading = Object.entries(sampleFiles).map(async ([name, load]) => ({ name, ...(await load()) }));
    // `Promise.all` keeps the order of `sampleFiles`, whichever folder loads first, and the state
    // is set once for the whole list.
    void Promise.all(loading).then(setFolders);
  }, []);
  return (
    <>
      <Heading text="What most screens are made of" />
      {buildingBlocks.map((component) => {
        // Finds the folder by looking for the component's name among the keys of its samples. A
        // name that isn't found, as is the case for the whole list while the samples load, is left
        // out.
        const folder = folders.find(({ samples }) => component in samples);
        return folder ? (
          <View key={component} style={styles.state}>
            <ComponentLink folder={folder.name} component={component} />
            <SampleState {...folder.samples[component]?.[0]} />
          </View>
        ) : null;
      })}
      {folders.map(({ name, samples }) => (
        <View key={name} style={styles.component}>
          <Heading text={name} />
          <View style={styles.names}>
            {Object.keys(samples).map((component) => (
              <ComponentLink key={component} folder={name} component={component} />
            ))}
          </View>
        </View>
      ))}
    </>
  );
}

function FolderSamples({ name }: { name: string }) {
  const [samples, setSamples] = useState<Samples>({});
  useEffect(() => {
    // A folder name that isn't in `sampleFiles` ends the optional chain here, so the page stays
    // empty.
    void sampleFiles[name]?.().then((loaded) => setSamples(loaded.samples));
  }, [name]);
  // Without `piece` in the query, each component of the folder passes. The name must match
  // exactly, including upper and lower case.
  const components = Object.entries(samples).filter(
    ([component]) => !searchParams.get('piece') || component === searchParams.get('piece'),
  );
  return components.map(([component, states]) => (
    <View key={component} style={styles.component} testID={`gallery ${component}`}>
      <Heading text={component} />
      {states.map((state) => (
        <SampleState key={state.title} {...state} />
      ))}
    </View>
  ));
}

/**
 * The props are partial because the overview spreads the first sample of a component, which may be
 * undefined if its list is empty.
 */
const SampleState = ({ title, Preview }: Partial<Sample>) => (
  <View style={styles.state}>
    <Text style={styles.title}>{title}</Text>
    {Preview ? <Preview /> : null}
  </View>
);

const Heading = ({ text }: { text: string }) => (
  <Text style={styles.heading} accessibilityRole="header">
    {text}
  </Text>
);

/**
 * `href` is passed in a spread object because the types of `Text` don't know it. In a browser, it
 * turns the text into a real link.
 */
const ComponentLink = ({ folder, component }: { folder: string; component: string }) => (
  <Text style={styles.link} accessibilityRole="link" {...{ href: `?file=${folder}&piece=${component}` }}>
    {component}
  </Text>
);

const styles = StyleSheet.create({
  page: { backgroundColor: '#121212', flex: 1 },
  content: { gap: 32, padding: 16 },
  component: { gap: 16 },
  heading: { color: '#FFFFFF', fontSize: 22, fontWeight: 'bold' },
  names: { columnGap: 16, flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  link: { color: '#91D4FD', fontSize: 16 },
  state: { gap: 4 },
  title: { color: '#A0A3BD', fontSize: 12 },
});
