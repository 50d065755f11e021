/*
 * Builds the story chats that one account has from the start. Each seed becomes an open room whose
 * lines are played in order: the user's message is added, createTurn answers it, and
 * saveTurnMemory may sum up the latest turns. Pictures and a reached ending are put on the newest
 * answers afterwards. Turns are awaited one by one, because each builds on the messages before it.
 * A room can also be stretched to a wanted length by playing some turns and copying them.
 */
import { randomUUID } from "node:crypto";
import { suggestStoryReplies } from "../../answers/scenes";
import { dukeMemories, orbitMemoryTexts } from "../../seed/stories/memories";
import type { createCatalogue } from "../content/catalogue";
import { getRoomSnapshot } from "../content/versions";
import { createSituationImage } from "../situationImages/drawSituation";
import { type ChatRoom, createChats, createMessage, hasStats } from "./createChats";
import { createTurn } from "./createTurn";
import { createMemory, createTextMemory, type RoomMemory } from "./memory/memory";
import { saveTurnMemory } from "./memory/turnMemories";
import { changeStats, getStatValues } from "./stats";

/**
 * Besides the fields for playing, a seed may set fields of the room itself, which replace the
 * defaults in createSeededChats.
 */
type ChatSeed = {
  storyId: string;
  /** The user's messages, oldest first. An empty one stands for a suggested reply. */
  lines: string[];
  hoursAgo: number;
  /** The epilogue of the last answer. */
  epilogueId?: string;
  /** The number of latest answers with a picture. */
  pictures?: number;
} & Partial<ChatRoom>;

/**
 * In hours, to go with `hoursAgo`: 8 * DAY is 192.
 */
const DAY = 24;

const folderedChats: ChatSeed[] = [
  {
    storyId: "royal-chef-ghost",
    folderId: "folder-palace",
    hoursAgo: 8 * DAY,
    lines: ['"오늘 수라에는 뭐가 부족했어요?"', "", "간장 종지를 하나 더 놓아 둔다"],
  },
  {
    storyId: "royal-historian",
    folderId: "folder-palace",
    hoursAgo: 10 * DAY,
    lines: ["", '"그건 적지 말아 주시면 안 돼요?"'],
  },
  { storyId: "moon-embroidery", folderId: "folder-palace", hoursAgo: 13 * DAY, lines: ["", "", ""] },
  {
    storyId: "plum-blossom-exile",
    folderId: "folder-palace",
    hoursAgo: 15 * DAY,
    lines: ["담 너머로 매화 가지를 하나 꺾어 건넨다"],
  },
  { storyId: "pawned-badge", folderId: "folder-palace", hoursAgo: 21 * DAY, lines: ["", ""] },
  {
    storyId: "lighthouse-42",
    folderId: "folder-scary",
    hoursAgo: 9 * DAY,
    lines: ['"여기는 본부. 42번, 들려요?"', ""],
  },
  {
    storyId: "unknown-uncle",
    folderId: "folder-scary",
    hoursAgo: 12 * DAY,
    lines: ["단톡방을 나가려다 그만둔다", '"엄마, 이 삼촌 누구야?"'],
  },
  { storyId: "silent-opera", folderId: "folder-scary", hoursAgo: 17 * DAY, lines: [""] },
  {
    storyId: "moon-mine",
    folderId: "folder-stars",
    hoursAgo: 11 * DAY,
    lines: ['"조합비는 다음 달에 낼게요."', ""],
  },
  { storyId: "android-funeral", folderId: "folder-stars", hoursAgo: 19 * DAY, lines: ["", ""] },
  { storyId: "contract-florist", folderId: "folder-romance", hoursAgo: 16 * DAY, lines: ["", ""] },
];

type Catalogue = ReturnType<typeof createCatalogue>;

const USER_ID = "user-jiu";
const HOUR_MS = 60 * 60 * 1000;
const getDay = (daysAgo: number) => new Date(Date.now() - daysAgo * 24 * HOUR_MS).toISOString();

/**
 * Laid over the result of createMemory, which still decides the version. The lists have the newest
 * first, so ids count down: three memories would be memory-3, memory-2 and memory-1. The texts are
 * dated 4 days ago, then 5, and so on. Memories made while playing go in front of these.
 */
const memories: Record<string, Partial<RoomMemory>> = {
  "winter-duke": {
    items: dukeMemories.map(([title, summary, by], index) => ({
      _id: `memory-${dukeMemories.length - index}`,
      title,
      summary,
      ...(by === "user" ? { createdBy: "user" } : { createdBy: "assistant", badge: by }),
    })),
  },
  "orbit-letters": {
    texts: orbitMemoryTexts.map((text, index) => createTextMemory(text, getDay(4 + index))),
  },
};

/**
 * Two seeds share the story "class-3-7", so the branch names its own `_id`; the default is made
 * from the story id and would be the same for both.
 */
