import type { ComponentProps } from 'react';
import { makeStyles } from '@/foundation/store/theme';
import { Choice } from './Choice';

type Props = Omit<ComponentProps<typeof Choice>, 'children' | 'style' | 'titleProps'> & { titleTestID?: string };

/** An answer to a question. It works like a checkbox or radio button, but is filled with a colour instead of ticked. */
export function AnswerRow({ titleTestID, isChosen, ...choiceProps }: Props) {
  const styles = useStyles();
  return (
    <Choice
      {...choiceProps}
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
