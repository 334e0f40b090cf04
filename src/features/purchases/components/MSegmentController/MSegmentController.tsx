/*
 * Draws a row of equally wide tabs and reports the id of the pressed one. It keeps no state: the
 * parent must store the id and pass it back as the active one, otherwise the highlight doesn't
 * move.
 */
import { TouchableOpacity, View } from 'react-native';
import type { Named } from '@/foundation/models/records';
import { makeStyles } from '@/foundation/store/theme';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';

/**
 * The default of 1 is an id, not a position. With the ids 5 and 6 and no active id, no tab is
 * highlighted. Pressing the tab that is already active calls `onSegmentChange` too.
 */
type Props = { segments: Named[]; activeSegmentId?: number; onSegmentChange: (id: number) => void };

/** A row of tabs, one of which is active. */
export function MSegmentController({ segments, activeSegmentId = 1, onSegmentChange }: Props) {
  const styles = useStyles();
  return (
    <View accessibilityRole="tablist" style={styles.row} testID={getTestID('segment_controller')}>
      {segments.map(({ id, name }, index) => {
        // Decides the background, the bold text and the state announced by screen readers, so
        // these three can't disagree.
        const isActive = id === activeSegmentId;
        return (
          <TouchableOpacity
            key={id}
            {...a11yButton({ label: name })}
            accessibilityRole="tab"
            aria-selected={isActive}
            onPress={() => onSegmentChange(id)}
            style={[styles.segment, index > 0 && styles.divided, isActive && styles.active]}
            testID={getTestID(`segment_${id}`)}
          >
            <LightText
              accessible={false}
              type={isActive ? 'secondaryBaseBold' : 'secondaryBaseRegular'}
              numberOfLines={1}
              textAlign="center"
              title={name}
            />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * The hidden overflow clips the active background to the rounded corners. The dividing line is
 * applied from the second tab on, so three tabs have two lines.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    borderColor: colors.primary[100],
    borderRadius: 4,
    borderWidth: 1,
    flexDirection: 'row',
    overflow: 'hidden',
  },
  segment: { flex: 1, justifyContent: 'center', minHeight: 44, paddingHorizontal: 8 },
  divided: { borderLeftColor: colors.primary[100], borderLeftWidth: 1 },
  active: { backgroundColor: colors.primary[100] },
}));
