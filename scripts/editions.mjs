/** The editions of the app, by name: one table for the build, its tools and the app itself. */
import { readFileSync } from 'node:fs';

const FILE = 'src/core/config/editions.json';

export const editions = JSON.parse(readFileSync(new URL(`../${FILE}`, import.meta.url), 'utf8'));

const isColour = (value) => /^#[0-9a-f]{6}$/.test(value);

const FIELDS = {
  partnerCode: [(value) => /^([A-Z]\d{3})?$/.test(value), 'a letter and three digits'],
  followsMain: [(value) => typeof value === 'boolean', 'true or false'],
  ground: [isColour, 'a colour such as "#0c4758"'],
  quill: [isColour, 'a colour such as "#ffd44a"'],
};

/** Gives a sentence for each field that is missing, malformed or left from the row that was copied. */
export function findEditionProblems(table) {
  const codes = Object.values(table).map(({ partnerCode }) => partnerCode);
  return Object.entries(table).flatMap(([edition, row], place) => {
    const problems = Object.entries(FIELDS)
      .filter(([field, [isValid]]) => !isValid(row[field]))
      .map(([field, [, form]]) => `${FILE}: ${field} of ${edition} must be ${form}`);
    if (codes.indexOf(row.partnerCode) < place)
      problems.push(`${FILE}: ${edition} has the partnerCode of another edition`);
    return problems;
  });
}
