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
import { type LinkLookName, linkLooks } from '@/ui-kit/buttons/TextLink/textLinkVariants';
import type { Samples } from '../types';

function More() {
  const [type, setType] = useState(ViewMoreType.MORE);
  return (
    <MViewMore
      type={type}
      onPress={() => setType(type === ViewMoreType.MORE ? ViewMoreType.LESS : ViewMoreType.MORE)}
    />
  );
}

const press = () => undefined;

const types: MButtonType[] = [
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

const row = (...buttons: MButtonProps[]) => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    {buttons.map((props) => (
      <View key={JSON.stringify(props)} style={{ flex: 1 }}>
        <MButton onPress={press} {...props} />
      </View>
    ))}
  </View>
);

function Quantity({ disabled }: { disabled?: boolean }) {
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
      Draw: function Draw() {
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
    ...types.map((buttonType) => ({
      title: `${buttonType}, and disabled`,
      Draw: () =>
        row(
          { buttonType, title: 'Book now' },
          { buttonType, title: 'Book now', disabled: true, state: ButtonStates.disabled },
        ),
    })),
    {
      title: 'no type, and each state',
      Draw: () =>
        row(
          { title: 'Enabled' },
          { title: 'Error', state: ButtonStates.error },
          { title: 'Disabled', state: ButtonStates.disabled },
        ),
    },
    {
      title: 'before a club is chosen',
      Draw: () =>
        row(
          { buttonType: 'contained_enabled', theme: 'VYR', title: 'Proceed' },
          { buttonType: 'outlined_enabled', theme: 'VYR', title: 'No' },
        ),
    },
    {
      title: 'a long text',
      Draw: () => row({ buttonType: 'large_contained', title: 'Zur Warteliste des Mittwochkurses hinzufügen' }),
    },
  ],
  MLinkButton: [
    { title: 'plain', Draw: () => <MLinkButton title="View more" onPress={press} /> },
    {
      title: 'underlined',
      Draw: () => <MLinkButton type="secondaryXsMedium" underlined title="Reset" onPress={press} />,
    },
    {
      title: 'disabled, in the colour of its caller',
      Draw: () => <MLinkButton type="secondaryXsMedium" underlined disabled color="#788897" title="Skip" />,
    },
  ],
  MPageNavigatorItem: [
    {
      title: 'the two of the profile',
      Draw: () => (
        <View style={{ marginHorizontal: -16 }}>
          <MPageNavigatorItem leftIcon="shopping-bag" title="My subscriptions" hasTopBorder onPress={press} />
          <MPageNavigatorItem leftIcon="gift" title="My value cards" onPress={press} />
        </View>
      ),
    },
    {
      title: 'a long title without an icon',
      Draw: () => <MPageNavigatorItem title="Meine Mitgliedschaften und Zusatzleistungen" onPress={press} />,
    },
  ],
  MStepper: [
    { title: 'enabled', Draw: () => <Quantity /> },
    { title: 'disabled', Draw: () => <Quantity disabled /> },
  ],
  MViewMore: [
    { title: 'turns when pressed', Draw: More },
    { title: 'not underlined', Draw: () => <MViewMore isTextUnderlined={false} /> },
  ],
  TextLink: (Object.keys(linkLooks) as LinkLookName[]).map((look) => ({
    title: look,
    Draw: () => <TextLink look={look} title="Show all facilities" onPress={press} />,
  })),
};
