/*
 * Collects the press handlers of the profile menu in one object, so that the components which draw
 * the rows need neither navigation nor analytics. Some handlers log a click before they navigate,
 * the others just navigate.
 */
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { MyProfileAnalytics } from "./MyProfileAnalytics";

/** What the rows of the menu and the charge button do. */
export function useMyPageList() {
  const navigation = useRootNavigation();
  // The object and its functions are new on each render, so they are no stable values for
  // dependency lists or memoised children.
  return {
    // LoggedInMyProfileContent takes this one out for the profile card and spreads the rest into
    // the menu.
    onPressMegaTalk() {
      MyProfileAnalytics.logMyPageCategoryClick("megatalk");
      // `from` tells the target screen where the visit started.
      navigation.navigate("MegaTalkScreen", { from: "my_page" });
    },
    // No click is logged for this row, nor for assignments, liked contents, personalised settings,
    // the block centre and notices.
    onPressStore: () => navigation.navigate("TavioStoreScreen"),
    onPressReferral() {
      MyProfileAnalytics.logReferralClick();
      navigation.navigate("ReferralScreen", {});
    },
    onPressAssignment: () => navigation.navigate("AssignmentScreen"),
    onPressImageGeneration() {
      MyProfileAnalytics.logImageClick();
      navigation.navigate("ImageGenerationScreen");
    },
    onPressLikedCharacters: () => navigation.navigate("LikedContentsScreen", {}),
    onPressSubscribedStorySeries() {
      MyProfileAnalytics.logSubscribedSeriesClick();
      navigation.navigate("MySubscribedStorySeriesScreen");
    },
    onPressChatRoomDefaultSetting() {
      MyProfileAnalytics.logChatDefaultSettingsClick();
      navigation.navigate("ChatDefaultSettingScreen");
    },
    onPressPersonalizedSettings: () => navigation.navigate("PersonalizedSettingsScreen"),
    onPressBlockCenter: () => navigation.navigate("BlockCenterScreen", {}),
    onPressNotice: () => navigation.navigate("AnnouncementListScreen"),
    onPressCustomerService() {
      MyProfileAnalytics.logUserVoiceCenterClick();
      navigation.navigate("CustomerServiceScreen");
    },
  };
}
