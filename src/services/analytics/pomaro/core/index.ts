export { FetchClient } from "../delivery/FetchClient";
export { InMemoryStorage } from "../delivery/InMemoryStorage";
export { AppStatePublisher } from "./AppStatePublisher";
export { CorePlatform } from "./CorePlatform";
export { DisposableEventListenerWrapper } from "./DisposableEventListenerWrapper";
export { LogLevel, logger as default } from "./logger";
export { Notifiable } from "./Notifiable";
export { PomaroCore } from "./PomaroCore";
export { getGlobalScope, isNullish, type nullish } from "./scope";
