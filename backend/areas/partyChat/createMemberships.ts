/*
 * Holds the parties that people belong to, starting from a few fixed entries. The list and the set
 * of closed parties live in the closure, so each call of `createMemberships` starts afresh. `end`
 * is what changes them, and `of` and `isClosed` read the result.
 */
import { type PartySeed, parties } from "../../seed/parties";

const HOUR_MS = 60 * 60 * 1000;

/** A person's place in a party. */
export type Membership = {
  _id: string;
  userId: string;
  party: PartySeed;
  pinnedAt: string | null;
  lastMessage: string;
  messagedAt: string;
};

const FIRST = [
  {
    partyId: "party-letters",
    hoursAgo: 5,
    lastMessage: "그럼 오늘 밤엔 세 번째 봉투까지만 열기로 해요. 먼저 자는 사람이 다음 판 서기!",
  },
  { partyId: "party-socks", hoursAgo: 20, lastMessage: "전하께서 눈을 뜨셨다. 양말은 짝짝이였다." },
  { partyId: "party-rules", hoursAgo: 75, lastMessage: "규칙 2번, 누가 어겼어요? 음료수 차갑게 부탁드려요" },
];

export function createMemberships() {
  const closed = new Set<string>();
  // An entry whose party isn't among the seeds is dropped. Times count back from the call, so
  // `hoursAgo: 5` is five hours before it.
  let memberships = FIRST.flatMap(({ partyId, hoursAgo, lastMessage }): Membership[] => {
    const party = parties.find(({ id }) => id === partyId);
    const messagedAt = new Date(Date.now() - hoursAgo * HOUR_MS).toISOString();
    const _id = `member-jiu-${partyId}`;
    return party ? [{ _id, userId: "user-jiu", party, pinnedAt: null, lastMessage, messagedAt }] : [];
  });
  return {
    /** The latest first. */
    of: (userId: string) =>
      memberships
        .filter((membership) => membership.userId === userId)
        .sort((a, b) => b.messagedAt.localeCompare(a.messagedAt)),
    /** When the host leaves, the party is over for everybody. */
    end({ _id, userId, party }: Membership) {
      const isHost = userId === `user-${party.host}`;
      if (isHost) closed.add(party.id);
      // A host's exit removes the memberships of everybody in the party, another member's exit
      // just that one.
      memberships = memberships.filter((other) => (isHost ? other.party.id !== party.id : other._id !== _id));
    },
    isClosed: (partyId: string) => closed.has(partyId),
  };
}
