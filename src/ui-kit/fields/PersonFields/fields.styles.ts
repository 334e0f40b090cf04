import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  fields: { gap: 20 },
  /** On the smallest phones the number moves below its calling code, rather than losing digits. */
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  share: { flex: 1, minWidth: 120 },
  callingCode: { width: 150 },
});
