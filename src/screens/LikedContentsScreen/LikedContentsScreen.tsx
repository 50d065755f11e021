import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Tabs } from "@/components/common/tabs/Tabs";
import { toSafetyFilter } from "@/features/home/curations";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { LikedCharacters } from "./components/LikedCharacters";
import { LikedStories } from "./components/LikedStories";
import { getLikedTitle } from "./getLikedTitle";

const characters = { key: "character", title: "캐릭터", renderComponent: () => <LikedCharacters /> };

/** The works that the reader likes. */
export default function LikedContentsScreen() {
  const { filter, initialTabKey } = useRootRoute<"LikedContentsScreen">().params ?? {};
  const stories = {
    key: "story",
    title: "스토리",
    renderComponent: () => <LikedStories filter={filter} />,
  };
  const tabs = toSafetyFilter(filter).isAdultOnly ? [stories] : [stories, characters];
  return (
    <ScreenLayout>
      <TopNavigation back title={getLikedTitle(filter)} />
      <Tabs
        lazy
        animationEnabled={false}
        showTabSeparator
        tabSize="sm"
        tabLeading="none"
        tabWeight="semibold"
        tabs={tabs}
        initialIndex={Math.max(
          0,
          tabs.findIndex(({ key }) => key === initialTabKey),
        )}
      />
    </ScreenLayout>
  );
}
