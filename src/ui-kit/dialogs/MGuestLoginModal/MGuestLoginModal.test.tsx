/*
 * Checks both kinds of title; the finished text contains a colon, which in translation keys
 * separates namespace and key, and must still appear whole.
 */
import { screen } from '@testing-library/react-native';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MGuestLoginModal } from './MGuestLoginModal';

it.each([
  { title: 'confirm', heading: 'Confirm' },
  { title: 'Members only: log in', heading: 'Members only: log in' },
])('shows the title "$title" as "$heading", whether it is a translation key or finished text', ({ title, heading }) => {
  renderWithStore(<MGuestLoginModal isOpenModal title={title} />);
  expect(screen.getByRole('header', { name: heading })).toBeTruthy();
});
