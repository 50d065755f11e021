/*
 * Holds the search bar and, below it, either keyword suggestions or the result tabs. Results show
 * only while the input is unfocused and a query exists, so focus decides the view as much as the
 * query does. `useSearchInput` owns the text, the query and the focus, and reports each search
 * through `onSearch`, which writes it to the route's params. `SearchScreen` watches those params
 * and remounts `Search` when they change for another reason.
 */
import { CommonActions } from "@react-navigation/native";
import { type RefObject, useEffect, useState } from "react";
import type { BlurEvent, TextInput } from "react-native";
import { InputBar } from "@/components/common/design/InputBar";
import { View } from "@/components/common/design/View";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";
import { INDEX_OF_TAB_KEY, useSearchStore } from "@/features/search/useSearchStore";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { KeywordView } from "./keywords/KeywordView";
import { ResultTabs } from "./results/ResultTabs";
import { useSearchInput } from "./useSearchInput";

type SearchBarProps = {
  ref: RefObject<TextInput | null>;
  text: string;
  onChangeText: (text: string) => void;
  onPressSearch: () => void;
  resetSearch: () => void;
  onFocus: () => void;
  onBlur: (event: BlurEvent) => void;
};

/**
 * The bar gets the window's width less both side paddings and these two: a window of 375 leaves
 * 343 before the paddings are taken off. They must match what the top navigation draws beside the
 * bar.
 */
const BACK_BUTTON_WIDTH = 24;
const GAP = 8;

function SearchBar({ ref, text, onChangeText, onPressSearch, resetSearch, onFocus, onBlur }: SearchBarProps) {
  const { width } = useWindowFrame();

  // Android's back button closes the keyboard but keeps the focus, which would hide the results.
  useEffect(
    () =>
      useKeyboardStore.subscribe((now, before) => {
        // Only the change from visible to hidden counts, so other updates of the store don't take
        // the focus away. The effect returns what `subscribe` returns, which ends the subscription
        // on unmount.
        if (before.keyboardVisible && !now.keyboardVisible) ref.current?.blur();
      }),
    [ref],
  );

  return (
    <View style={{ width: width - 2 * SCREEN_PADDING_HORIZONTAL - BACK_BUTTON_WIDTH - GAP }}>
      <InputBar
        ref={ref}
        value={text}
        placeholder="검색어를 입력해 주세요."
        accessibilityLabel="검색어"
        maxTextLength={20}
        onChangeText={onChangeText}
        onSubmitEditing={onPressSearch}
        onClear={resetSearch}
        onFocus={onFocus}
        onBlur={onBlur}
      />
    </View>
  );
}

type SearchProps = {
  query?: string;
  entryPoint?: string;
  initialTabKey?: string;
  onSearch: (query: string | undefined, searchId: string) => void;
};

/** Links can contain any key. */
const getTabIndex = (key = "all"): number =>
  Object.hasOwn(INDEX_OF_TAB_KEY, key) ? INDEX_OF_TAB_KEY[key as keyof typeof INDEX_OF_TAB_KEY] : 0;

/**
 * The query, entry point and tab key are starting values. New ones take effect through a remount,
 * for which `SearchScreen` changes the key.
 */
function Search({ query, entryPoint, initialTabKey, onSearch }: SearchProps) {
  const input = useSearchInput({ initialQuery: query, initialEntryPoint: entryPoint, onSearch });
  // Computed once per mount, after which the tabs set the index. A missing key counts as "all",
  // and an unknown one gives index 0.
  const [tabIndex, setTabIndex] = useState(() => getTabIndex(initialTabKey));
  // Read without subscribing, so changes of the sort filters don't rerender the whole screen.
  const { resetCurrentSortFilters } = useSearchStore.getState();
  // The arrow returns the reset function instead of calling it, so it runs as the cleanup: sort
  // filters last as long as this search and are cleared on unmount.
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

/**
 * Starts a new search when the params change from outside, for example by a pressed tag. Its own searches
 * update the params with a `searchId`, which keeps them after a reload.
 */
export default function SearchScreen() {
  const navigation = useRootNavigation();
  const { params } = useRootRoute<"SearchScreen">();
  // `params` is the last value seen, `first` is what the current `Search` was mounted with, and
  // `count` is its key.
  const [opening, setOpening] = useState({ params, first: params, count: 0 });
  // Setting state during render makes React render again at once, before the old `Search` is shown
  // with new params. Storing the new `params` in both cases is what ends the loop.
  if (opening.params !== params) {
    // At count 0, a search made here brings params with a `searchId`: only `params` changes, the
    // key stays 0 and `Search` keeps its state. A tag pressed elsewhere brings none, so the count
    // becomes 1 and `Search` mounts anew with the tag's params.
    setOpening(
      params?.searchId ? { ...opening, params } : { params, first: params, count: opening.count + 1 },
    );
  }
  return (
    <Search
      key={opening.count}
      {...opening.first}
      onSearch={(query, searchId) => navigation.dispatch(CommonActions.setParams({ query, searchId }))}
    />
  );
}
