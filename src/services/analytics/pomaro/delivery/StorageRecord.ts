/*
 * Binds a storage to one record name, so that its holder deals in keys alone.
 */
import type { PomaroStorage } from "./PomaroStorage";

export class StorageRecord {
  constructor(
    private readonly name: string,
    private readonly storage: PomaroStorage,
  ) {}

  all = () => this.storage.getAll(this.name);
  set = (key: string, value: string) => this.storage.set(this.name, key, value);
  remove = (key: string) => this.storage.remove(this.name, key);
}
