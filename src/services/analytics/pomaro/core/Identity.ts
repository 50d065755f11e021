/**
 * Wraps a device id so that separate objects compare by value.
 */
export class Identity {
  constructor(readonly deviceId: string) {}

  equals(other: Identity) {
    return this === other || this.deviceId === other.deviceId;
  }

  clone() {
    return new Identity(this.deviceId);
  }
}
