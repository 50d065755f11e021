export { FetchClient } from "@/services/analytics/pomaro/delivery/FetchClient";
export { InMemoryStorage } from "@/services/analytics/pomaro/delivery/InMemoryStorage";
export { AppStatePublisher } from "./AppStatePublisher";
export { CorePlatform } from "./CorePlatform";
export { DisposableEventListenerWrapper } from "./DisposableEventListenerWrapper";
export { LogLevel, logger as default } from "./logger";
export { Notifiable } from "./Notifiable";
export { PomaroCore } from "./PomaroCore";
export { getGlobalScope, isNullish, type nullish } from "./scope";
