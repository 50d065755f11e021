import type { StorageRecord } from "@/services/analytics/pomaro/delivery/StorageRecord";

/** What is known of the person; it outlives a restart. */
export class UserProfileManager {
  constructor(private readonly record: StorageRecord) {}

  async get(): Promise<Record<string, string>> {
    const entries = Object.entries(await this.record.all());
    return Object.fromEntries(entries.filter(([, value]) => typeof value === "string"));
  }

  set = (key: string, value: string) => this.record.set(key, value);
  remove = (key: string) => this.record.remove(key);

  /** The same text for the same profile, in whatever order it was stored. */
  async serialize(): Promise<string> {
    const profile = await this.get();
    const keys = Object.keys(profile).sort();
    return keys.map((key) => `${key}=${profile[key]}`).join("|");
  }
}
