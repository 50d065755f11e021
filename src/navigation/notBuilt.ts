import { lazyScreen } from "@/components/common/errors/lazyScreen";

/** A screen that isn't built yet. Its row becomes `lazyScreen(() => import("@/screens/<Name>/<Name>"))`. */
export const notBuilt = lazyScreen(() => import("@/screens/PlaceholderScreen/PlaceholderScreen"));
