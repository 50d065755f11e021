/*
 * Supplies the image library's shared state to the components below it. The route params give the
 * filters, the selected filter decides which of four queries runs, and that query's items become
 * the images. Filter and viewer are stored only as ids and looked up again on each render, so they
 * follow the current lists. Consumers change them through the callbacks in the context value.
 */
import { createContext, type ReactNode, useState } from "react";
import {
  type CollectedImageList,
  useGetCharacterCollectedGeneratedImages,
  useGetCharacterCollectedImagesWithStartingSet,
  useGetStoryCollectedGeneratedImages,
  useGetStoryCollectedImagesWithStartingSet,
} from "@/features/collectedImages/queries";
import type { CollectedImage } from "@/features/collectedImages/records";
import type { ContentCategory } from "@/lib/contentCategory";
import { createContextHook } from "@/lib/createContextHook";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * Serves both as runtime values and, through the type of the same name, as a union of the two
 * strings.
 */
export const ChatImageLibraryFilterType = { STARTING_SET: "STARTING_SET", GENERATED: "GENERATED" } as const;
export type ChatImageLibraryFilterType = keyof typeof ChatImageLibraryFilterType;

type LibraryFilter = { id: string; name: string; type: ChatImageLibraryFilterType };

export type ChatImageLibrary = {
  type: ContentCategory;
  chatId: string;
  /** A story's id in story chats. */
  characterId: string;
  snapshotId: string;
  filter: { list: LibraryFilter[]; selected: LibraryFilter };
  /** The loaded images of the selected filter. */
  images: CollectedImage[];
  isNotYetLoaded: boolean;
  isFetching: boolean;
  hasNextPage: boolean;
  failure: CollectedImageList["failure"];
  retry: () => void;
  /** The image in the viewer. */
  selectedImage?: CollectedImage;
  /**
   * Position in images, or -1 while no image is open.
   */
  selectedImageIndex: number;
  screenName: string;
  onPressFilter: (type: ChatImageLibraryFilterType, id: string) => void;
  onEndReached: () => void;
  updateCurrentFocusImage: (image: CollectedImage) => void;
  onCloseImageDetailSheet: () => void;
};

export const ChatImageLibraryContext = createContext<ChatImageLibrary | null>(null);
export const useChatImageLibraryContext = createContextHook(
  ChatImageLibraryContext,
  "useChatImageLibraryContext must be used inside a ChatImageLibraryProvider",
);

/**
 * workId is a story's or a character's id, depending on type.
 */
type Options = { type: ContentCategory; workId: string; selected: LibraryFilter };

/** The images of the selected filter. The other queries are disabled. */
function useLibraryImages({ type, workId, selected }: Options): CollectedImageList {
  // For the generated filter this is the fixed id "generated", which reaches only the two
  // starting-set queries, both disabled in that case.
  const startingSetId = selected.id;
  const isStory = type === "story";
  const isGenerated = selected.type === "GENERATED";
  // React needs the same hooks in the same order on every render, so all four are called and
  // enabled picks one. A story with a starting set selected, for example, enables only
  // storySetImages.
  const storyImages = useGetStoryCollectedGeneratedImages({
    storyId: workId,
    enabled: isStory && isGenerated,
  });
  const characterImages = useGetCharacterCollectedGeneratedImages({
    characterId: workId,
    enabled: !isStory && isGenerated,
  });
  const storySetImages = useGetStoryCollectedImagesWithStartingSet({
    startingSetId,
    enabled: isStory && !isGenerated,
  });
  const characterSetImages = useGetCharacterCollectedImagesWithStartingSet({
    startingSetId,
    enabled: !isStory && !isGenerated,
  });
  // These branches must mirror the enabled conditions above; otherwise the list of a disabled
  // query would be returned.
  if (isGenerated) return isStory ? storyImages : characterImages;
  return isStory ? storySetImages : characterSetImages;
}

/**
 * Kept outside the component because it does not depend on the route, and it also serves as the
 * last fallback for the selection.
 */
const GENERATED: LibraryFilter = {
  id: "generated",
  name: "생성된 이미지",
  type: ChatImageLibraryFilterType.GENERATED,
};

export function ChatImageLibraryProvider({ children }: { children: ReactNode }) {
  const { name: screenName, params } = useRootRoute<"ChatImageLibraryScreen">();
  const { type, characterId, chatId, snapshotId, startingSets } = params;
  // Starting sets come first in route order and the generated images last, so the list has at
  // least one entry.
  const list: LibraryFilter[] = [
    ...startingSets.map(({ id, name }) => ({ id, name, type: ChatImageLibraryFilterType.STARTING_SET })),
    GENERATED,
  ];
  // Undefined until a chip is pressed. The name is left out, as it comes from the list.
  const [selection, setSelection] = useState<Pick<LibraryFilter, "type" | "id">>();
  // Matches type and id together. Without a match the first entry is used: the first starting set,
  // or the generated images if the work has no sets.
  const selected =
    list.find((filter) => filter.type === selection?.type && filter.id === selection.id) ??
    list[0] ??
    GENERATED;
  const { items, isLoading, isFetching, hasNextPage, fetchNextPage, failure, retry } = useLibraryImages({
    type,
    workId: characterId,
    selected,
  });
  // Holds the id rather than the index, so the viewer stays on the same image when the items
  // before it change.
  const [focusedId, setFocusedId] = useState<CollectedImage["id"]>();
  // Gives -1 when nothing is focused or the image has left the list. Reading items at -1 yields
  // undefined, which the viewer takes as closed. With ids a, b, c and b focused, the index is 1.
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
        onPressFilter: (filterType, id) => setSelection({ type: filterType, id }),
        onEndReached: fetchNextPage,
        // Opens the viewer when it is closed and moves it to another image when it is open, since
        // both come down to the focused id.
        updateCurrentFocusImage: ({ id }) => setFocusedId(id),
        onCloseImageDetailSheet: () => setFocusedId(undefined),
      }}
    >
      {children}
    </ChatImageLibraryContext>
  );
}
