export type CharacterRoom = { _id: string; userId: string; characterId: string };

const FIRST: Record<string, string[]> = {
  "user-jiu": ["dubu", "cassian", "haeon", "dokgorin", "rowen", "noa", "belial"],
};

/** Who talks to which characters, latest first. */
export function createCharacterChats() {
  let rooms: CharacterRoom[] = Object.entries(FIRST).flatMap(([userId, characterIds]) =>
    characterIds.map((characterId) => ({
      _id: `character-chat-${userId}-${characterId}`,
      userId,
      characterId,
    })),
  );
  return {
    of: (userId: string) => rooms.filter((room) => room.userId === userId),
    find: (userId: string, characterId: string) =>
      rooms.find((room) => room.userId === userId && room.characterId === characterId),
    removeOf(userId: string, characterId: string) {
      rooms = rooms.filter((room) => room.userId !== userId || room.characterId !== characterId);
    },
  };
}
