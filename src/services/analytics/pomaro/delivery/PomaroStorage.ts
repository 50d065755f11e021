/** Texts by record and key; they outlive a restart. */
export interface PomaroStorage {
  getAll(record: string): Promise<Record<string, string>>;
  getKeys(record: string): Promise<string[]>;
  getString(record: string, key: string): Promise<string | null>;
  /**
   * Null stands for a missing key as well as for text that isn't a number.
   */
  getNumber(record: string, key: string): Promise<number | null>;
  set(record: string, key: string, value: string | number): Promise<void>;
  remove(record: string, key: string): Promise<void>;
  exists(record: string, key: string): Promise<boolean>;
}

export function readNumber(text: string | null): number | null {
  // `Number(null)` would be 0, so a missing value is made NaN first and comes out as null. "12"
  // gives 12, "abc" gives null.
  const number = text === null ? Number.NaN : Number(text);
  return Number.isNaN(number) ? null : number;
}
