import type { UserProfile } from "./records";
import { useUserProfileStore } from "./useUserProfileStore";

/** The own profile as soon as it is there, whichever load brings it. */
export const whenProfileIsKnown = () =>
  new Promise<UserProfile>((resolve) => {
    const { userProfile } = useUserProfileStore.getState();
    if (userProfile) return resolve(userProfile);
    const stop = useUserProfileStore.subscribe((state) => {
      if (!state.userProfile) return;
      stop();
      resolve(state.userProfile);
    });
  });
