/*
 * Keeps what is typed apart from what is being searched. The text follows each keystroke, while
 * the search changes only on submit, on a chosen keyword or tag, or on clear. The first three go
 * through startSearch, which ends input, stores a new search with its own id and reports it
 * through onSearch. An initial query becomes a search at mount without a call to onSearch.
 */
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
  /** Called when a search starts or is cleared. */
  onSearch: (query: string | undefined, searchId: string) => void;
};
/**
 * Spread into the hook's result, so these names are part of what the screen receives.
 */
type CurrentSearch = {
  /** Empty without a search. Tags have no "#". */
  searchQuery: string;
  isTagSearch: boolean;
  searchId?: string;
  entryPoint?: SearchEntryPoint;
};

const ENTRY_POINTS: SearchEntryPoint[] = ["url", "search_bar", "recent", "popular", "hashtag"];
const NO_SEARCH: CurrentSearch = { searchQuery: "", isTagSearch: false };

/**
 * Each call makes a new id, so searching the same text twice counts as two searches.
 */
const createSearch = (text: string, entryPoint: SearchEntryPoint) => ({
  ...parseSearchText(text),
  searchId: uuid(),
  entryPoint,
});

/** State of the search field and the current search. Typing doesn't start a search. */
export function useSearchInput({ initialQuery = "", initialEntryPoint, onSearch }: Options) {
  const inputRef = useRef<TextInput>(null);
  const focusTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [inputText, setInputText] = useState(initialQuery);
  // Without an initial query the field counts as focused from the first render, ahead of the
  // delayed focus below.
  const [isInputFocused, setIsInputFocused] = useState(!initialQuery);
  const [search, setSearch] = useState<CurrentSearch>(() => {
    // Links can contain any value.
    const entryPoint = ENTRY_POINTS.find((known) => known === initialEntryPoint) ?? "url";
    return initialQuery ? createSearch(initialQuery, entryPoint) : NO_SEARCH;
  });

  // With an initial query the results come first, so the field isn't focused. The cleanup stops
  // the timer if the screen unmounts before the delay is over.
  useEffect(() => {
    if (initialQuery) return;
    focusTimer.current = setTimeout(() => inputRef.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(focusTimer.current);
  }, [initialQuery]);

  function startSearch(text: string, entryPoint: SearchEntryPoint) {
    // A focus still waiting would otherwise put the cursor back into the field after the search
    // has started.
    clearTimeout(focusTimer.current);
    inputRef.current?.blur();
    // Set directly, because handleBlur leaves the state as it is while a layer is open.
    setIsInputFocused(false);
    setInputText(text);
    const next = createSearch(text, entryPoint);
    setSearch(next);
    // The caller gets the text as entered, not the parsed query, so a tag keeps its "#". If
    // parsing leaves nothing, it gets undefined, as after a clear.
    onSearch(next.searchQuery ? text : undefined, next.searchId);
  }

  return {
    inputRef,
    inputText,
    setInputText,
    isInputFocused,
    setIsInputFocused,
    /**
     * Keeps the keyword view while a sheet is open, or while Tab moves the focus from the field to the
     * keywords.
     */
    handleBlur(event: BlurEvent) {
      // The cast is needed because the event type doesn't declare relatedTarget. Where it is
      // missing, only the open layer decides.
      const { relatedTarget } = event as { relatedTarget?: unknown };
      if (!getTopLayer() && !relatedTarget) setIsInputFocused(false);
    },
    ...search,
    handleSubmitSearch() {
      SearchScreenAnalytics.logSubmitSearch(inputText);
      startSearch(inputText, "search_bar");
    },
    handleKeywordSelect(keyword: string, entryPoint: "recent" | "popular") {
      SearchScreenAnalytics.logSelectKeyword(keyword);
      startSearch(keyword, entryPoint);
    },
    // Adds the "#" that marks a tag, so "cat" is searched as "#cat" and the field shows the same.
    // Callers pass the tag without it.
    handleTagSelect: (tag: string) => startSearch(`#${tag}`, "hashtag"),
    // Leaves no search id in the state, though onSearch still gets a new one. Focus returns to the
    // field so that the next query can be typed at once.
    handleClearSearch() {
      setInputText("");
      setSearch(NO_SEARCH);
      onSearch(undefined, uuid());
      inputRef.current?.focus();
    },
  };
}
