/*
 * Turns entry files into a sorted list of entries and works out, for one entry, its arguments and
 * the controls that edit them. Values come from the file, then from the example, then from the
 * user's edits, each overriding the one before.
 */
import type { Args, ArgType, Control, Entry, EntryFile, Preview, StoryObj } from "./records";

/** "WithBadge" reads "With Badge". */
const toLabel = (name: string) => name.replace(/([a-z\d])([A-Z])/g, "$1 $2");

/** The design system is listed first. */
const isBasic = (title: string) => title.startsWith("Design System/");

/**
 * The files are copied first, because `sort` would reorder the caller's array.
 */
export const indexEntries = (files: EntryFile[]): Entry[] =>
  [...files]
    .sort((a, b) => {
      const [first, second] = [a.default.title, b.default.title];
      // The difference is 0 if both titles or neither belong to the design system; only then does
      // the alphabet decide.
      return Number(isBasic(second)) - Number(isBasic(first)) || first.localeCompare(second);
    })
    .flatMap(({ default: meta, ...stories }) => {
      const path = (meta.title.split("/").at(-1) ?? meta.title).replaceAll(" ", "");
      const named = Object.entries(stories as Record<string, StoryObj>);
      // The first example has the bare name as its id, so "Design System/Radio Group" is found
      // under "RadioGroup" and a further export `Small` under "RadioGroup/Small".
      return named.map(([name, story], index) => ({
        id: index === 0 ? path : `${path}/${name}`,
        title: meta.title,
        label: story.name ?? toLabel(name),
        meta,
        story,
      }));
    });

export type NamedControl = Control & Pick<ArgType, "options" | "description"> & { name: string };

export function getControls({ meta, story }: Entry, { parameters }: Preview): NamedControl[] {
  const { color, date } = parameters.controls.matchers;
  const argTypes: Record<string, ArgType | undefined> = meta.argTypes ?? {};
  const byName = (name: string) =>
    (color.test(name) && ("color" as const)) || (date.test(name) && ("date" as const));

  return [...new Set(Object.keys({ ...argTypes, ...meta.args, ...story.args }))].flatMap((name) => {
    const { control, options, description, action } = argTypes[name] ?? {};
    const chosen = action ? false : (control ?? byName(name));
    if (!chosen) return [];
    return [{ name, options, description, ...(typeof chosen === "string" ? { type: chosen } : chosen) }];
  });
}

export const getArgs = ({ meta, story }: Entry, changed: Args = {}): Args => ({
  ...meta.args,
  ...story.args,
  ...changed,
});
