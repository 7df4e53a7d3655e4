/*
 * Swaps the running edition's name on the shared configuration and checks which value gets picked,
 * and which editions count as following the main one.
 */
import { AppConfig } from './AppConfig';
import { WhitelabelSelector } from './edition';

afterEach(() => jest.restoreAllMocks());

const inEdition = (name: string) =>
  jest.replaceProperty(AppConfig as { appName: string }, 'appName', name);

// Only undefined is passed over: null and false are real choices and win over the default. An
// unknown edition follows nobody and takes the default.
it.each([
  ['quillbury', { qby: 'A', default: 'B' }, 'A'],
  ['quillbury', { ambervale: 'A', default: 'B' }, 'B'],
  ['corbelton', { qby: 'A', default: 'B' }, 'A'],
  ['corbelton', { corbelton: null, qby: 'A' }, null],
  ['heronmere', { qby: 'A', default: 'B' }, 'B'],
  ['heronmere', { heronmere: false, default: true }, false],
  ['lanternhouse', { qby: 'A' }, undefined],
  ['another', { qby: 'A', default: 'B' }, 'B'],
])('%s given %j takes %s', (edition, values, expected) => {
  inEdition(edition);
  expect(WhitelabelSelector.select<unknown>(values)).toBe(expected);
});

it.each([
  ['quillbury', true],
  ['corbelton', true],
  ['ambervale', false],
  ['another', false],
])('%s counts as main edition or corbelton: %s', (edition, expected) => {
  inEdition(edition);
  expect(WhitelabelSelector.isQbyOrCorbelton).toBe(expected);
});
