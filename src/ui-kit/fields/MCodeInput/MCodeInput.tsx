import { useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { a11yTextInput, getTestID } from '@/ui-kit/util/a11y';
import { focusField } from '@/ui-kit/util/focusField';
import { MCodeInputBox } from '../MCodeInputBox/MCodeInputBox';

type Props = {
  code?: string;
  onChangeCode?: (code: string) => void;
  codeLength?: number;
  accessibilityLabel?: string;
  accessibilityHint?: string;
};

const GAP = 9;

/** Shows each digit of a code in a box of its own. The member types into a single hidden text input, so that a whole
 * code can be pasted or deleted at once. */
export function MCodeInput({
  code = '',
  onChangeCode,
  codeLength = 4,
  accessibilityLabel = '',
  accessibilityHint,
}: Props) {
  const hiddenInput = useRef<TextInput>(null);
  const [width, setWidth] = useState<number>();
  const boxWidth = width && (width - GAP * (codeLength - 1)) / codeLength;
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <TextInput
        ref={hiddenInput}
        allowFontScaling={false}
        value={code}
        onChangeText={onChangeCode}
        maxLength={codeLength}
        keyboardType="number-pad"
        returnKeyType="done"
        autoComplete="one-time-code"
        accessibilityLabel={accessibilityLabel}
        style={styles.hiddenInput}
        testID={getTestID('hidden_code_input')}
      />
      <Pressable
        role="group"
        tabIndex={-1} // in a browser, the Tab key goes to the text input instead
        {...a11yTextInput({ label: accessibilityLabel, hint: accessibilityHint, text: code })}
        onPress={() => focusField(hiddenInput.current)}
        style={styles.boxes}
        testID="code input fields"
      >
        {Array.from({ length: codeLength }, (_, index) => (
          <MCodeInputBox key={String(index)} index={index} code={code} digit={code[index] ?? ' '} maxWidth={boxWidth} />
        ))}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  hiddenInput: { height: 0.01, left: 20, opacity: 0, position: 'absolute', top: 20, width: 0.01 },
  boxes: { alignSelf: 'center', flexDirection: 'row', gap: GAP },
});
