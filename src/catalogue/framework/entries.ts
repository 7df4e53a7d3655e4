import type { Stories, StoryModule } from './types';

/** One line of the list: a component with all files that present it. */
export type Entry = { title: string; group: string; name: string; paths: string[] };

/** Files whose title is not their own place. The list knows it, as it loads no story before it is chosen. */
const TITLES: Record<string, string> = {
  'DecoratedIcons/icons': 'Atoms/Icon',
  'Molecules/LogoImageDesk': 'Molecules/LogoImageDeck',
};

/** "./Atoms/CreditCard/PaymentCard.stories.tsx" is "Atoms/PaymentCard". */
function titleOf(path: string): string {
  const [, group] = path.split('/');
  const place = `${group}/${path.split('/').pop()!.split('.')[0]}`;
  return TITLES[place] ?? place;
}

export function listEntries(paths: string[]): Entry[] {
  const entries = new Map<string, Entry>();
  for (const path of paths) {
    const title = titleOf(path);
    const [group, name] = title.split('/');
    const entry = entries.get(title) ?? { title, group, name, paths: [] };
    entry.paths.push(path);
    entries.set(title, entry);
  }
  return [...entries.values()];
}

export type LoadedStory = { name: string; story: StoryModule[string]; module: StoryModule };

/** Files with one title share an entry; a story that two of them give is shown once. */
export async function loadStories(
  { paths }: Entry,
  importFn: Stories['importFn'],
): Promise<LoadedStory[]> {
  const modules = await Promise.all(paths.map(importFn));
  const stories = new Map<string, LoadedStory>();
  for (const module of modules) {
    if (!module) continue;
    const { default: presentation, ...own } = module;
    for (const name of presentation.order ?? Object.keys(own)) {
      if (!stories.has(name)) stories.set(name, { name, story: own[name], module });
    }
  }
  return [...stories.values()];
}
