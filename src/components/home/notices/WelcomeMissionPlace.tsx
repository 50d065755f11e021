import { StyleSheet, View } from "react-native";
import { lateComponent } from "@/components/common/errors/lazyScreen";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { rootQueryClient } from "@/services/query/rootQueryClient";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

const WelcomeMissionBanner = lateComponent(() => import("@/components/welcomeMission/WelcomeMissionBanner"));

// Taken before the banner comes, or the feed would move under the reader's finger.
const styles = StyleSheet.create({ place: { alignSelf: "stretch", height: 80, marginTop: 8 } });

/** Where guests and newcomers find the welcome mission. All others have no such place. */
export function WelcomeMissionPlace() {
  const isGuest = useCurrentUserStore(({ currentUser }) => currentUser === null);
  const userProfile = useUserProfileStore((state) => state.userProfile);
  // At a start the feed comes before the profile: who had a mission the last time has one now.
  const isNewbie = userProfile
    ? userProfile.isNewbie
    : rootQueryClient.getQueryData(etcQueryKeys.getWelcomeMissionStatus.queryKey) !== undefined;
  return isGuest || isNewbie ? (
    <View style={styles.place}>
      <WelcomeMissionBanner />
    </View>
  ) : null;
}
