/*
 * Tests webAddress by its return value and CauseAdditionalInfo by what it renders and what a press
 * passes on.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { Charity } from '@/core/api/causes';

import { CauseAdditionalInfo } from './CauseAdditionalInfo';
import { webAddress } from './openCauseWebsite';

test.each([
  ['https://www.x.org/a?b=c#d', 'https://www.x.org/a?b=c#d'],
  ['HTTP://x.org', 'HTTP://x.org'],
  ['www.x.org', 'https://www.x.org'],
  [' x.org:8080/shop ', 'https://x.org:8080/shop'],
  ['mailto:us@x.org', 'mailto:us@x.org'],
])('the website %j stands for %j', (typed, opened) => {
  expect(webAddress(typed)).toBe(opened);
});

// X12 is expected although Y would also qualify, which shows that the search stops at the first
// match.
test.each<[string, Charity | null, string | undefined]>([
  ['the first value that is no address', { a: '', b: 'a@b.co', c: 'X12', d: 'Y' }, 'X12'],
  ['a number', { a: null, b: 1234567 }, '1234567'],
  ['nothing without one', { a: 'a@b.co' }, undefined],
  ['nothing without a record', null, undefined],
])('the charity number is %s', (_, charity, number) => {
  // The address is supplied but switched off, so the number alone decides whether anything is
  // drawn.
  render(
    <CauseAdditionalInfo url="www.x.org" charity={charity} showCauseUrl={false} showCauseCharity />,
  );
  if (number) expect(screen.getByText(`Charity number: ${number}`)).toBeTruthy();
  else expect(screen.toJSON()).toBeNull();
  expect(screen.queryByText('www.x.org')).toBeNull();
});

// With no charity given, showCauseCharity adds nothing. The handler gets the address without a
// scheme.
test('the website can be opened', () => {
  const openLink = jest.fn();
  render(<CauseAdditionalInfo url="www.x.org" showCauseUrl showCauseCharity openLink={openLink} />);
  fireEvent.press(screen.getByText('www.x.org'));
  expect(openLink).toHaveBeenCalledWith('www.x.org');
});
