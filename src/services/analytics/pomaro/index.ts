/*
 * Gathers the library's exports and creates one instance when the module is first loaded, so that
 * its importers share the same four operations.
 */
import { createInstance } from "./PomaroCore";

export { AppStatePublisher, DisposableEventListenerWrapper, Notifiable } from "./appState";
export { getGlobalScope, isNullish, LogLevel, logger as default, type nullish } from "./config";
export { FetchClient } from "./delivery";
export { CorePlatform } from "./device";
export { PomaroCore } from "./PomaroCore";
export { InMemoryStorage } from "./storage";

export const { init, setUserProfile, removeUserProfile, logEvent } = createInstance();
