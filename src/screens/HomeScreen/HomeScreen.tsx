import type { RouteProp } from "@react-navigation/native";
import { useRoute } from "@react-navigation/native";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { lateComponent, lazyScreen } from "@/components/common/errors/lazyScreen";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { ChatTab } from "@/components/home/ChatTab";
import { useHomeEventModal } from "@/components/home/notices/useHomeEventModal";
import { SearchHeader } from "@/components/home/SearchHeader";
import { StoryHome } from "@/components/home/StoryHome";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { useDeferredDeeplink } from "@/features/signIn/useDeferredDeeplink";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import type { BottomTabParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { HeaderButtons } from "./components/HeaderButtons";

/** Each start begins with the stories: the characters' code comes when they are first chosen. */
const CharacterHome = lazyScreen(() => import("@/components/characterHome/CharacterHome"));

const HomeMissionSnackBar = lateComponent(() => import("@/components/welcomeMission/HomeMissionSnackBar"));
const HomeAlarmNudge = lateComponent(() => import("@/components/notifications/HomeAlarmNudge"));

/** Where the app opens: stories and characters to discover. */
export default function HomeScreen() {
  const { params } = useRoute<RouteProp<BottomTabParamList, "HomeScreen">>();
  const navigation = useRootNavigation();
  const { selectedHomeTab, saveHomeTab } = useHomeFilterStore();
  const hasProfile = useUserProfileStore(({ userProfile }) => userProfile !== null);
  const isNewbie = useUserProfileStore(({ userProfile }) => userProfile?.isNewbie === true);
  useDeferredDeeplink();
  useHomeEventModal();
  return (
    <ScreenLayout bottomInset={false}>
      <NavigationHeader
        variant="title"
        leftSlot={<ChatTab chatTab={selectedHomeTab} onPress={saveHomeTab} />}
        rightSlot={<HeaderButtons genreName={params?.name} />}
      />
      <SearchHeader onPressHeader={() => navigation.navigate("SearchScreen", { initialTabKey: "all" })} />
      <NetworkErrorBoundary key={selectedHomeTab}>
        {selectedHomeTab === CONTENT_CATEGORY.STORY ? (
          <StoryHome genreName={params?.name} />
        ) : (
          <CharacterHome genreName={params?.name} />
        )}
      </NetworkErrorBoundary>
      {isNewbie ? <HomeMissionSnackBar /> : null}
      {hasProfile ? <HomeAlarmNudge /> : null}
    </ScreenLayout>
  );
}
