/*
 * Puts a title above a list of consents and leaves the look of each one to the function passed as
 * `children`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';

type Props<Consent> = { title: string; consents: Consent[]; children: (consent: Consent) => ReactNode };

/**
 * The type is inferred from the list, so the function gets complete consents. The `id` serves as
 * the key and must be unique within the list.
 */
export function ConsentSection<Consent extends { id: number }>({ title, consents, children }: Props<Consent>) {
  if (consents.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle title={title} />
      {consents.map((consent) => (
        <View key={consent.id}>{children(consent)}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 24 } });
