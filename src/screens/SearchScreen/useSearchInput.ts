import { useEffect, useRef, useState } from "react";
import type { BlurEvent, TextInput } from "react-native";
import { getTopLayer } from "@/components/common/layers/layersStore";
import { parseSearchText } from "@/features/search/queries";
import type { SearchEntryPoint } from "@/features/search/records";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { FOCUS_DELAY_MS } from "@/features/search/useSearchStore";
import { uuid } from "@/lib/uuid";

type Options = {
  initialQuery?: string;
  initialEntryPoint?: string;
  /** Another search has taken the place of the last one, or none. */
  onSearch: (query: string | undefined, searchId: string) => void;
};
type CurrentSearch = {
  /** Empty: nothing is searched for. A tag comes without its "#". */
  searchQuery: string;
  isTagSearch: boolean;
  searchId?: string;
  entryPoint?: SearchEntryPoint;
};

const ENTRY_POINTS: SearchEntryPoint[] = ["url", "search_bar", "recent", "popular", "hashtag"];
const NO_SEARCH: CurrentSearch = { searchQuery: "", isTagSearch: false };

const createSearch = (text: string, entryPoint: SearchEntryPoint) => ({
  ...parseSearchText(text),
  searchId: uuid(),
  entryPoint,
});

/** The search field and the search that was started last. Typing starts none. */
export function useSearchInput({ initialQuery = "", initialEntryPoint, onSearch }: Options) {
  const inputRef = useRef<TextInput>(null);
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [inputText, setInputText] = useState(initialQuery);
  const [isInputFocused, setIsInputFocused] = useState(!initialQuery);
  const [search, setSearch] = useState<CurrentSearch>(() => {
    // It may come from a link, which can say anything.
    const entryPoint = ENTRY_POINTS.find((known) => known === initialEntryPoint) ?? "url";
    return initialQuery ? createSearch(initialQuery, entryPoint) : NO_SEARCH;
  });

  useEffect(() => {
    if (initialQuery) return;
    opening.current = setTimeout(() => inputRef.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(opening.current);
  }, [initialQuery]);

  function start(text: string, entryPoint: SearchEntryPoint) {
    clearTimeout(opening.current);
    inputRef.current?.blur();
    setIsInputFocused(false);
    setInputText(text);
    const next = createSearch(text, entryPoint);
    setSearch(next);
    onSearch(next.searchQuery ? text : undefined, next.searchId);
  }

  return {
    inputRef,
    inputText,
    setInputText,
    isInputFocused,
    setIsInputFocused,
    /** Behind a sheet all stays as it is, and so does it while Tab leads from the field to the words under it. */
    handleBlur(event: BlurEvent) {
      const { relatedTarget } = event as { relatedTarget?: unknown };
      if (!getTopLayer() && !relatedTarget) setIsInputFocused(false);
    },
    ...search,
    handleSubmitSearch() {
      SearchScreenAnalytics.logSubmitSearch(inputText);
      start(inputText, "search_bar");
    },
    handleKeywordSelect(keyword: string, entryPoint: "recent" | "popular") {
      SearchScreenAnalytics.logSelectKeyword(keyword);
      start(keyword, entryPoint);
    },
    handleTagSelect: (tag: string) => start(`#${tag}`, "hashtag"),
    handleClearSearch() {
      setInputText("");
      setSearch(NO_SEARCH);
      onSearch(undefined, uuid());
      inputRef.current?.focus();
    },
  };
}
