/** What the marketing platform knows of the member, for the texts of a message. */
import { ApiClient } from '@/core/api/ApiClient';
import { marketing } from '@/platform/marketing';

import { escapeForHtml, type MessageTexts } from './content';

type DataFields = Record<string, unknown>;

const PLACEHOLDER = /\{\{(.*?)\}\}/g;

/** Fields inside a field go by both their names: "profile.city", "tags.0". */
const mapDataFields = (fields: DataFields) =>
  new Map(
    Object.entries(fields).flatMap(([name, value]): [string, unknown][] =>
      typeof value === 'object' && value !== null
        ? Object.entries(value).map(([inner, innerValue]) => [`${name}.${inner}`, innerValue])
        : [[name, value]],
    ),
  );

/** None without an address, and none for a member whom the platform does not know. */
async function loadDataFields(): Promise<DataFields> {
  const email = await marketing.getEmail();
  if (!email) return {};
  const answer = await ApiClient.getUserDataFromIterable(email);
  return answer?.user?.dataFields ?? {};
}

type FilledTexts = {
  /** The texts that held placeholders; null for one that lacks a value. */
  filled: Partial<Record<keyof MessageTexts, string | null>>;
  /** What the member's data lack. */
  missing: string[];
};

/** Asks for the member's data only if a text needs them. */
export async function fillInMemberData(texts: MessageTexts): Promise<FilledTexts> {
  const open = Object.entries(texts).filter(([, text]) => text.search(PLACEHOLDER) >= 0);
  if (open.length === 0) return { filled: {}, missing: [] };

  const fields = mapDataFields(await loadDataFields());
  const missing: string[] = [];
  const fillIn = ([name, text]: [string, string]) => {
    const before = missing.length;
    const isHtml = name.toLowerCase().includes('html');
    const result = text.replace(PLACEHOLDER, (_, key: string) => {
      const value = fields.get(key);
      if (value == null || typeof value === 'object') missing.push(key);
      return isHtml ? escapeForHtml(String(value)) : String(value);
    });
    return [name, missing.length > before ? null : result];
  };
  return { filled: Object.fromEntries(open.map(fillIn)), missing };
}
