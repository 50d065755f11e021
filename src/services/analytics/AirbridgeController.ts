import type { CurrentUser } from "@/features/session/records";
import { attribution } from "@/platform/attribution";
import { getPushToken } from "@/platform/pushMessaging";

/** Tells the attribution service who signs in and what they achieve. */
class AirbridgeControllerClass {
  constructor() {
    getPushToken()
      .then((token) => token && attribution.registerPushToken(token))
      .catch(() => {});
  }

  getDeviceUUID = () => attribution.getDeviceId();

  logLogin(user: CurrentUser) {
    attribution.setUser(user);
    this.trackEvent("airbridge.user.signin");
  }

  logLogout() {
    this.trackEvent("airbridge.user.signout");
    // Else the next person's events would count for this one.
    attribution.clearUser();
  }

  trackEvent(category: string, semanticAttributes?: object, customAttributes?: object) {
    attribution.trackEvent(category, semanticAttributes, customAttributes);
  }
}

export const AirbridgeController = new AirbridgeControllerClass();
