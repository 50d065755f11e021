/*
 * Takes the folder list's key from the query itself, with empty parameters.
 */
import { chatFolderInfiniteQuery } from "./chatFolderInfiniteQuery";

export const getChatFolderListQueryKey = () => chatFolderInfiniteQuery.getChatFolders({}).queryKey;