const seeds: ChatSeed[] = [
  {
    storyId: "winter-duke",
    hoursAgo: 1,
    pinnedAt: getDay(6),
    chatModelId: "river",
    lines: [
      '"저는 지우라고 해요. 밤에 잠이 없어요."',
      "",
      "발끝으로 들어가 목도리를 덮어 준다",
      '"전하는 왜 석 달이나 주무세요?"',
      "",
      "",
      '"봄이 오면 저는 어떻게 돼요?"',
      "부엌에서 우유를 데워 가져온다",
      "",
      "",
      '"이제 제가 지키고 있을게요."',
      "",
    ],
  },
  {
    storyId: "gate-janitor",
    hoursAgo: 7,
    lines: ["", ""],
  },
  {
    storyId: "class-3-7",
    hoursAgo: 26,
    userNote: { content: "나는 전학생, 이름은 지우. 비밀을 잘 지킨다.", isExtend: false },
    lines: ['"나는 지우야. 너는 몇 번째 기억해?"', "", ""],
    pictures: 2,
    endingName: "5월 1일",
    epilogueId: "epilogue-class-1",
  },
  {
    _id: "chat-class-3-7-branch",
    storyId: "class-3-7",
    title: "그때 옥상에 올라갔다면",
    hoursAgo: 31,
    isCreatedFromBranch: true,
    lines: ['"나는 지우야. 너는 몇 번째 기억해?"', "옥상 문을 연다"],
    pictures: 1,
  },
  // One answer before the ending.
  { storyId: "ghost-greenhouse", hoursAgo: 44, lines: Array(29).fill("") },
  {
    storyId: "midnight-convenience",
    hoursAgo: 49,
    chatModelId: "fossil",
    lines: ["", '"규칙 4는 누가 썼어요?"'],
  },
  {
    storyId: "orbit-letters",
    hoursAgo: 73,
    lines: ["봉투를 불빛에 비춰 본다", "", '"11년 뒤의 나는 잘 지내요?"', ""],
    version: 1,
  },
  {
    storyId: "forest-clinic",
    hoursAgo: 121,
    lines: ["", '"선생님은 언제 주무세요?"'],
    version: 1,
    mustUpdate: true,
  },
];

/** Adds turns to a room's history, as if they had been played. */
async function playTurns(room: ChatRoom, lines: string[]) {
  // The index picks the suggestion for an empty line and is part of the text passed to
  // changeStats.
  for (const [turn, line] of lines.entries()) {
    const suggested = room.messages.at(-1)?.dynamicChipList ?? [];
    // An empty line takes a suggestion of the newest message, a different position each turn: turn
    // 5 with three suggestions takes index 2. Without suggestions the remainder is NaN, nothing is
    // found, and the message is empty.
    const content = line || (suggested[turn % suggested.length] ?? "");
    // Has to be in the history before createTurn, which gets nothing but the room to answer from.
    room.messages.push(createMessage(room, { role: "user", userId: room.userId, content }));
    const { text, userAction } = await createTurn(room);
    // A fresh id makes this a turn of its own. With a repeated one saveTurnMemory would see
    // another version of an old turn and add no memory.
    const parentTurnId = randomUUID();
    // The arguments are worked out before the push, so the stats start from the values of the
    // earlier messages.
    room.messages.push(
      createMessage(room, {
        content: text,
        chatModelId: room.chatModelId,
        pebbitModel: room.chatModelId,
        parentTurnId,
        isContinuallyGeneratable: true,
        dynamicChipList: await suggestStoryReplies(getRoomSnapshot(room), text),
        ...(hasStats(room.story) && {
          parameterSnapshots: changeStats(
            getStatValues(room.messages),
            userAction,
            `${room._id} earlier ${turn}`,
          ),
        }),
      }),
    );
    // Must follow the push: saveTurnMemory expects exactly one message with this turn id and would
    // otherwise take the turn for nothing new.
    saveTurnMemory(room, "지우", parentTurnId);
  }
}

/** Story chats of the signed-in account. */
export async function createSeededChats(catalogue: Catalogue) {
  const chats = createChats();
  for (const { storyId, lines, hoursAgo, epilogueId, pictures = 0, ...fields } of [
    ...seeds,
    ...folderedChats,
  ]) {
    const story = catalogue.stories.get(storyId);
    // Stops at a mistyped story id instead of leaving a room out unnoticed.
    if (!story) throw new Error(`No such story: ${storyId}`);
    const known = {
      _id: `chat-${storyId}`,
      userId: USER_ID,
      story,
      messagedAt: new Date(Date.now() - hoursAgo * HOUR_MS).toISOString(),
      memory: { ...createMemory(storyId), ...memories[storyId] },
      chatProfileId: "persona-1",
    };
    // The seed's own fields come last and win over the defaults, such as a given `_id`.
    const room = chats.open({ ...known, ...fields });
    await playTurns(room, lines);
    // The newest answer comes first. Filtering has made a new array, so reversing it leaves the
    // room's messages in order.
    const answers = room.messages.filter(({ role }) => role === "assistant").reverse();
    for (const message of answers.slice(0, pictures))
      message.situationImages = [createSituationImage({ folder: "stories", _id: storyId })];
    const [last] = answers;
    // Set after playing, because only then is it known which answer is the last.
    if (last && epilogueId) last.endingInfo = { isReached: true, epilogue: { _id: epilogueId } };
  }
  return chats;
}

/** Fills a room with a number of messages, most of them copies. */
export async function extendChat(room: ChatRoom, count: number) {
  await playTurns(room, Array(30).fill(""));
  // A fixed copy of the list, so that each round adds the same batch and not everything added so
  // far.
  const played = [...room.messages];
  // Whole batches are added, so the room can end up longer than `count`: 61 played messages and a
  // count of 100 give 61 + 60 = 121. A room that is long enough after playing gets no copies.
  while (room.messages.length < count) {
    // The first message is left out, so the opening isn't repeated. Copies get new ids, and a new
    // turn id only where the original had one, so user messages stay without.
    const copies = played
      .slice(1)
      .map(({ parentTurnId, ...message }) =>
        createMessage(room, { ...message, _id: randomUUID(), parentTurnId: parentTurnId && randomUUID() }),
      );
    room.messages.push(...copies);
  }
}
