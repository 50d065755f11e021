/*
 * Sends events and push tokens under one stored device ID, and asks for the link that led to the
 * installation. The user is only kept in memory and is added to events, so it has to be set again
 * after each start, before the events that should carry it.
 */
import axios from "axios";
import { uuid } from "@/lib/uuid";
import { ENV } from "./env";
import { postToService } from "./postToService";
import { keyValueStorage } from "./storage/keyValueStorage";

const DEVICE_KEY = "attribution-device-id";

const INSTALL_LINK_KEY = "attribution-install-link";

let user: { id?: string; email?: string } = {};

/**
 * Creates the ID on first use. Later calls and app starts get the same one from storage.
 */
function getDeviceId(): string {
  const existing = keyValueStorage.getString(DEVICE_KEY);
  if (existing) return existing;
  const id = uuid();
  keyValueStorage.set(DEVICE_KEY, id);
  return id;
}

/** The campaign link that led to the installation. Only requested once. */
async function fetchInstallLink(): Promise<string> {
  // Compared with undefined, so that an empty stored link also counts as an answer.
  if (keyValueStorage.getString(INSTALL_LINK_KEY) !== undefined) return "";
  const params = { deviceId: getDeviceId() };
  const { data } = await axios.get<{ link: string }>(`${ENV.ANALYTICS_URL}/attribution/link`, { params });
  // Only reached after a successful response, so a failed request is repeated at the next
  // `watchLinks`.
  keyValueStorage.set(INSTALL_LINK_KEY, data.link);
  return data.link;
}

export const attribution = {
  getDeviceId: async () => getDeviceId(),
  setUser(next: { id: string; email?: string }) {
    // Replaces the whole user, so an email from the previous one can't remain.
    user = { id: next.id, email: next.email };
  },
  clearUser() {
    user = {};
  },
  /** Reports campaign links, until the returned function is called. */
  watchLinks(listener: (url: string) => void): () => void {
    let isActive = true;
    fetchInstallLink().then(
      (link) => isActive && listener(link),
      () => {},
    );
    // Doesn't cancel the request. A late answer is still stored, but no longer reported.
    return () => {
      isActive = false;
    };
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
