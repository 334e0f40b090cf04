import type { ComponentProps } from 'react';
import { makeStyles } from '@/foundation/store/theme';
import { Choice } from './Choice';

type Props = Omit<ComponentProps<typeof Choice>, 'children' | 'style' | 'titleProps'> & { titleTestID?: string };

/** One answer to a question of the club, filled when it is chosen. */
export function AnswerRow({ titleTestID, isChosen, ...choice }: Props) {
  const styles = useStyles();
  return (
    <Choice
      {...choice}
      isChosen={isChosen}
      titleProps={{ type: 'secondaryMdRegular', testID: titleTestID }}
      style={[styles.row, isChosen && styles.chosen]}
    />
  );
}

const useStyles = makeStyles((colors) => ({
  row: { borderColor: colors.primary[100], borderWidth: 1, minHeight: 44, paddingHorizontal: 16, paddingVertical: 8 },
  chosen: { backgroundColor: colors.primary[600], borderColor: colors.transparent },
}));
