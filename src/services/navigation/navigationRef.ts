import { createNavigationContainerRef } from "@react-navigation/native";
import type { AppParamList } from "./routes";

/** The root navigation container, for code outside screens. */
export const navigationRef = createNavigationContainerRef<AppParamList>();
