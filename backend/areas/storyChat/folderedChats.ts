/*
 * Lists older chats as plain data, each with its story, the folder it lies in, its age and the
 * lines of its turns. The entries are grouped by folder, and within each folder `hoursAgo` rises
 * from the most recent chat to the oldest. Nothing here looks up the story or folder ids, so a
 * mistyped one is not noticed in this module.
 */
import type { ChatSeed } from "./ChatSeed";

/**
 * Counted in hours to match `hoursAgo`: 8 * DAY is 192.
 */
const DAY = 24;

/** Older stories, which the reader has put away into folders. */
export const folderedChats: ChatSeed[] = [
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
