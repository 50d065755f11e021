/*
 * Describes the state that the parts of the image library share, and offers a context and a hook
 * to read it. The state joins the route's ids, the filters, the paged images and the image in the
 * viewer with the callbacks that change them.
 */
import { createContext } from "react";
import type { CollectedImageList } from "@/features/collectedImages/queries";
import type { CollectedImage } from "@/features/collectedImages/records";
import type { ContentCategory } from "@/lib/contentCategory";
import { createContextHook } from "@/lib/createContextHook";

/**
 * The constant and the type below share a name. Because each key equals its value, keyof yields
 * exactly the values in use.
 */
export const ChatImageLibraryFilterType = { STARTING_SET: "STARTING_SET", GENERATED: "GENERATED" } as const;
export type ChatImageLibraryFilterType = keyof typeof ChatImageLibraryFilterType;

export type LibraryFilter = { id: string; name: string; type: ChatImageLibraryFilterType };

export type ChatImageLibrary = {
  type: ContentCategory;
  chatId: string;
  /** A story's id in story chats. */
  characterId: string;
  snapshotId: string;
  filter: { list: LibraryFilter[]; selected: LibraryFilter };
  /** Of the selected list, as far as it has been read. */
  images: CollectedImage[];
  isNotYetLoaded: boolean;
  isFetching: boolean;
  hasNextPage: boolean;
  failure: CollectedImageList["failure"];
  retry: () => void;
  /** The one in the viewer. */
  selectedImage?: CollectedImage;
  selectedImageIndex: number;
  screenName: string;
  onPressFilter: (type: ChatImageLibraryFilterType, id: string) => void;
  onEndReached: () => void;
  updateCurrentFocusImage: (image: CollectedImage) => void;
  onCloseImageDetailSheet: () => void;
};

/**
 * Null is the default outside a provider, which keeps a missing provider distinct from a real
 * library.
 */
export const ChatImageLibraryContext = createContext<ChatImageLibrary | null>(null);
export const useChatImageLibraryContext = createContextHook(
  ChatImageLibraryContext,
  "useChatImageLibraryContext must be used inside a ChatImageLibraryProvider",
);
