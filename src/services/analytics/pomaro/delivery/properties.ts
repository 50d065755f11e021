/*
 * Binds a storage to one record and key, and leaves each subclass the conversion its value needs:
 * plain text for the id, a number, or JSON. Nothing is cached here, so a read goes to the storage
 * each time.
 */
import { jsonParseSafely } from "@/lib/value";
import type { PomaroStorage } from "./PomaroStorage";

abstract class Property {
  constructor(
    protected readonly storage: PomaroStorage,
    protected readonly record: string,
    protected readonly key: string,
  ) {}
}

/** The storage makes the id itself, once for each installation. */
export class ReadonlyUUIDProperty extends Property {
  get = () => this.storage.getString(this.record, this.key);
}

export class NumberProperty extends Property {
  get = () => this.storage.getNumber(this.record, this.key);
  set = (value: number) => this.storage.set(this.record, this.key, value);
}

export class RecordProperty<Value extends object> extends Property {
  /**
   * The null is the fallback for the parse; a storage read that fails still rejects.
   */
  async get(): Promise<Value | null> {
    return jsonParseSafely<Value | null>(await this.storage.getString(this.record, this.key), null);
  }

  set = (value: Value) => this.storage.set(this.record, this.key, JSON.stringify(value));
}
