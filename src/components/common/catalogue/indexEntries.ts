import type { Entry, EntryFile, StoryObj } from "./records";

/** "WithBadge" reads "With Badge". */
const toLabel = (name: string) => name.replace(/([a-z\d])([A-Z])/g, "$1 $2");

/** Lists the examples of all files by title; those of one file keep its order. */
export const indexEntries = (files: EntryFile[]): Entry[] =>
  [...files]
    .sort((a, b) => a.default.title.localeCompare(b.default.title))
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
