/*
 * Fills the gallery's table for buttons, links and steppers. Fixed variants are drawn by plain
 * arrows, and button rows go through renderRow, which places them side by side with a shared press
 * handler. Samples whose look depends on earlier presses hold that value in their own state and
 * hand it back as props. The button types come from a list kept here, while the link variants are
 * read from the link's own table.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ButtonStates } from '@/foundation/config/enums';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import type { MButtonType } from '@/ui-kit/buttons/MButton/buttonStyles';
import type { MButtonProps } from '@/ui-kit/buttons/MButton/MButton';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MLinkButton } from '@/ui-kit/buttons/MLinkButton/MLinkButton';
import { MPageNavigatorItem } from '@/ui-kit/buttons/MPageNavigatorItem/MPageNavigatorItem';
import { MStepper } from '@/ui-kit/buttons/MStepper/MStepper';
import { MViewMore, ViewMoreType } from '@/ui-kit/buttons/MViewMore/MViewMore';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import { type TextLinkVariant, textLinkVariants } from '@/ui-kit/buttons/TextLink/textLinkVariants';
import type { Samples } from '../types';

function StatefulViewMore() {
  // The wrapped component is told its type from outside, so the press has to change this state for
  // the text to turn.
  const [type, setType] = useState(ViewMoreType.MORE);
  return (
    <MViewMore
      type={type}
      onPress={() => setType(type === ViewMoreType.MORE ? ViewMoreType.LESS : ViewMoreType.MORE)}
    />
  );
}

const noop = () => undefined;

/**
 * The annotation rejects a misspelt type but does not demand that the list be complete, so a type
 * newly added to MButtonType has to be added here by hand. The 21 entries give 21 samples of two
 * buttons.
 */
const buttonTypes: MButtonType[] = [
  'large_contained',
  'large_outlined',
  'contained_enabled',
  'outlined_enabled',
  'contained_error',
  'outlined_error',
  'contained_disabled',
  'outlined_disabled',
  'cta_1_contained',
  'cta_1_outlined',
  'cta_2_contained',
  'cta_2_outlined',
  'cta_3_contained',
  'cta_3_outlined',
  'cta_4_contained',
  'cta_4_outlined',
  'cta_5_contained',
  'cta_5_outlined',
  'cta_6_contained',
  'cta_6_outlined',
  'primary_link',
];

/**
 * The key is the JSON of the props, so two buttons in one row must differ in some serialisable
 * prop; functions are dropped from JSON and do not count. The spread comes after onPress, which
 * lets a caller's own handler replace the empty one.
 */
const renderRow = (...buttons: MButtonProps[]) => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    {buttons.map((props) => (
      <View key={JSON.stringify(props)} style={{ flex: 1 }}>
        <MButton onPress={noop} {...props} />
      </View>
    ))}
  </View>
);

function StatefulStepper({ disabled }: { disabled?: boolean }) {
  // Starts at 1 and sets no bounds of its own: a minus press gives 0, the next one -1. The label
  // takes text, hence the String call.
  const [count, setCount] = useState(1);
  return (
    <MStepper
      label={String(count)}
      disabled={disabled}
      onPressMinus={() => setCount(count - 1)}
      onPressPlus={() => setCount(count + 1)}
    />
  );
}

export const samples: Samples = {
  MBackButton: [
    {
      title: 'over a picture',
      // Uses a hook, so it has to be rendered as a component of its own; called as a plain
      // function, it would tie its state to the caller.
      Preview: function Preview() {
        // The count makes a press visible: its remainder by 2 picks the background, so 0 gives the
        // first colour, 1 the second and 2 the first again.
        const [presses, setPresses] = useState(0);
        return (
          <View style={{ backgroundColor: ['#1AAE9F', '#C4D0D9'][presses % 2], height: 60 }}>
            <MBackButton onPress={() => setPresses(presses + 1)} />
          </View>
        );
      },
    },
  ],
  MButton: [
    ...buttonTypes.map((buttonType) => ({
      title: `${buttonType}, and disabled`,
      // The disabled twin sets both the disabled flag and the disabled state, which are separate
      // props of the button.
      Preview: () =>
        renderRow(
          { buttonType, title: 'Book now' },
          { buttonType, title: 'Book now', disabled: true, state: ButtonStates.disabled },
        ),
    })),
    {
      title: 'no type, and each state',
      // Leaves out buttonType, and the last button has only the disabled state, without the flag
      // that the rows above add.
      Preview: () =>
        renderRow(
          { title: 'Enabled' },
          { title: 'Error', state: ButtonStates.error },
          { title: 'Disabled', state: ButtonStates.disabled },
        ),
    },
    {
      title: 'before a club is chosen',
      Preview: () =>
        renderRow(
          { buttonType: 'contained_enabled', theme: 'VYR', title: 'Proceed' },
          { buttonType: 'outlined_enabled', theme: 'VYR', title: 'No' },
        ),
    },
    {
      title: 'a long text',
      Preview: () =>
        renderRow({ buttonType: 'large_contained', title: 'Zur Warteliste des Mittwochkurses hinzufügen' }),
    },
  ],
  MLinkButton: [
    { title: 'plain', Preview: () => <MLinkButton title="View more" onPress={noop} /> },
    {
      title: 'underlined',
      Preview: () => <MLinkButton type="secondaryXsMedium" underlined title="Reset" onPress={noop} />,
    },
    {
      title: 'disabled, in the colour of its caller',
      // Has no onPress at all, and brings its own colour along with the disabled flag.
      Preview: () => <MLinkButton type="secondaryXsMedium" underlined disabled color="#788897" title="Skip" />,
    },
  ],
  MPageNavigatorItem: [
    {
      title: 'the two of the profile',
      Preview: () => (
        <View style={{ marginHorizontal: -16 }}>
          <MPageNavigatorItem leftIcon="shopping-bag" title="My subscriptions" hasTopBorder onPress={noop} />
          <MPageNavigatorItem leftIcon="gift" title="My value cards" onPress={noop} />
        </View>
      ),
    },
    {
      title: 'a long title without an icon',
      Preview: () => <MPageNavigatorItem title="Meine Mitgliedschaften und Zusatzleistungen" onPress={noop} />,
    },
  ],
  MStepper: [
    { title: 'enabled', Preview: () => <StatefulStepper /> },
    { title: 'disabled', Preview: () => <StatefulStepper disabled /> },
  ],
  MViewMore: [
    { title: 'turns when pressed', Preview: StatefulViewMore },
    { title: 'not underlined', Preview: () => <MViewMore isTextUnderlined={false} /> },
  ],
  TextLink: (Object.keys(textLinkVariants) as TextLinkVariant[]).map((variant) => ({
    title: variant,
    // The keys are cast because Object.keys is typed as string[]. A variant added to the table
    // gets its sample without a change here.
    Preview: () => <TextLink variant={variant} title="Show all facilities" onPress={noop} />,
  })),
};
