import { uuid } from "@/lib/uuid";
import { postToService } from "./postToService";
import { keyValueStorage } from "./storage/keyValueStorage";

const DEVICE_KEY = "attribution-device-id";

let user: { id?: string; email?: string } = {};

function getDeviceId(): string {
  const known = keyValueStorage.getString(DEVICE_KEY);
  if (known) return known;
  const id = uuid();
  keyValueStorage.set(DEVICE_KEY, id);
  return id;
}

/** The mobile attribution service: which campaign led to what. */
export const attribution = {
  getDeviceId: async () => getDeviceId(),
  setUser(next: { id: string; email?: string }) {
    user = { id: next.id, email: next.email };
  },
  clearUser() {
    user = {};
  },
  registerPushToken: (pushToken: string) =>
    postToService("attribution/push-token", { deviceId: getDeviceId(), pushToken }),
  trackEvent: (category: string, semanticAttributes?: object, customAttributes?: object) =>
    postToService("attribution/event", {
      category,
      semanticAttributes,
      customAttributes,
      user,
      deviceId: getDeviceId(),
    }),
};
