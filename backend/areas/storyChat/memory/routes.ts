import { randomUUID } from "node:crypto";
import type { ChatSummaryV2Page, ChatSummaryVersion } from "@/features/storyRooms/records";
import { DEFAULT_COSTS } from "@/lib/prices";
import type { Area } from "../../../core/createService";
import { HttpError, notFound, refuse } from "../../../core/HttpError";
import { getCurrentMemories } from "./currentMemories";
import {
  addMention,
  type createMemory,
  createTextMemory,
  getMemories,
  paginateMemories,
  removeMention,
} from "./memory";

const MOST_OWN = 100;
const LENGTHS = { title: 20, summary: 300, text: 3000 };

function readWords({ title, summary }: { title?: unknown; summary?: unknown }) {
  if (typeof title !== "string" || typeof summary !== "string" || !title || !summary)
    throw refuse("제목과 내용을 입력해 주세요");
  if (title.length > LENGTHS.title || summary.length > LENGTHS.summary)
    throw refuse(`제목은 ${LENGTHS.title}자, 내용은 ${LENGTHS.summary}자까지 쓸 수 있어요`);
  return { title, summary };
}

/** What a room keeps in mind. The room decides which of the two kinds answers. */
export const memoryRoutes: Area = ({ world, services: { gen } }) => {
  const path = "/v3/chats/:chatId/summaries";
  type Asked = { user: { id: string }; params: Record<string, string> };

  const findRoom = ({ user, params }: Asked) => {
    const room = world.chats.find(user.id, params.chatId ?? "");
    if (!room) throw notFound("chat");
    return room;
  };
  const findMemory = (asked: Asked, version: ChatSummaryVersion["version"] = "v2") => {
    const { memory } = findRoom(asked);
    if (memory.version !== version) throw notFound("memory of this kind");
    return memory;
  };
  const countOwn = (memory: ReturnType<typeof createMemory>) =>
    getMemories(memory).filter(({ createdBy }) => createdBy === "user").length;

  gen.get(`${path}/version`, (asked): ChatSummaryVersion => ({ version: findRoom(asked).memory.version }));

  gen.post(`${path}/read`, (asked) => {
    findRoom(asked).memory.isUpdated = false;
  });

  gen.get(path, async (asked) => {
    const room = findRoom(asked);
    const { query } = asked;
    const { memory } = room;
    if (memory.version === "v1")
      return { summaries: memory.texts.slice(0, Number(query.limit) || memory.texts.length) };
    const { type = "longTerm", filter } = query;
    const all = type === "longTerm" ? memory.items : await getCurrentMemories(world, room, type);
    const page = paginateMemories(
      all.filter(({ createdBy }) => filter !== "createdByUser" || createdBy === "user"),
      query,
    );
    return { ...page, userCreatedCount: countOwn(memory) } satisfies ChatSummaryV2Page;
  });

  gen.put(path, (asked) => {
    const memory = findMemory(asked, "v1");
    const summary = asked.body.summary;
    if (typeof summary !== "string" || summary.length > LENGTHS.text)
      throw refuse(`요약 메모리는 ${LENGTHS.text}자까지 쓸 수 있어요`);
    // Saved before, but the answer was lost: it isn't paid again.
    if (summary === memory.texts[0]?.summary) return;
    if (!world.wallets.spend(asked.user.id, DEFAULT_COSTS.updateStorySummaryCost, "요약 메모리 수정"))
      throw refuse("페빗가 부족해요", 402);
    addMention(memory, "text", summary, memory.texts[0]?.summary);
    memory.texts.unshift(createTextMemory(summary));
  });

  gen.post(path, (asked) => {
    const memory = findMemory(asked);
    if (countOwn(memory) >= MOST_OWN) throw refuse(`직접 추가한 메모리는 ${MOST_OWN}개까지 저장할 수 있어요`);
    const { position, orderBy } = asked.body;
    const added = { _id: randomUUID(), ...readWords(asked.body), createdBy: "user" as const };
    const isOldestFirst = orderBy === "oldest";
    let place = 0;
    if (position) {
      const reference = memory.items.findIndex(({ _id }) => _id === position.referenceSummaryId);
      if (reference < 0 || memory.items[reference]?.isDeleted)
        throw new HttpError(404, "No such memory", {
          userMessage: "기준이 된 메모리가 삭제되었어요. 추가할 위치를 다시 골라 주세요",
        });
      // The list here is the newest first, "above" is meant as the reader sees it.
      place = (position.placement === "above") === isOldestFirst ? reference + 1 : reference;
    }
    memory.items.splice(place, 0, added);
    addMention(memory, added._id, added.summary);
    return added;
  });

  const findItem = (asked: Asked) => {
    const memory = findMemory(asked);
    const item = getMemories(memory).find(({ _id }) => _id === asked.params.summaryId);
    if (!item) throw notFound("memory");
    return { memory, item };
  };

  gen.patch(`${path}/:summaryId`, (asked) => {
    const { memory, item } = findItem(asked);
    const words = readWords(asked.body);
    addMention(memory, item._id, words.summary, item.summary);
    Object.assign(item, words);
  });

  const remove = (memory: ReturnType<typeof createMemory>, ids: unknown[]) => {
    for (const item of memory.items)
      if (ids.includes(item._id)) {
        item.isDeleted = true;
        removeMention(memory, item._id);
      }
  };
  gen.delete(`${path}/:summaryId`, (asked) => {
    const { memory, item } = findItem(asked);
    remove(memory, [item._id]);
  });
  gen.delete(path, (asked) => {
    const ids = asked.body.summaryIds;
    if (!Array.isArray(ids)) throw refuse("삭제할 메모리를 골라 주세요");
    remove(findMemory(asked), ids);
  });
};
