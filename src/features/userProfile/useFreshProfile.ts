import { useEffect } from "react";
import { reloadMyProfile } from "./reloadMyProfile";
import { useUserProfileStore } from "./useUserProfileStore";

/** The own profile for where it is changed: what is known of it shows at once, and is loaded anew. */
export function useFreshProfile() {
  useEffect(() => void reloadMyProfile(), []);
  return useUserProfileStore(({ userProfile }) => userProfile);
}
