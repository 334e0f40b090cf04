import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { HtmlView } from './html';

it.each([
  { html: '<p>word</p>', face: 'Regular' },
  { html: '<h2>word</h2>', face: 'Bold' },
  { html: '<p>a <strong>word</strong></p>', face: 'Bold' },
  { html: '<p>a <i>word</i></p>', face: 'Italic' },
  { html: '<p style="color: black; font-weight: 700">word</p>', face: 'Bold' },
  { html: '<p><span style="font-style: italic; font-family: Arial">word</span></p>', face: 'Italic' },
  { html: '<b style="font-weight: normal"><p>word</p></b>', face: 'Regular' }, // as texts come from a word processor
])('draws the word of $html in the font’s own $face', ({ html, face }) => {
  const look = { color: 'white', linkColor: 'orange', fontSize: 16, onLink: jest.fn() };
  render(<HtmlView {...look} html={html} fontFamily="Regular" boldFamily="Bold" italicFamily="Italic" />);
  const {
    fontWeight = 'normal',
    fontStyle = 'normal',
    fontFamily,
  } = StyleSheet.flatten(screen.getByText('word').props.style);
  expect({ fontFamily, fontWeight, fontStyle }).toEqual({
    fontFamily: face,
    fontWeight: 'normal',
    fontStyle: 'normal',
  });
});
