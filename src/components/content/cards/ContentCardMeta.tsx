/*
 * Passes a search result to the story card's meta block under the prop name that block expects,
 * character.
 */
import { CharacterCardMeta } from "@/components/story/cards/CharacterCardMeta";
import type { ContentSearchItem } from "@/features/search/records";

type Props = { content: ContentSearchItem; showCreatorInfo: boolean };

export const ContentCardMeta = ({ content, showCreatorInfo }: Props) => (
  <CharacterCardMeta character={content} showCreatorInfo={showCreatorInfo} />
);
