import { MobileCore } from "./MobileCore";

/** One core and the four operations that the app has of it. */
export function createInstance() {
  const core = new MobileCore();
  return {
    init: core.init.bind(core),
    setUserProfile: core.setUserProfile.bind(core),
    removeUserProfile: core.removeUserProfile.bind(core),
    logEvent: core.logEvent.bind(core),
  };
}
