import { defaultDarkTheme } from '@/foundation/config/theme';
import { MText } from '@/ui-kit/MText/MText';
import { createTextTypes, type MTextType } from '@/ui-kit/MText/textTypes';
import type { Samples } from '../types';

const types = Object.keys(createTextTypes(defaultDarkTheme.fonts)) as MTextType[];

export const samples: Samples = {
  MText: types.map((type) => ({
    title: type,
    Draw: () => <MText type={type} color="#FFFFFF" title={type === 'primarySuperXlBold' ? 'Å' : 'Yoga på Söder'} />,
  })),
};
