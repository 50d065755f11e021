import { checkHashString } from "@/lib/text";

/** What a text asks for, wherever it comes from: "#word" looks for works with that tag. */
export function readSearch(text: string) {
  const isTagSearch = checkHashString(text);
  return { searchQuery: isTagSearch ? text.slice(1) : text, isTagSearch };
}
