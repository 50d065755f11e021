/** Ignores spaces and case: "북부대공" finds "북부 대공". */
export const normalizeText = (text: string) => text.normalize("NFC").toLowerCase().replace(/\s+/g, "");

/**
 * Returns the rank of a search result, with 0 for a match of the name. Undefined if a word is missing. `fields` are
 * ordered by weight.
 */
export function matchWords(keyword: string, fields: (string | null | undefined)[][]): number | undefined {
  const words = keyword.split(/\s+/).map(normalizeText).filter(Boolean);
  const texts = fields.map((field) => field.map((text) => normalizeText(text ?? "")));
  if (words.length === 0) return undefined;
  if (texts[0]?.includes(words.join(""))) return 0;
  const places = words.map((word) => texts.findIndex((field) => field.some((text) => text.includes(word))));
  return places.includes(-1) ? undefined : Math.max(...places) + 1;
}

type Fields<Record> = (record: Record) => (string | null | undefined)[][];

/** Filters and sorts records by their match. Equal matches keep their order. */
export function findMatches<Record>(records: Record[], keyword: string, getFields: Fields<Record>): Record[] {
  return records
    .flatMap((record) => {
      const distance = matchWords(keyword, getFields(record));
      return distance === undefined ? [] : [{ record, distance }];
    })
    .sort((a, b) => a.distance - b.distance)
    .map(({ record }) => record);
}
