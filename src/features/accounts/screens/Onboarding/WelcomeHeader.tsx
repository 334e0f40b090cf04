/*
 * Draws a cover image with a gradient panel over its lower part, which holds the avatar and the
 * greeting. The component only turns its props into views; the caller supplies the name and both
 * images.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Avatar } from '@/ui-kit/pictures/Avatar/Avatar';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { SERVICE_HEADER_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getResponsiveSize } from '@/ui-kit/util/getResponsiveSize';

/**
 * An empty firstName drops the greeting, so no welcome without a name appears, while the avatar is
 * still drawn. Only the first letter is raised: 'anna maria' is greeted as 'Anna maria'. A null
 * cover is passed on together with a placeholder.
 */
type Props = { cover: ImageAsset | null; firstName: string; pictureUrl?: string };

const PORTRAIT_SIZE = 67;

/** Welcomes the member by name, with their profile image in front of the club's cover image. */
export function WelcomeHeader({ cover, firstName, pictureUrl }: Props) {
  const { t } = useTranslation();
  const { accent, black } = useThemeColors();
  return (
    <View>
      <MImage
        imageAsset={cover}
        imageHeight={getResponsiveSize(246, 328, 328)}
        imagePlaceHolder={SERVICE_HEADER_PLACEHOLDER}
      />
      <Gradient colors={[black[0], black[600]]} locations={[0.025, 0.65]} style={styles.member}>
        <Avatar
          name={firstName}
          source={pictureUrl}
          color={accent[200]}
          size={PORTRAIT_SIZE}
          letterType="secondaryXlExtraBold"
        />
        {firstName ? (
          <LightText
            accessibilityRole="header"
            type="primaryXlBold"
            numberOfLines={2}
            style={styles.greeting}
            testID={getTestID('welcome_title')}
            textAlign="center"
            title={`${t('common:welcome')} ${firstName.charAt(0).toUpperCase()}${firstName.slice(1)} !`}
          />
        ) : null}
      </Gradient>
    </View>
  );
}

/**
 * The panel is positioned absolutely at the bottom edge and across the full width, so it adds
 * nothing to the header's height. The image alone sets that height.
 */
const styles = StyleSheet.create({
  member: { alignItems: 'center', bottom: 0, gap: 12, left: 0, paddingTop: 24, position: 'absolute', right: 0 },
  greeting: { maxWidth: '80%' },
});
