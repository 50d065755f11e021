import { Tabs } from "@/components/common/tabs/Tabs";
import type { SearchEntryPoint } from "@/features/search/records";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { INDEX_OF_TAB_KEY } from "@/features/search/useSearchStore";
import { All } from "../all/All";
import { HashTag, Profile } from "./RowResults";
import { Series } from "./Series";
import { CharacterContent, StoryContent } from "./WorkResults";

type Props = {
  query: string;
  isSearchingTag: boolean;
  searchId?: string;
  entryPoint?: SearchEntryPoint;
  inputText: string;
  index: number;
  onIndexChange: (index: number) => void;
  onPressPopularKeyword: (keyword: string) => void;
  onPressTag: (tag: string) => void;
};

const TAB_WIDTH = 72;

export function ResultTabs({
  query,
  isSearchingTag,
  searchId,
  entryPoint,
  inputText,
  index,
  onIndexChange,
  onPressPopularKeyword,
  onPressTag,
}: Props) {
  const getProps = (tab: keyof typeof INDEX_OF_TAB_KEY) => ({
    query,
    searchId,
    entryPoint,
    isActive: index === INDEX_OF_TAB_KEY[tab],
    handlePressPopularSearchKeyword: onPressPopularKeyword,
  });
  // `Tabs` re-renders a page only if its object changes, so create new ones each time.
  const tabs = [
    {
      key: "all",
      title: "전체",
      renderComponent: ({ jumpTo }: { jumpTo: (key: string) => void }) => (
        <All
          {...getProps("all")}
          isSearchingTag={isSearchingTag}
          handlePressTag={onPressTag}
          jumpTo={jumpTo}
        />
      ),
    },
    {
      key: "story",
      title: "스토리",
      renderComponent: () => <StoryContent {...getProps("story")} isSearchingTag={isSearchingTag} />,
    },
    { key: "series", title: "시리즈", renderComponent: () => <Series {...getProps("series")} /> },
    {
      key: "character",
      title: "캐릭터",
      renderComponent: () => <CharacterContent {...getProps("character")} isSearchingTag={isSearchingTag} />,
    },
    { key: "user", title: "계정", renderComponent: () => <Profile {...getProps("profiles")} /> },
    {
      key: "tag",
      title: "해시태그",
      renderComponent: ({ jumpTo }: { jumpTo: (key: string) => void }) => (
        <HashTag {...getProps("tags")} handlePressItem={onPressTag} jumpTo={jumpTo} />
      ),
    },
  ];

  return (
    <Tabs
      tabs={tabs}
      customIndex={index}
      onIndexChange={(next) => {
        onIndexChange(next);
        SearchScreenAnalytics.logClickTab({ keyword: inputText, tab: tabs[next]?.title ?? "" });
      }}
      lazy
      scrollEnabled
      tabWidth={TAB_WIDTH}
      showTabSeparator
      animationEnabled={false}
    />
  );
}
