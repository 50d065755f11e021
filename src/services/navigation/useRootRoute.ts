import { useRoute } from "@react-navigation/native";
import type { RootRoute, RootRouteName } from "./routes";

/** The calling screen's own route: `useRootRoute<"FeedDetailScreen">().params.feedId`. */
export const useRootRoute = <Name extends RootRouteName>() => useRoute<RootRoute<Name>>();
