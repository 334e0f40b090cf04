/*
 * Draws the top of the facilities list: a title with a pin icon, an explanation in paragraphs and,
 * if there are regions, a dropdown. The dropdown only reports the press; the parent opens the
 * drawer and passes the chosen region back in.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MDropdown } from '@/ui-kit/choices/MDropdown/MDropdown';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';

/**
 * An empty region means that none is chosen, and the dropdown then shows its prompt.
 */
type Props = { region: string; hasRegions: boolean; onPress: () => void };

/** Explains the page for preferred facilities, and lets the member filter the list by region. */
export function RegionChoice({ region, hasRegions, onPress }: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  // The pattern takes in blank lines and spaces around a break, so 'A \n\n B' gives 'A' and 'B'
  // with no empty paragraph between. Each paragraph is also its React key, so the texts must
  // differ.
  const paragraphs = t('preferredFacility:selectFacilitiesSubText').split(/\s*\n\s*/);
  return (
    <View style={styles.block}>
      <View style={styles.title}>
        <Icon name="map-pin" size={23} color={primary[100]} />
        <LightText
          accessibilityRole="header"
          type="primarySmBoldUpper"
          style={styles.text}
          title={t('preferredFacility:selectFacilities')}
        />
      </View>
      <View style={styles.explanation}>
        {paragraphs.map((paragraph) => (
          <LightText key={paragraph} type="secondarySmRegular" title={paragraph} />
        ))}
      </View>
      {hasRegions ? (
        <MDropdown
          label={t('preferredFacility:filterByRegion')}
          selectedOption={{ name: region || t('preferredFacility:selectRegion') }}
          onPress={onPress}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  explanation: { gap: 12 },
  title: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  text: { flex: 1 },
});
