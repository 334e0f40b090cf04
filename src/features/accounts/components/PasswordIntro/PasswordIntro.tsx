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
  /** Shown on a separate line, for example the e-mail address to which the link was sent. */
  detail?: string;
};

const DISC_SHARE_OF_WIDTH = 0.2;

/** The icon and the introduction at the top of the pages for a forgotten password. Screen readers start here, and read
 * all texts as one. */
export function PasswordIntro({ icon, title, text, detail }: Props) {
  const { black, primary } = useThemeColors();
  const { width } = useWindowDimensions();
  const focusRef = useA11yFocusOnMount();
  return (
    <>
      <View {...a11yInaccessibleWithChildren()} style={styles.icon}>
        <Disc size={width * DISC_SHARE_OF_WIDTH} color={setOpacity(primary[200], 0.5)}>
          <Icon name={icon} size={50} color={primary[200]} />
        </Disc>
      </View>
      <View
        {...a11yHeader({ label: [title, text, detail].filter(Boolean).join(' ') })}
        ref={focusRef}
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
