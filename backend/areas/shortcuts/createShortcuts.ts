/*
 * Holds shortcuts, the users' lists and the pins in memory, and fills them with seed data. A
 * shortcut is stored once by id, and lists and pins refer to that id. The hub and a story's
 * shortcuts have no lists of their own but are filtered from the map on each call. New shortcuts
 * of a user must go through add, which also puts them on the list, while save just replaces the
 * stored record.
 */
import { randomUUID } from "node:crypto";
import type { ShortcutCommandFields } from "@/features/shortcuts/records";
import { parseShortcutTokens } from "@/lib/shortcutTokens";
import { readers } from "../../seed/community/people";
import { people } from "../../seed/people";
import {
  blockedShortcut,
  creatorShortcuts,
  hubShortcuts,
  ownShortcuts,
  romanticShortcuts,
  type ShortcutSeed,
} from "../../seed/shortcuts";
import { stories } from "../../seed/stories";

/**
 * A shortcut with storyId comes from a story's creator, one with importedFrom is a user's copy of
 * a hub entry, and one with neither is a user's own.
 */
export type StoredShortcut = Required<ShortcutCommandFields> & {
  _id: string;
  authorId: string;
  /** Available in this story's chats. */
  storyId?: string;
  /** Original in the hub. */
  importedFrom?: string;
  importCount: number;
  createdAt: string;
  adminBlockedAt: string | null;
};

const FIRST_USER_ID = "user-jiu";
const DAY_MS = 24 * 60 * 60 * 1000;
const CREATOR_SHORTCUTS = 2;
export const LIST_LENGTH = 50;
/** Number of hub shortcuts in a chat's panel. */
const POPULAR_LENGTH = 40;

export function createShortcuts() {
  const commands = new Map<string, StoredShortcut>();
  /** Ids by user, latest first. */
  const lists = new Map<string, string[]>();
  /** Pinned shortcuts as "place id". A place is a user's list or a chat. */
  const pins = new Set<string>();

  // Stores a shortcut but puts it on no list. The fields are spread last, so they replace defaults
  // such as the random id. The age is in days.
  const seed = ([name, description, prompt]: ShortcutSeed, fields: Partial<StoredShortcut>, age: number) => {
    const stored: StoredShortcut = {
      _id: randomUUID(),
      name,
      description,
      prompt,
      isPublic: false,
      authorId: FIRST_USER_ID,
      importCount: 0,
      createdAt: new Date(Date.now() - age * DAY_MS).toISOString(),
      adminBlockedAt: null,
      ...fields,
    };
    commands.set(stored._id, stored);
    return stored;
  };
  const blocked = seed(
    blockedShortcut,
    { _id: "own-blocked", isPublic: true, adminBlockedAt: new Date(Date.now() - 9 * DAY_MS).toISOString() },
    40,
  );
  // Steps of six days make own-1 new, own-2 six days old and own-3 twelve, in line with the
  // latest-first order.
  lists.set(FIRST_USER_ID, [
    ...ownShortcuts.map((own, index) => seed(own, { _id: `own-${index + 1}` }, index * 6)._id),
    blocked._id,
  ]);
  for (const [index, { id: storyId, author }] of stories.entries()) {
    for (let turn = 0; turn < CREATOR_SHORTCUTS; turn++) {
      // Story 1 takes the entries 1 and 3. The remainder wraps round at the end of the list, so
      // there can be more stories than entries.
      const shortcut = creatorShortcuts[(index + turn * 2) % creatorShortcuts.length] as ShortcutSeed;
      seed(shortcut, { _id: `creator-${storyId}-${turn + 1}`, storyId, authorId: `user-${author}` }, 60);
    }
  }
  for (const [index, shortcut] of hubShortcuts.entries()) {
    // Some belong to the first user, people[0].
    const author =
      index % 3 === 1 ? readers[index % readers.length] : people[(index * 7 + 3) % people.length];
    // Falls quickly with the index: 18,400 for the first, then 8,009 + 2 = 8,011 for the second.
    const importCount = Math.round(18_400 / (index + 1) ** 1.2) + ((index * 7) % 5);
    const fields = { _id: `hub-${index + 1}`, isPublic: true, authorId: `user-${author?.id}`, importCount };
    // Scatters the ages over 0 to 96 days, so the latest order differs from the popular one: index
    // 8 is 88 days old, index 9 only 2.
    seed(shortcut, fields, (index * 11) % 97);
  }

  const listOf = (userId: string) => lists.get(userId) ?? [];
  // Imported copies stay out even if marked public, so an entry can't appear in the hub twice
  // through an import.
  const isInHub = ({ isPublic, importedFrom, adminBlockedAt }: StoredShortcut) =>
    isPublic && !importedFrom && !adminBlockedAt;
  // Builds a new array on each call, so callers may sort the result.
  const getHub = () => [...commands.values()].filter(isInHub).sort((a, b) => b.importCount - a.importCount);

  return {
    find: (id: string) => commands.get(id),
    findInHub: (id: string) => {
      const found = commands.get(id);
      return found && isInHub(found) ? found : undefined;
    },
    getHub,
    getPopular(storyId?: string) {
      // Without a storyId no story matches, and nothing is filtered out.
      const isYoung = stories.some(({ id, hasYoungLead }) => id === storyId && hasYoungLead);
      // Filters before it cuts, so the places of hidden romantic shortcuts go to the next popular
      // ones.
      return getHub()
        .filter(({ name }) => !isYoung || !romanticShortcuts.includes(name))
        .slice(0, POPULAR_LENGTH);
    },
    has: (userId: string, id: string) => listOf(userId).includes(id),
    // Skips ids whose shortcut no longer exists.
    getOwn: (userId: string) => listOf(userId).flatMap((id) => commands.get(id) ?? []),
    ofStory: (storyId: string) => [...commands.values()].filter((command) => command.storyId === storyId),
    add(userId: string, fields: Omit<Partial<StoredShortcut>, "_id"> & Required<ShortcutCommandFields>) {
      const { name, description, prompt } = fields;
      // An authorId in the fields wins over userId. Imports rely on this to keep the original
      // author.
      const stored = seed([name, description, prompt], { authorId: userId, ...fields }, 0);
      lists.set(userId, [stored._id, ...listOf(userId)]);
      return stored;
    },
    save: (command: StoredShortcut) => commands.set(command._id, command),
    // Doesn't check whose shortcut it is; the caller must do that first. Copies that others
    // imported have their own ids and remain.
    remove(userId: string, id: string) {
      lists.set(
        userId,
        listOf(userId).filter((own) => own !== id),
      );
      commands.delete(id);
    },
    /** Whether a message contains shortcuts that its writer can't use in the story's chats. */
    hasUnknown: (message: string, { userId, storyId }: { userId: string; storyId: string }) =>
      parseShortcutTokens(message).some((part) => {
        if (part.type !== "shortcut") return false;
        const found = commands.get(part.id);
        // One of three is enough: the shortcut belongs to this story, is on the writer's list or
        // is in the hub. A deleted shortcut counts as unknown.
        return !found || !(found.storyId === storyId || listOf(userId).includes(part.id) || isInHub(found));
      }),
    isPinned: (pinnedIn: string, id: string) => pins.has(`${pinnedIn} ${id}`),
    togglePin(pinnedIn: string, id: string) {
      const pin = `${pinnedIn} ${id}`;
      // delete returns false if there was no pin, and then the pin is added.
      if (!pins.delete(pin)) pins.add(pin);
    },
  };
}
