/*
 * Supplies the core with its mobile parts. The fields are initialized from top to bottom after the
 * constructor of PomaroCore has returned, so that constructor cannot use them yet.
 */
import { Platform } from "react-native";
import { PomaroCore } from "@/services/analytics/pomaro/core/PomaroCore";
import { FetchClient } from "@/services/analytics/pomaro/delivery/FetchClient";
import { MobileAppSatePublisher } from "./MobileAppSatePublisher";
import { MobileContextProvider } from "./MobileContextProvider";
import { MobilePerformanceStorage } from "./MobilePerformanceStorage";
import { MobilePlatform } from "./MobilePlatform";

export class MobileCore extends PomaroCore {
  readonly platform = new MobilePlatform(Platform.OS);
  readonly httpClient = new FetchClient();
  readonly storage = new MobilePerformanceStorage();
  /**
   * Must stay below platform, which would still be undefined here otherwise.
   */
  readonly contextProvider = new MobileContextProvider(this.platform);
  readonly appStatePublisher = new MobileAppSatePublisher();

  protected async prepare() {}
}
