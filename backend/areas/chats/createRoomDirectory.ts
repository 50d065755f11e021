import type { SituationImage, SituationImageTarget } from "@/features/chat/records";

/** What the services around a conversation need to know of its room, whatever its kind. */
export type DirectoryRoom = {
  _id: string;
  /** Who may read and use it. */
  members: string[];
  /** What is told or played there. */
  work: { folder: "stories" | "characters"; _id: string; isAdult: boolean };
  messages: { _id?: string; role: string; situationImages?: SituationImage[] }[];
};

type Kind = SituationImageTarget["type"];

/** Finds the rooms of all kinds of chats; each kind registers how its own are found. */
export function createRoomDirectory() {
  const finders = new Map<Kind, (roomId: string) => DirectoryRoom | undefined>();
  return {
    add: (kind: Kind, find: (roomId: string) => DirectoryRoom | undefined) => void finders.set(kind, find),
    /** A room that this person is in; any other is as good as none. */
    find(kind: Kind, userId: string, roomId: string) {
      const room = finders.get(kind)?.(roomId);
      return room?.members.includes(userId) ? room : undefined;
    },
  };
}
