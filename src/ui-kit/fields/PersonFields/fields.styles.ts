import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  fields: { gap: 20 },
  /** Wraps, so that small phones show the phone number in full below the calling code. */
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  share: { flex: 1, minWidth: 120 },
  callingCode: { width: 150 },
});
