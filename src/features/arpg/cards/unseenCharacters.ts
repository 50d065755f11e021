import type { ARPGCharacterCard, ARPGCharacterData } from "@/features/arpg/records/game";
import { jsonParseSafely } from "@/lib/value";
import { userStorage } from "@/services/storage/userStorage";

const KEY = "unseen-characters";

type Draft = { characterData: ARPGCharacterData; creationKey: string; funnelId?: string };

const read = () => jsonParseSafely<Draft[]>(userStorage.getString(KEY), []);
const write = (drafts: Draft[]) => userStorage.set(KEY, JSON.stringify(drafts));
const without = (key: string) => read().filter(({ creationKey }) => creationKey !== key);

/** Characters that were ordered, and whose player hasn't seen the first sheet with its free deal yet. */
export const unseenCharacters = {
  add: ({ characterData, creationKey, funnelId }: Draft) =>
    write([...without(creationKey), { characterData, creationKey, funnelId }]),
  remove: ({ creationKey }: Pick<Draft, "creationKey">) => write(without(creationKey)),
  /** A name is given once in a game. Who has played is past the first sheet. */
  find: (game: string, { name, turnCount }: ARPGCharacterCard) =>
    turnCount
      ? undefined
      : read().find(
          ({ characterData: { gameId, ...data } }) => gameId === game && data.name.trim() === name.trim(),
        ),
};
