import { render, screen } from '@testing-library/react-native';
import { HtmlView } from './HtmlView';

jest.mock('react-native-webview', () => ({}));

it.each([
  ['below the heading of the page', '<h3>Play</h3><p>Much</p><div><h4><b>Alone</b></h4></div>', ['Play 2', 'Alone 3']],
  ['by their class', '<p class="green">1. Data</p><p>None</p>', ['1. Data 2']],
])('has headings %s', (_, html, headings) => {
  render(<HtmlView html={html} headingClass="green" />);
  const found = screen.getAllByRole('heading').map((heading) => {
    const words = (part: typeof heading | string): string =>
      typeof part === 'string' ? part : part.children.map(words).join('');
    return `${words(heading)} ${heading.props['aria-level']}`;
  });
  expect(found).toEqual(headings);
});
