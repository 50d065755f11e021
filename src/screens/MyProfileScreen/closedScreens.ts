import type { RootRouteName } from "@/services/navigation/routes";

/** Not open yet: nothing here leads to them. */
export const closedScreens: ReadonlySet<RootRouteName> = new Set<RootRouteName>(["TavioStoreScreen"]);
