/*
 * Reads the device id from the preferences and wraps it in a new `Identity` on each call, so
 * compare results with `equals`.
 */
import type { StoragePreferences } from "@/services/analytics/pomaro/delivery/StoragePreferences";
import { Identity } from "./Identity";

export class IdentityManager {
  constructor(private readonly preferences: StoragePreferences) {}

  async get(): Promise<Identity> {
    return new Identity(await this.preferences.getDeviceId());
  }
}
