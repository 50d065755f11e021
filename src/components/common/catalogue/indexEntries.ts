import type { Entry, EntryFile, StoryObj } from "./records";

/** "WithBadge" reads "With Badge". */
const toLabel = (name: string) => name.replace(/([a-z\d])([A-Z])/g, "$1 $2");

/** What everything else is made of comes first. */
const isBasic = (title: string) => title.startsWith("Design System/");

/** Lists the examples of all files by title; those of one file keep its order. */
export const indexEntries = (files: EntryFile[]): Entry[] =>
  [...files]
    .sort((a, b) => {
      const [first, second] = [a.default.title, b.default.title];
      return Number(isBasic(second)) - Number(isBasic(first)) || first.localeCompare(second);
    })
    .flatMap(({ default: meta, ...stories }) => {
      const place = (meta.title.split("/").at(-1) ?? meta.title).replaceAll(" ", "");
      const named = Object.entries(stories as Record<string, StoryObj>);
      return named.map(([name, story], index) => ({
        id: index === 0 ? place : `${place}/${name}`,
        title: meta.title,
        label: story.name ?? toLabel(name),
        meta,
        story,
      }));
    });
