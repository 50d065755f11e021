/*
 * Picks the one view that a result tab shows from its error, loading and empty flags, and has the
 * outcome announced.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useOutcomeAnnouncement } from "@/components/common/hooks/announcements";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import { isSensitiveContentError } from "@/services/http/errors";
import { SearchContentEmpty, type SearchContentEmptyProps } from "./SearchContentEmpty";
import { SensitiveKeywordSearchResult } from "./SensitiveKeywordSearchResult";

type Props = SearchContentEmptyProps & {
  error: unknown;
  /** Without anything loaded a failure takes the page. */
  hasFailed: boolean;
  isLoading: boolean;
  isEmpty: boolean;
  onRetry: () => void;
  children: ReactNode;
};

/** Refused, failed, under way, nothing found, found: each has its own look, and all result lists share them. */
export function SearchResultFrame({
  error,
  hasFailed,
  isLoading,
  isEmpty,
  onRetry,
  children,
  ...empty
}: Props) {
  // Loading is reported only for the tab in front, so that tabs behind it stay silent. A refusal
  // or failure passes no text.
  const isRefused = isSensitiveContentError(error);
  useOutcomeAnnouncement(
    isLoading && empty.isActive,
    isRefused || hasFailed ? undefined : isEmpty ? "검색 결과가 없어요" : "검색 결과가 나왔어요",
  );
  // The order matters. A refusal is an error too, so it is asked for first and gets a page without
  // a retry. Loading comes before emptiness, since a list that has no items yet would otherwise
  // read as nothing found.
  if (isRefused) return <SensitiveKeywordSearchResult />;
  if (hasFailed) return <ListFailure title="검색 결과를 불러오지 못했어요" onRetry={onRetry} />;
  if (isLoading) {
    return (
      <VStack flex={1} alignItems="center" justifyContent="center">
        <PebbitLoadingIndicator />
      </VStack>
    );
  }
  return isEmpty ? <SearchContentEmpty {...empty} /> : children;
}
