import type { PomaroStorage } from "./PomaroStorage";

export class StorageRecord {
  constructor(
    private readonly name: string,
    private readonly storage: PomaroStorage,
  ) {}

  all = () => this.storage.getAll(this.name);
  set = (key: string, value: string) => this.storage.set(this.name, key, value);
  has = (key: string) => this.storage.exists(this.name, key);
  remove = (key: string) => this.storage.remove(this.name, key);
}
