import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { Disc } from '@/ui-kit/pictures/Disc/Disc';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yHeader, a11yInaccessibleWithChildren, useA11yFocusOnMount } from '@/ui-kit/util/a11y';

type Props = {
  icon: 'lock' | 'send';
  title: string;
  text: string;
  /** Stands on a line of its own, such as the address that a letter went to. */
  detail?: string;
};

const DISC_SHARE_OF_WIDTH = 0.2;

/** Says what a page about a lost password is for. A screen reader begins with it, as one text. */
export function PasswordIntro({ icon, title, text, detail }: Props) {
  const { black, primary } = useThemeColors();
  const { width } = useWindowDimensions();
  const focusPoint = useA11yFocusOnMount();
  return (
    <>
      <View {...a11yInaccessibleWithChildren()} style={styles.icon}>
        <Disc size={width * DISC_SHARE_OF_WIDTH} color={setOpacity(primary[200], 0.5)}>
          <Icon name={icon} size={50} color={primary[200]} />
        </Disc>
      </View>
      <View
        {...a11yHeader({ label: [title, text, detail].filter(Boolean).join(' ') })}
        ref={focusPoint}
        style={styles.texts}
      >
        <LightText accessible={false} type="secondaryXlExtraBold" textAlign="center" title={title} />
        <LightText accessible={false} type="secondaryBaseRegular" textAlign="center" title={text} />
        {detail ? (
          <MText accessible={false} type="secondaryBaseRegular" color={black[100]} textAlign="center" title={detail} />
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  icon: { alignItems: 'center' },
  texts: { gap: 12, marginTop: 24 },
});
