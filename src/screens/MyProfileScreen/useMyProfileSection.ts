/*
 * Gathers what the top of the profile page shows, from the profile store, the balance, the cash
 * and the announcement flag, together with its press handlers. Values that are not known yet are
 * returned as undefined, which the sections below draw as late text.
 */
import { useIsFocused } from "@react-navigation/native";
import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { useCash } from "@/features/content/useCash";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useGetPebbitInfo } from "@/features/wallet/balance";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { MyProfileAnalytics } from "./MyProfileAnalytics";

export function useMyProfileSection() {
  const navigation = useRootNavigation();
  const isFocused = useIsFocused();
  const userProfile = useUserProfileStore((state) => state.userProfile);
  const { quantity, isPending } = useGetPebbitInfo();
  // False until the query has an answer, so the menu shows no new announcement too early.
  const { data: hasNewAnnouncement = false, refetch } = useQuery(etcQueryKeys.getHasNewAnnouncement);
  // The comparison with true also covers a missing profile: cash is not enabled until the user is
  // known to be a creator.
  const { cash } = useCash({ enabled: userProfile?.isCertifiedCreator === true });

  // Notices are read on another screen.
  useEffect(() => {
    // Runs on the first focused render and again on each return to the screen, so that the flag
    // catches up with what was read meanwhile.
    if (isFocused) void refetch();
  }, [isFocused, refetch]);

  return {
    userProfile,
    quantity: isPending ? undefined : quantity,
    cashQuantity: cash,
    hasNewAnnouncement,
    onPressUserProfile() {
      MyProfileAnalytics.logMyPageCategoryClick("profile");
      navigation.navigate("UserProfileScreen", { zorliUid: userProfile?.zorliUid ?? "" });
    },
    onPressMyRevenue() {
      MyProfileAnalytics.logMyPageCategoryClick("coin");
      navigation.navigate("CreatorScreen");
    },
    onPressSetting() {
      MyProfileAnalytics.logSetClick();
      navigation.navigate("SettingScreen");
    },
  };
}
