/*
 * Sends an analytics event when a loaded profile is shown, and again when the profile object, its
 * ownership or the tab changes. Nothing is sent until the profile is there.
 */
import { useEffect, useEffectEvent } from "react";
import type { UserProfile } from "@/features/userProfile/records";
import { Analytics } from "@/services/analytics/Analytics";

type View = { userProfile?: UserProfile; isMyProfile: boolean; tabName: string; seriesCount: number };

/** Counts each view of a profile, of a tab, and of what a profile has become. */
export function useProfileView({ userProfile, isMyProfile, tabName, seriesCount }: View) {
  // An effect event reads the current seriesCount without making it a dependency, so a new count
  // alone logs nothing. With 12 series, the series tab sends 12 and other tabs send 0.
  const log = useEffectEvent((profile: UserProfile, isOwner: boolean, tab: string) =>
    Analytics.logEvent("view_character_user_profile", {
      character_user_nickname: profile.nickname,
      feature_name: "character",
      is_owner: isOwner,
      series_count: tab === "series" ? seriesCount : 0,
      service_detail: "home",
      tab_name: tab,
    }),
  );
  useEffect(() => {
    if (userProfile) log(userProfile, isMyProfile, tabName);
  }, [userProfile, isMyProfile, tabName]);
}
