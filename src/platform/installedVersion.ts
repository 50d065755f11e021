import * as Application from "expo-application";
import { ENV } from "./env";

/** What is installed, with its build number: "3.1.0 (412)". A browser has no build of its own. */
export const getInstalledVersion = () =>
  `${Application.nativeApplicationVersion ?? ENV.APP_VERSION} (${Application.nativeBuildVersion ?? 0})`;
