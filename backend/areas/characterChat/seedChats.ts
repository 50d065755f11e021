/*
 * Builds the chats that an account starts with by playing scripted user lines against generated
 * answers. For each seed a room is opened, which gives it the character's opening, then the turns
 * are played in order, and contact messages are added last. `playTurns` also serves
 * `extendCharacterChat`, which makes a room long by copying what was said.
 */
import { randomUUID } from "node:crypto";
import type { createCatalogue } from "../content/catalogue";
import { createAnswer, suggestReplies } from "./answers";
import { type CharacterRoom, createCharacterChats, createMessage } from "./createCharacterChats";

type Catalogue = ReturnType<typeof createCatalogue>;

const USER_ID = "user-jiu";
/**
 * Turns `hoursAgo` into a time before the start, so the rooms keep their distances from now
 * whenever they are created.
 */
const HOUR_MS = 60 * 60 * 1000;

/** `lines` are the user's messages, oldest first. An empty one stands for a suggested reply. */
type Seed = { characterId: string; lines: string[]; hoursAgo: number; contactMessages?: string[] } & Partial<
  Omit<CharacterRoom, "character" | "messages">
>;

const seeds: Seed[] = [
  { characterId: "dubu", hoursAgo: 2, lines: ["두부야, 나 왔어!", "신발 한 짝 어디 갔어?", "산책 갈까?"] },
  {
    characterId: "cassian",
    hoursAgo: 6,
    isSummaryUpdated: true,
    lines: [
      "안녕하세요, 전하. 저는 지우라고 해요.",
      "오늘은 몇 시간이나 깨어 계셨어요?",
      "따뜻한 우유를 가져왔어요.",
      "",
      "밖에 눈이 또 와요.",
      "요즘 일이 많아서 좀 지쳤어요.",
      "",
      "옛날 이야기 하나 해 주세요.",
      "그래서요?",
      "전하는 봄을 본 적 있으세요?",
      "장갑을 선물로 가져왔어요.",
      "",
      "내일도 같은 시간에 올게요.",
    ],
  },
  {
    characterId: "haeon",
    hoursAgo: 11,
    lines: ["오늘도 잠이 안 와서요.", "노래 하나만 틀어 주세요.", ""],
    contactMessages: [
      "자요?\n\n안 자면 창문 열어 봐요. 지금 비 냄새 나요.",
      "아까 틀던 노래, 끝까지 못 들려줬더라고요.\n\n오늘 밤엔 마지막 후렴까지 기다릴게요.",
    ],
  },
  {
    characterId: "dokgorin",
    hoursAgo: 30,
    lines: ["안녕하세요!", ""],
    version: 1,
  },
  { characterId: "rowen", hoursAgo: 55, chatModelId: "fossil", lines: ["빗자루는 좀 어때요?", ""] },
  { characterId: "noa", hoursAgo: 80, chatModelId: "river", lines: ["편지 읽어 줘.", ""] },
  {
    characterId: "belial",
    hoursAgo: 130,
    lines: ["변호사님, 계세요?"],
    version: 1,
    mustUpdate: true,
  },
  { characterId: "belial-uncut", hoursAgo: 400, lines: ["그 진술, 다시 들려줘요."] },
  { characterId: "noa-draft", hoursAgo: 410, lines: ["2호기, 들려?"] },
  { characterId: "cassian-first", hoursAgo: 420, lines: ["아직 주무세요?"] },
];

async function playTurns(room: CharacterRoom, lines: string[]) {
  for (const [turn, line] of lines.entries()) {
    const newest = room.messages.at(-1);
    // An empty line needs a newest message to react to, which is why the opening has to be in the
    // room already.
    const suggested = newest && !line ? await suggestReplies(room, newest) : [];
    // The turn number varies the choice: with three suggestions, turn 3 takes the first and turn
    // 11 the third. With no suggestions the index matches nothing and the text stays empty.
    const content = line || (suggested[turn % suggested.length] ?? "");
    room.messages.push(createMessage(room, { role: "user", content }));
    // `createAnswer` gets nothing but the room, so the user's line has to be pushed before this
    // call.
    room.messages.push(createMessage(room, { content: await createAnswer(room), model: "confidant" }));
  }
}

/** Character chats of the signed-in account. */
export async function createSeededCharacterChats(catalogue: Catalogue) {
  const chats = createCharacterChats();
  for (const { characterId, lines, hoursAgo, contactMessages = [], ...fields } of seeds) {
    const character = catalogue.characters.get(characterId);
    if (!character) throw new Error(`No such character: ${characterId}`);
    // The id is built from the character's, so it is the same on each start and can be named
    // directly. The remaining seed fields come last and replace defaults such as the version or
    // the model.
    const room = chats.open({
      _id: `character-chat-${characterId}`,
      userId: USER_ID,
      character,
      messagedAt: new Date(Date.now() - hoursAgo * HOUR_MS).toISOString(),
      unreadMessageCount: contactMessages.length,
      ...fields,
    });
    await playTurns(room, lines);
    // These follow the played turns, so they are the newest messages and agree with the unread
    // count set above, which is 2 for the seed with two of them.
    room.messages.push(...contactMessages.map((content) => createMessage(room, { content })));
  }
  return chats;
}

/** Lets a room grow to a number of messages: some real talk, and the same again from there. */
export async function extendCharacterChat(room: CharacterRoom, count: number) {
  // Thirty empty lines make thirty suggested turns, or 60 more messages.
  await playTurns(room, Array(30).fill(""));
  // A copy is needed because the room's own array grows below. Repeating that one would double the
  // talk on each pass.
  const said = [...room.messages];
  // Whole copies are added, so the room may end up longer than asked: 62 messages and a count of
  // 100 give 124. Fresh ids keep the copies from being taken for the originals or for versions of
  // them.
  while (room.messages.length < count)
    room.messages.push(
      ...said.map((message) =>
        createMessage(room, { ...message, _id: randomUUID(), parentMessageId: randomUUID() }),
      ),
    );
}
