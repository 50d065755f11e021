/** Spaces and capitals make no difference: "북부대공" finds "북부 대공". */
export const squash = (text: string) => text.normalize("NFC").toLowerCase().replace(/\s+/g, "");

/**
 * How far a record is from what was searched for, 0 being its very name. Nothing when one of the words is missing.
 * The fields come in the order of their weight.
 */
export function matchWords(keyword: string, fields: (string | null | undefined)[][]): number | undefined {
  const words = keyword.split(/\s+/).map(squash).filter(Boolean);
  const texts = fields.map((field) => field.map((text) => squash(text ?? "")));
  if (words.length === 0) return undefined;
  if (texts[0]?.includes(words.join(""))) return 0;
  const places = words.map((word) => texts.findIndex((field) => field.some((text) => text.includes(word))));
  return places.includes(-1) ? undefined : Math.max(...places) + 1;
}

type Fields<Record> = (record: Record) => (string | null | undefined)[][];

/** The records that were meant, the closest first. Those as close as each other keep their order. */
export function findMatches<Record>(records: Record[], keyword: string, getFields: Fields<Record>): Record[] {
  return records
    .flatMap((record) => {
      const distance = matchWords(keyword, getFields(record));
      return distance === undefined ? [] : [{ record, distance }];
    })
    .sort((a, b) => a.distance - b.distance)
    .map(({ record }) => record);
}
