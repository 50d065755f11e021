/*
 * Search screen that shows either a keyword view or the result tabs under one search bar.
 * useSearchInput supplies the text, the searched query and the focus state; the keyword view shows
 * while the input has focus or there is no query, so focusing the bar hides the results. The
 * selected tab is kept here, and the sort choices live in the search store.
 */
import { useEffect, useState } from "react";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { INDEX_OF_TAB_KEY, useSearchStore } from "@/features/search/useSearchStore";
import { useSearchInput } from "../useSearchInput";
import { KeywordView } from "./keywords/KeywordView";
import { ResultTabs } from "./results/ResultTabs";
import { SearchBar } from "./SearchBar";

type Props = {
  query?: string;
  entryPoint?: string;
  initialTabKey?: string;
  onSearch: (query: string | undefined, searchId: string) => void;
};

/** A link may name any key. */
const getTabIndex = (key = "all"): number =>
  Object.hasOwn(INDEX_OF_TAB_KEY, key) ? INDEX_OF_TAB_KEY[key as keyof typeof INDEX_OF_TAB_KEY] : 0;

export function Search({ query, entryPoint, initialTabKey, onSearch }: Props) {
  const input = useSearchInput({ initialQuery: query, initialEntryPoint: entryPoint, onSearch });
  // Kept here because ResultTabs unmounts while the keyword view is shown and would lose state of
  // its own. initialTabKey counts on the first render only: no key means "all", and an unknown one
  // gives index 0.
  const [tabIndex, setTabIndex] = useState(() => getTabIndex(initialTabKey));
  const { resetCurrentSortFilters } = useSearchStore.getState();
  // The effect returns the reset function as its cleanup, so the sort choices are reset when the
  // screen unmounts, not when it mounts.
  useEffect(() => resetCurrentSortFilters, [resetCurrentSortFilters]);
  const { inputText, searchQuery, handleKeywordSelect } = input;

  return (
    <KeyboardScreenLayout bottomInset={false}>
      <TopNavigation
        back
        RightElement={
          <SearchBar
            ref={input.inputRef}
            text={inputText}
            onChangeText={input.setInputText}
            onPressSearch={input.handleSubmitSearch}
            resetSearch={input.handleClearSearch}
            onFocus={() => input.setIsInputFocused(true)}
            onBlur={input.handleBlur}
          />
        }
      />
      {input.isInputFocused || !searchQuery ? (
        <KeywordView onPressKeyword={handleKeywordSelect} onBlur={input.handleBlur} />
      ) : (
        <ResultTabs
          query={searchQuery}
          isSearchingTag={input.isTagSearch}
          searchId={input.searchId}
          entryPoint={input.entryPoint}
          inputText={inputText}
          index={tabIndex}
          onIndexChange={setTabIndex}
          onPressPopularKeyword={(keyword) => handleKeywordSelect(keyword, "popular")}
          onPressTag={input.handleTagSelect}
        />
      )}
    </KeyboardScreenLayout>
  );
}
