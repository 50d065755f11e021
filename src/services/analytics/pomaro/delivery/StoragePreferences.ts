/*
 * Wraps a storage in three typed properties, all in the record "default", and adds fallbacks to
 * their reads. A session that fails to load becomes null and a last event time becomes 0, so
 * callers need no error handling for either read.
 */
import type { PomaroStorage } from "./PomaroStorage";
import { NumberProperty, ReadonlyUUIDProperty, RecordProperty } from "./properties";

export type Session = { id: string; timestamp: number };

/** What the library keeps of itself. What can't be read counts as absent. */
export class StoragePreferences {
  private readonly deviceId: ReadonlyUUIDProperty;
  private readonly session: RecordProperty<Session>;
  private readonly lastEventTimestamp: NumberProperty;

  constructor(storage: PomaroStorage) {
    this.deviceId = new ReadonlyUUIDProperty(storage, "default", "device_id");
    this.session = new RecordProperty(storage, "default", "session");
    this.lastEventTimestamp = new NumberProperty(storage, "default", "last_event_timestamp");
  }

  getDeviceId = async () => (await this.deviceId.get()) ?? "";
  getSession = () => this.session.get().catch(() => null);
  /**
   * Copies just the two fields, so extra ones on the argument are not stored.
   */
  setSession = ({ id, timestamp }: Session) => this.session.set({ id, timestamp });
  getLastEventTimestamp = async () => (await this.lastEventTimestamp.get().catch(() => null)) ?? 0;
  setLastEventTimestamp = (time: number) => this.lastEventTimestamp.set(time);
}
