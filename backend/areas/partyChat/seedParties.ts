/*
 * Fills a new party store with example parties at startup data's fixed ids. `open` creates a party
 * with its members and waiting-room talk, `playTurns` then runs the story on it, and `troubles`
 * finally bends a played party into a special state. These steps change the same party object in
 * place, so their order matters: later ones overwrite status and times and build on the messages
 * already there.
 */
import { type PartySeed, parties } from "../../seed/parties";
import { type PlayedPartySeed, playedParties } from "../../seed/playedParties";
import type { createCatalogue } from "../content/catalogue";
import type { createProfiles } from "../profiles/profiles";
import { createPartyAnswer, suggestPartyReplies } from "./answerTurn";
import {
  addMessage,
  addNotice,
  addOpening,
  createMember,
  createParties,
  getSender,
  type Party,
} from "./parties";

type World = { catalogue: ReturnType<typeof createCatalogue>; profiles: ReturnType<typeof createProfiles> };

const SIGNED_IN_ID = "jiu";
const HOUR_MS = 60 * 60 * 1000;
const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR_MS).toISOString();

async function playTurns(party: Party, turns: number) {
  party.status = "playing";
  addNotice(party, { type: "partyChatStarted", content: "파티챗이 시작되었어요" });
  addOpening(party);
  for (let turn = 0; turn < turns; turn += 1) {
    // Awaited turn by turn, because the suggestions are asked for with the party as the previous
    // turn left it.
    const replies = await suggestPartyReplies(party);
    for (const [index, member] of party.members.entries())
      addMessage(party, {
        role: "user",
        phase: "playing",
        content: replies[(index + turn) % replies.length] ?? "주위를 둘러본다",
        ...getSender(member),
      });
    // The answer is awaited before `addMessage` is called, so it is written from a party that
    // holds the members' new messages but no unfinished answer.
    addMessage(party, {
      role: "assistant",
      phase: "playing",
      content: await createPartyAnswer(party),
      chatModelId: party.chatModelId,
      model: "storyteller",
    });
  }
}

/**
 * The Record type requires an entry for each kind of trouble, even one that changes nothing, so a
 * new kind doesn't compile until it is handled here.
 */
const troubles: Record<NonNullable<PlayedPartySeed["trouble"]>, (party: Party) => void> = {
  answer(party) {
    // After at least one played turn the last message is the story's answer, which becomes a
    // failed one with no text.
    const answer = party.messages.at(-1);
    if (answer)
      Object.assign(answer, {
        content: "",
        error: { message: "답변을 쓰다가 멈췄어요. 다시 시도해 주세요." },
      });
    for (const member of party.members) member.turnStatus = "sent";
    // Matches the statuses set above: with three members, all three have sent and the count is 3.
    party.turnCount = party.members.length;
  },
  deleted(party) {
    const host = party.members[0];
    if (host) host.status = "deleted";
    party.status = "deleted";
    addNotice(party, { type: "userExited", content: `${host?.profile.nickname}님이 파티챗을 끝냈어요` });
  },
  kicked(party) {
    const member = party.members.find(({ userId }) => userId === `user-${SIGNED_IN_ID}`);
    if (!member) return;
    member.status = "kicked";
    const content = `방장이 ${member.profile.nickname}님을 내보냈어요`;
    // The notice itself becomes the last message this member can read, so they see that they were
    // removed but nothing later.
    member.lastSeenId = addNotice(party, { type: "userKicked", content })._id;
  },
  update(party) {
    Object.assign(party, { version: 1, mustUpdate: true });
  },
  alone() {},
};

/** All members but the signed-in account are companions. */
export async function createSeededParties({ catalogue, profiles }: World) {
  const store = createParties();
  const open = (seed: PartySeed) => {
    const story = catalogue.stories.get(seed.storyId);
    if (!story) throw new Error(`No such story: ${seed.storyId}`);
    const { id: _id, title, places: maxMemberCount, model: chatModelId } = seed;
    const party = store.add({
      _id,
      title,
      maxMemberCount,
      chatModelId,
      story,
      visibility: seed.visibility ?? "public",
    });
    // The first id in the seed becomes the manager, so reordering a seed's members changes its
    // host.
    party.members = seed.members.map((id, index) =>
      createMember({
        _id: `member-${id}-${seed.id}`,
        userId: `user-${id}`,
        role: index === 0 ? "manager" : "member",
        isCompanion: id !== SIGNED_IN_ID,
        profile: {
          nickname: profiles.ofAccount(id)?.nickname ?? id,
          profileImageUrl: `/cdn/people/${id}_w200.webp`,
        },
      }),
    );
    for (const [who, content] of seed.talk) {
      const member = party.members.find(({ userId }) => userId === `user-${who}`);
      // Talk by someone who isn't in the seed's member list is dropped silently.
      if (member) addMessage(party, { role: "user", phase: "waiting", content, ...getSender(member) });
    }
    return party;
  };

  // Copied first, because `reverse` works in place and would reorder the imported seed array.
  for (const seed of [...playedParties].reverse()) {
    const party = open(seed);
    // Keeps it out of the lobby.
    party.visibility = "linkonly";
    await playTurns(party, seed.turns);
    if (seed.trouble) troubles[seed.trouble](party);
    // Set after the turns, so that the seed's time is the one that remains.
    party.messagedAt = hoursAgo(seed.hoursAgo);
  }
  for (const seed of [...parties].reverse()) {
    const party = open(seed);
    if (seed.status === "playing") await playTurns(party, 1);
    // Comes after `playTurns`, which sets the status itself. Other statuses are assigned without
    // any turns being played.
    if (seed.status) party.status = seed.status;
    party.messagedAt = hoursAgo(seed.hoursAgo);
  }
  return store;
}
