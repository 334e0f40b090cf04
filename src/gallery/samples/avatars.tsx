/*
 * Fills the gallery's table for avatars, the installed version, the view-more toggle and the chart
 * period filter. Each key of the exported table lists titled entries whose Draw yields the
 * component. Entries with fixed props are inline arrows, while Periods and More keep state of
 * their own, because the components they wrap are told through props which look to take and report
 * presses through onPress.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MViewMore, ViewMoreType } from '@/ui-kit/buttons/MViewMore/MViewMore';
import { MChartBlockFilter } from '@/ui-kit/charts/MChartBlockFilter/MChartBlockFilter';
import { MFirstLetterAvatar } from '@/ui-kit/pictures/MFirstLetterAvatar/MFirstLetterAvatar';
import { MAppVersion } from '@/ui-kit/text/MAppVersion/MAppVersion';
import type { Samples } from '../types';

function Periods() {
  const { gray, primary } = useThemeColors();
  // One title for the whole row keeps a single filter active: pressing MONTH stores MONTH, so WEEK
  // compares false on the next render.
  const [chosen, setChosen] = useState('WEEK');
  return (
    <View style={{ flexDirection: 'row', gap: 8 }}>
      {['WEEK', 'MONTH', 'YEAR'].map((title) => (
        <MChartBlockFilter
          key={title}
          title={title}
          isActive={title === chosen}
          activeButtonStyle={{ backgroundColor: primary[200] }}
          activeLabelStyle={{ color: gray[100] }}
          onPress={() => setChosen(title)}
        />
      ))}
    </View>
  );
}

function More() {
  // Starts as MORE; a press gives LESS, and the next press leads back to MORE.
  const [type, setType] = useState(ViewMoreType.MORE);
  return (
    <MViewMore
      type={type}
      onPress={() => setType(type === ViewMoreType.MORE ? ViewMoreType.LESS : ViewMoreType.MORE)}
    />
  );
}

export const samples: Samples = {
  MFirstLetterAvatar: [
    { title: 'plain', Draw: () => <MFirstLetterAvatar text="Å" /> },
    { title: 'small', Draw: () => <MFirstLetterAvatar text="M" size={48} /> },
    { title: 'nothing done', Draw: () => <MFirstLetterAvatar text="Å" percentage={0} /> },
    { title: 'a third done', Draw: () => <MFirstLetterAvatar text="Å" percentage={1 / 3} /> },
    { title: 'all done', Draw: () => <MFirstLetterAvatar text="Å" percentage={1} /> },
  ],
  MAppVersion: [{ title: 'as installed', Draw: () => <MAppVersion /> }],
  MViewMore: [
    { title: 'turns when pressed', Draw: More },
    { title: 'not underlined', Draw: () => <MViewMore isTextUnderlined={false} /> },
  ],
  MChartBlockFilter: [{ title: 'one of three', Draw: Periods }],
};
