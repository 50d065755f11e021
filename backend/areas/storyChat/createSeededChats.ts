/*
 * Fills a new chat store with one room per entry in `seeds`, all belonging to the same reader.
 * createSeededChats looks the story up in the catalogue, opens the room with the entry's fields
 * and hands it to playTurns. That function appends a user message and an answer for each turn
 * straight to `room.messages`, so a later turn builds on what the earlier ones left there.
 */
import { randomUUID } from "node:crypto";
import { stories } from "../../seed/stories";
import type { createCatalogue } from "../content/catalogue";
import { type ChatRoom, createChats, createMessage, hasStats } from "./createChats";
import { changeStats, getStatValues } from "./stats";
import { suggestMessages, tellStory } from "./tellStory";

type Catalogue = ReturnType<typeof createCatalogue>;

const READER = "user-jiu";
const HOUR_MS = 60 * 60 * 1000;

const LINES = [
  '"조용히 따라갈게요. 촛불은 제가 들까요?"',
  "고개를 끄덕이고 한 걸음 다가간다",
  '"솔직히 말하면, 조금 무서워."',
  "주머니에서 오래된 열쇠를 꺼내 보인다",
  '"그럼 이번엔 내가 먼저 물어볼게. 왜 나야?"',
  "창가로 가서 밖을 내다본다",
  '"약속해. 끝까지 같이 가겠다고."',
];

/**
 * Fields besides these three are spread into the room when it is opened, so an entry may set other
 * ChatRoom fields, such as `userNote`.
 */
type Seed = { storyId: string; turns: number; hoursAgo: number } & Partial<ChatRoom>;

const seeds: Seed[] = [
  { storyId: "winter-duke", turns: 12, hoursAgo: 1, chatModelId: "river" },
  { storyId: "gate-janitor", turns: 5, hoursAgo: 7 },
  { storyId: "class-3-7", turns: 3, hoursAgo: 26, userNote: "나는 전학생, 이름은 지우. 비밀을 잘 지킨다." },
  { storyId: "midnight-convenience", turns: 2, hoursAgo: 49, chatModelId: "fossil" },
  {
    storyId: "orbit-letters",
    turns: 4,
    hoursAgo: 73,
    updateInfo: {
      fromVersion: 1,
      toVersion: 2,
      isForceRequired: false,
      releaseNote: "새로운 편지 세 통과 숨은 결말이 추가됐어요.",
      releasedAt: "2026-12-20T03:00:00.000Z",
    },
  },
  {
    storyId: "forest-clinic",
    turns: 2,
    hoursAgo: 121,
    updateInfo: {
      fromVersion: 1,
      toVersion: 3,
      isForceRequired: true,
      releaseNote: "진료 기록 형식이 바뀌어 업데이트가 필요해요.",
      releasedAt: "2026-12-27T03:00:00.000Z",
    },
  },
];

/** Adds turns to a room's history, as if they had been played. */
export function playTurns(room: ChatRoom, turns: number) {
  const story = stories.find(({ id }) => id === room.story._id);
  // A room whose story is not among the seed stories keeps its history unchanged, without an
  // error.
  if (!story) return;
  for (let turn = 0; turn < turns; turn++) {
    // The lines start over after seven: the twelve turns of "winter-duke" use all of them, then
    // the first five again.
    const message = LINES[turn % LINES.length] ?? "";
    // Both messages are created before push adds them, so getStatValues still sees only the
    // history up to the previous turn.
    room.messages.push(
      createMessage(room, { role: "user", userId: room.userId, content: message }),
      createMessage(room, {
        content: tellStory({ story, roomId: room.story._id, turn: turn + 1, message, length: 1 }),
        chatModelId: room.chatModelId,
        pebbitModel: room.chatModelId,
        parentTurnId: randomUUID(),
        isContinuallyGeneratable: true,
        dynamicChipList: suggestMessages(room.story._id, turn),
        ...(hasStats(room.story) && {
          parameterSnapshots: changeStats(getStatValues(room.messages), `${room._id} earlier ${turn}`),
        }),
      }),
    );
  }
}

/** The story chats that the seed's reader has played so far. */
export function createSeededChats(catalogue: Catalogue) {
  const chats = createChats();
  // `fields` is spread last into open, so it would win over the id, reader or time computed here.
  for (const { storyId, turns, hoursAgo, ...fields } of seeds) {
    const story = catalogue.stories.get(storyId);
    if (!story) throw new Error(`No such story: ${storyId}`);
    const messagedAt = new Date(Date.now() - hoursAgo * HOUR_MS).toISOString();
    const _id = `chat-${storyId}`;
    playTurns(chats.open({ _id, userId: READER, story, messagedAt, ...fields }), turns);
  }
  return chats;
}
