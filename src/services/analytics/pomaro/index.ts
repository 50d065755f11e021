import { createInstance } from "./mobile/createInstance";

export { AppStatePublisher } from "./core/AppStatePublisher";
export { CorePlatform } from "./core/CorePlatform";
export { DisposableEventListenerWrapper } from "./core/DisposableEventListenerWrapper";
export { LogLevel, logger as default } from "./core/logger";
export { Notifiable } from "./core/Notifiable";
export { PomaroCore } from "./core/PomaroCore";
export { getGlobalScope, isNullish, type nullish } from "./core/scope";
export { FetchClient } from "./delivery/FetchClient";
export { InMemoryStorage } from "./delivery/InMemoryStorage";

export const { init, setUserProfile, removeUserProfile, logEvent } = createInstance();
