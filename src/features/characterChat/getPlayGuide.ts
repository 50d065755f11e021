import type { Character } from "@/features/content/records";
import type { CharacterChat } from "./records";

/** The room's own, where the character's page has come to another version. */
export const getPlayGuide = (
  chat: Pick<CharacterChat, "character"> | undefined,
  character: Pick<Character, "playGuide"> | undefined,
) => chat?.character.playGuide ?? character?.playGuide;
