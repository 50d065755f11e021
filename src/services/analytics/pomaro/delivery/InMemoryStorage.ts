/*
 * Keeps records as nested maps, so the contents last as long as the instance. Methods are
 * asynchronous only to match the storage interface.
 */
import { type PomaroStorage, readNumber } from "./PomaroStorage";

/** For places without a lasting store. */
export class InMemoryStorage implements PomaroStorage {
  private readonly records = new Map<string, Map<string, string>>();

  /**
   * Builds a new object, so changing the result doesn't alter the store.
   */
  getAll = async (record: string) => Object.fromEntries(this.open(record));
  getKeys = async (record: string) => [...this.open(record).keys()];
  getString = async (record: string, key: string) => this.open(record).get(key) ?? null;
  getNumber = async (record: string, key: string) => readNumber(await this.getString(record, key));
  /**
   * Numbers are kept as text: 5 becomes "5", and `getNumber` turns it back into 5.
   */
  set = async (record: string, key: string, value: string | number) =>
    void this.open(record).set(key, String(value));
  remove = async (record: string, key: string) => void this.open(record).delete(key);
  exists = async (record: string, key: string) => this.open(record).has(key);

  private open(record: string) {
    const values = this.records.get(record) ?? new Map<string, string>();
    // Registers a newly made map, without which the first `set` on a record would be lost.
    this.records.set(record, values);
    return values;
  }
}
