import { type ReactNode, useState } from "react";
import type { CollectedImage } from "@/features/collectedImages/records";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import {
  ChatImageLibraryContext,
  ChatImageLibraryFilterType,
  type LibraryFilter,
} from "./ChatImageLibraryContext";
import { useLibraryImages } from "./useLibraryImages";

const GENERATED: LibraryFilter = {
  id: "generated",
  name: "생성된 이미지",
  type: ChatImageLibraryFilterType.GENERATED,
};

export function ChatImageLibraryProvider({ children }: { children: ReactNode }) {
  const { name: screenName, params } = useRootRoute<"ChatImageLibraryScreen">();
  const { type, characterId, chatId, snapshotId, startingSets } = params;
  const list: LibraryFilter[] = [
    ...startingSets.map(({ id, name }) => ({ id, name, type: ChatImageLibraryFilterType.STARTING_SET })),
    GENERATED,
  ];
  const [chosen, setChosen] = useState<Pick<LibraryFilter, "type" | "id">>();
  const selected =
    list.find((filter) => filter.type === chosen?.type && filter.id === chosen.id) ?? list[0] ?? GENERATED;
  const { items, isLoading, isFetching, hasNextPage, fetchNextPage, failure, retry } = useLibraryImages({
    type,
    workId: characterId,
    selected,
  });
  const [focusedId, setFocusedId] = useState<CollectedImage["id"]>();
  const selectedImageIndex = items.findIndex(({ id }) => id === focusedId);

  return (
    <ChatImageLibraryContext
      value={{
        type,
        chatId,
        characterId,
        snapshotId,
        screenName,
        filter: { list, selected },
        images: items,
        isNotYetLoaded: isLoading,
        isFetching,
        hasNextPage,
        failure,
        retry,
        selectedImage: items[selectedImageIndex],
        selectedImageIndex,
        onPressFilter: (filterType, id) => setChosen({ type: filterType, id }),
        onEndReached: fetchNextPage,
        updateCurrentFocusImage: ({ id }) => setFocusedId(id),
        onCloseImageDetailSheet: () => setFocusedId(undefined),
      }}
    >
      {children}
    </ChatImageLibraryContext>
  );
}
