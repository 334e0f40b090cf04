/*
 * Renders a component that throws each time, to check that ErrorHandler counts across retries.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ErrorHandler } from './ErrorHandler';

function EmptyPool(): never {
  throw new Error('There is no water');
}

it('passes the number of render errors so far to renderFailure', () => {
  jest.spyOn(console, 'error').mockImplementation(); // React logs every error
  render(
    <ErrorHandler renderFailure={(retry, failureCount) => <Text onPress={retry}>{`Broken: ${failureCount}`}</Text>}>
      <EmptyPool />
    </ErrorHandler>,
  );
  // Pressing the text calls `retry`, which clears only `hasFailed`. The children throw again, and
  // the count goes from 1 to 2.
  fireEvent.press(screen.getByText('Broken: 1'));
  expect(screen.getByText('Broken: 2')).toBeTruthy();
});
