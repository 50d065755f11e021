/*
 * Stores small values as text by record and key, with one implementation in memory and one on a
 * native module. StorageRecord narrows a storage to one record, and the property classes narrow it
 * to one key and convert its value. StoragePreferences combines three such properties and supplies
 * the fallbacks for missing values. Both storages write numbers as text and share one function to
 * read them back.
 */
import { jsonParseSafely } from "@/lib/value";
import { PerformanceStorageModule } from "@/platform/storage/PerformanceStorageModule";

/** Persistent texts by record and key. */
export interface PomaroStorage {
  getAll(record: string): Promise<Record<string, string>>;
  getKeys(record: string): Promise<string[]>;
  getString(record: string, key: string): Promise<string | null>;
  getNumber(record: string, key: string): Promise<number | null>;
  set(record: string, key: string, value: string | number): Promise<void>;
  remove(record: string, key: string): Promise<void>;
  exists(record: string, key: string): Promise<boolean>;
}

/**
 * Gives "42" as 42, and null for absent or non-numeric text such as "abc". The check for null
 * matters because Number(null) is 0, which would make an absent value look like a stored zero.
 */
function readNumber(text: string | null): number | null {
  const number = text === null ? Number.NaN : Number(text);
  return Number.isNaN(number) ? null : number;
}

export class InMemoryStorage implements PomaroStorage {
  private readonly records = new Map<string, Map<string, string>>();

  /**
   * Returns a copy, so changing the result leaves the store as it was.
   */
  getAll = async (record: string) => Object.fromEntries(this.open(record));
  getKeys = async (record: string) => [...this.open(record).keys()];
  getString = async (record: string, key: string) => this.open(record).get(key) ?? null;
  getNumber = async (record: string, key: string) => readNumber(await this.getString(record, key));
  /**
   * The void drops the Map that set() returns, so the promise resolves to nothing, as the
   * interface demands.
   */
  set = async (record: string, key: string, value: string | number) =>
    void this.open(record).set(key, String(value));
  remove = async (record: string, key: string) => void this.open(record).delete(key);
  exists = async (record: string, key: string) => this.open(record).has(key);

  /**
   * Creates the record on first use, even for a read, so the methods above need no case for a
   * missing one.
   */
  private open(record: string) {
    const values = this.records.get(record) ?? new Map<string, string>();
    this.records.set(record, values);
    return values;
  }
}

export class StorageRecord {
  constructor(
    private readonly name: string,
    private readonly storage: PomaroStorage,
  ) {}

  all = () => this.storage.getAll(this.name);
  set = (key: string, value: string) => this.storage.set(this.name, key, value);
  remove = (key: string) => this.storage.remove(this.name, key);
}

abstract class Property {
  constructor(
    protected readonly storage: PomaroStorage,
    protected readonly record: string,
    protected readonly key: string,
  ) {}
}

/** The storage itself creates the id at its first use. */
class ReadonlyUUIDProperty extends Property {
  get = () => this.storage.getString(this.record, this.key);
}

class NumberProperty extends Property {
  get = () => this.storage.getNumber(this.record, this.key);
  set = (value: number) => this.storage.set(this.record, this.key, value);
}

class RecordProperty<Value extends object> extends Property {
  /**
   * Null is the fallback handed to the parser. A rejected storage read still passes through;
   * getSession below catches it.
   */
  async get(): Promise<Value | null> {
    return jsonParseSafely<Value | null>(await this.storage.getString(this.record, this.key), null);
  }

  set = (value: Value) => this.storage.set(this.record, this.key, JSON.stringify(value));
}

export type Session = { id: string; timestamp: number };

/** Unreadable values count as absent. */
export class StoragePreferences {
  private readonly deviceId: ReadonlyUUIDProperty;
  private readonly session: RecordProperty<Session>;
  private readonly lastEventTimestamp: NumberProperty;

  constructor(storage: PomaroStorage) {
    this.deviceId = new ReadonlyUUIDProperty(storage, "default", "device_id");
    this.session = new RecordProperty(storage, "default", "session");
    this.lastEventTimestamp = new NumberProperty(storage, "default", "last_event_timestamp");
  }

  /**
   * A storage without an id, such as a fresh InMemoryStorage, yields an empty text instead of
   * null.
   */
  getDeviceId = async () => (await this.deviceId.get()) ?? "";
  getSession = () => this.session.get().catch(() => null);
  setSession = ({ id, timestamp }: Session) => this.session.set({ id, timestamp });
  /**
   * Failed, absent and non-numeric values all end as 0, so 0 cannot be told from "no event yet".
   */
  getLastEventTimestamp = async () => (await this.lastEventTimestamp.get().catch(() => null)) ?? 0;
  setLastEventTimestamp = (time: number) => this.lastEventTimestamp.set(time);
}

export class MobilePerformanceStorage implements PomaroStorage {
  getAll = (record: string) => PerformanceStorageModule.getAll(record);
  getKeys = (record: string) => PerformanceStorageModule.getKeys(record);
  getString = (record: string, key: string) => PerformanceStorageModule.getValue(record, key, null);
  getNumber = async (record: string, key: string) => readNumber(await this.getString(record, key));
  /**
   * Converts here because getNumber expects text: 1.5 is stored as "1.5" and parsed on the way
   * back.
   */
  set = (record: string, key: string, value: string | number) =>
    PerformanceStorageModule.putValue(record, key, String(value));
  remove = (record: string, key: string) => PerformanceStorageModule.removeValue(record, key);
  exists = (record: string, key: string) => PerformanceStorageModule.exists(record, key);
}
