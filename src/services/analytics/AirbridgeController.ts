/*
 * Registers the device's push token with the attribution platform and forwards sign-in, sign-out
 * and custom events to it. The single instance is built on first import, so registration starts
 * then without anyone calling it.
 */
import type { CurrentUser } from "@/features/session/records";
import { attribution } from "@/platform/attribution";
import { getPushToken } from "@/platform/pushMessaging";

class AirbridgeControllerClass {
  constructor() {
    getPushToken()
      .then((token) => token && attribution.registerPushToken(token))
      .catch(() => {});
  }

  getDeviceUUID = () => attribution.getDeviceId();

  logLogin(user: CurrentUser) {
    // Set before the event, so that the sign-in is tracked with the user in place.
    attribution.setUser(user);
    this.trackEvent("airbridge.user.signin");
  }

  logLogout() {
    this.trackEvent("airbridge.user.signout");
    // Otherwise the next user's events would be attributed to this one.
    attribution.clearUser();
  }

  trackEvent(category: string, semanticAttributes?: object, customAttributes?: object) {
    attribution.trackEvent(category, semanticAttributes, customAttributes);
  }
}

export const AirbridgeController = new AirbridgeControllerClass();
