import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ErrorHandler } from './ErrorHandler';

function EmptyPool(): never {
  throw new Error('There is no water');
}

it('knows how often its content has broken', () => {
  jest.spyOn(console, 'error').mockImplementation(); // React tells of every error
  render(
    <ErrorHandler renderFailure={(startOver, times) => <Text onPress={startOver}>{`Broken: ${times}`}</Text>}>
      <EmptyPool />
    </ErrorHandler>,
  );
  fireEvent.press(screen.getByText('Broken: 1'));
  expect(screen.getByText('Broken: 2')).toBeTruthy();
});
