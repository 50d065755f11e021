/*
 * Stores the taste tags that each user has selected and lists all tags by group with the selected
 * ones marked. choose() saves what it gets unchecked, so codes from a request must go through
 * read() first.
 */
import type { StoryTasteTagGroup } from "@/features/storyTaste/records";
import { tasteTags } from "../../seed/home/tasteTags";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";

const MAX_TAGS = 30;

/** Selected tags of all users. A tag's name is its code. */
export function createTastes() {
  const tastes = new Map([
    ["user-jiu", ["계약결혼", "편지", "힐링", "고딕", "탐정", "성장", "첫사랑", "가족"]],
  ]);
  // Tags of all groups together. read() drops other codes before it cuts the list at MAX_TAGS.
  const known = new Set(Object.values(tasteTags).flat());
  return {
    of: (userId: string) => tastes.get(userId) ?? [],
    choose: (userId: string, codes: string[]) => void tastes.set(userId, codes),
    /** Returns the valid codes. */
    read: (codes: unknown) =>
      [...new Set([codes ?? []].flat().map(String))].filter((code) => known.has(code)).slice(0, MAX_TAGS),
  };
}

/**
 * A guest gets an empty list, just like a user who has chosen nothing.
 */
export const getTaste = (world: World, user: Account | undefined): string[] =>
  user ? world.part(createTastes).of(user.id) : [];

export const presentTasteTags = (chosen: string[]): StoryTasteTagGroup[] =>
  Object.entries(tasteTags).map(([parentName, names]) => ({
    parentName,
    items: names.map((name) => ({ code: name, name, isSelected: chosen.includes(name) })),
  }));
