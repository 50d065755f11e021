import type { ContentCategory } from "@/lib/contentCategory";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";

export type Work = StoredStory | StoredCharacter;

/** How a published work stores a field. */
type Storage<Stored extends Work, Value> = {
  read: (work: Stored) => Value | undefined;
  /** Returns the changed properties. Missing: publishing doesn't change them. */
  write?: (value: Value, work: Stored) => Partial<Stored>;
};

export type Field<Value> = {
  empty: Value;
  /** Reads what the form sent. Drafts may be unfinished, so nothing is refused. */
  parse: (sent: unknown) => Value;
  /** Removes blanks and empty rows before publishing. */
  clean?: (value: Value) => Value;
  /** Works whose rooms don't use the field: changing it creates no new version. */
  pageOnly?: readonly ContentCategory[];
  /** Fields that only rooms use have no storage. */
  story?: Storage<StoredStory, Value>;
  character?: Storage<StoredCharacter, Value>;
};

export const parseText = (sent: unknown, maxLength: number) =>
  typeof sent === "string" ? sent.slice(0, maxLength) : "";

export const parseList = <Item>(sent: unknown, maxItems: number, parse: (item: unknown) => Item): Item[] =>
  Array.isArray(sent) ? sent.slice(0, maxItems).map(parse) : [];

/** Keeps empty lines while the author writes. `maxLength` counts all lines together. */
export function parseLines(sent: unknown, maxLength: number): string[] {
  const lines = parseList(sent, maxLength, (line) => parseText(line, maxLength));
  const text = lines.join("\n").slice(0, maxLength);
  return text ? text.split("\n") : [];
}

export const parseChoice = <Value>(sent: unknown, values: readonly Value[], fallback: Value): Value =>
  values.find((value) => value === sent) ?? fallback;

export const cleanLines = (lines: string[]) => lines.map((line) => line.trim()).filter(Boolean);

export const createText = (maxLength: number) => ({
  empty: "",
  parse: (sent: unknown) => parseText(sent, maxLength),
  clean: (text: string) => text.trim(),
});
export const createLines = (maxLength: number) => ({
  empty: [],
  parse: (sent: unknown) => parseLines(sent, maxLength),
  clean: cleanLines,
});
export const createChoice = <Value>(values: readonly Value[], empty: Value) => ({
  empty,
  parse: (sent: unknown) => parseChoice(sent, values, empty),
});

/** For properties that stories and characters share. */
export const storeForAllWorks = <Value>(storage: {
  read: (work: Work) => Value | undefined;
  write?: (value: Value) => Partial<StoredStory> & Partial<StoredCharacter>;
}) => ({ story: storage, character: storage });
