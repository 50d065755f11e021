import type { StoragePreferences } from "../delivery/StoragePreferences";
import { Identity } from "./Identity";

export class IdentityManager {
  constructor(private readonly preferences: StoragePreferences) {}

  async get(): Promise<Identity> {
    return new Identity(await this.preferences.getDeviceId());
  }
}
