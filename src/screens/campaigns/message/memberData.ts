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

async function getUserDataFieldsFromIterable(email: string): Promise<DataFields | null> {
  const answer = await ApiClient.getUserDataFromIterable(email);
  return answer?.user?.dataFields ?? null;
}

/** Gives null without an address, and for a member whom the platform does not know. */
export async function setSPMContent() {
  const email = await marketing.getEmail();
  const fields = email ? await getUserDataFieldsFromIterable(email) : null;
  return fields && mapDataFields(fields);
}

type DynamicTexts = Partial<MessageTexts>;

/** The texts that wait for the member's data. */
export function checkForDynamicContent(content: MessageTexts): DynamicTexts {
  const { title, paragraph, secondaryParagraph, htmlParagraph, secondaryHtmlParagraph } = content;
  const texts = { title, paragraph, secondaryParagraph, htmlParagraph, secondaryHtmlParagraph };
  return Object.fromEntries(
    Object.entries(texts).filter(([, text]) => text.search(PLACEHOLDER) >= 0),
  );
}

/** Gives the filled texts, with null for one that lacks a value, and what the member's data lack. */
export function swapVariables(fields: Map<string, unknown> | null, texts: DynamicTexts) {
  const missingVariables: string[] = [];
  const fillIn = ([name, text]: [string, string]) => {
    const before = missingVariables.length;
    const isHtml = name.toLowerCase().includes('html');
    const result = text.replace(PLACEHOLDER, (_, key: string) => {
      const value = fields?.get(key);
      if (value == null || typeof value === 'object') missingVariables.push(key);
      return isHtml ? escapeForHtml(String(value)) : String(value);
    });
    return [name, missingVariables.length > before ? null : result];
  };
  const filled: Partial<Record<keyof MessageTexts, string | null>> = Object.fromEntries(
    Object.entries(texts).map(fillIn),
  );
  return { filled, missingVariables };
}
