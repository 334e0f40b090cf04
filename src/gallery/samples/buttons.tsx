import { View } from 'react-native';
import { ButtonStates } from '@/foundation/config/enums';
import type { MButtonType } from '@/ui-kit/buttons/MButton/buttonLooks';
import { MButton, type MButtonProps } from '@/ui-kit/buttons/MButton/MButton';
import { MLinkButton } from '@/ui-kit/buttons/MLinkButton/MLinkButton';
import { MButtonContainer } from '@/ui-kit/pages/MButtonContainer/MButtonContainer';
import type { Samples } from '../types';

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
const press = () => undefined;

const row = (...buttons: MButtonProps[]) => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    {buttons.map((props) => (
      <View key={JSON.stringify(props)} style={{ flex: 1 }}>
        <MButton onPress={press} {...props} />
      </View>
    ))}
  </View>
);

export const samples: Samples = {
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
  MButtonContainer: [
    {
      title: 'over a page',
      Draw: () => (
        <View style={{ backgroundColor: '#1AAE9F', height: 180, margin: -16 }}>
          <MButtonContainer containerStyle={{ gap: 10 }}>
            <MButton buttonType="large_contained" title="Book now" onPress={press} />
            <MButton buttonType="large_outlined" title="Add to cart" onPress={press} />
          </MButtonContainer>
        </View>
      ),
    },
  ],
  MLinkButton: [
    { title: 'plain', Draw: () => <MLinkButton type="secondaryBaseRegular" title="View more" onPress={press} /> },
    {
      title: 'underlined',
      Draw: () => <MLinkButton type="secondaryXsMedium" underlined title="Reset" onPress={press} />,
    },
    {
      title: 'disabled, in the colour of its caller',
      Draw: () => <MLinkButton type="secondaryXsMedium" underlined disabled color="#788897" title="Skip" />,
    },
  ],
};
