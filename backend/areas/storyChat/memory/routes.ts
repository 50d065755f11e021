/*
 * Serves the summaries that belong to a chat room and lets the user add to and correct them. Each
 * handler finds the room through the user's id and the chat id, then changes the room's memory
 * object in place. Rooms of version 1 have one text that is replaced as a whole, rooms of version
 * 2 a paged list whose entries are added, edited and marked as deleted. New wording also goes
 * through addMention, so a handler must compare it with the old wording before it overwrites that.
 */
import { randomUUID } from "node:crypto";
import type { ChatSummaryV2Page, ChatSummaryVersion } from "@/features/storyChat/records";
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

const MAX_USER_MEMORIES = 100;
const LENGTHS = { title: 20, summary: 300, text: 3000 };

/**
 * Gives back only these two fields, so that nothing else from a request body gets into a stored
 * memory. Empty strings are refused, and the limits are inclusive: a title of 20 characters
 * passes, one of 21 doesn't.
 */
function readTexts({ title, summary }: { title?: unknown; summary?: unknown }) {
  if (typeof title !== "string" || typeof summary !== "string" || !title || !summary)
    throw refuse("제목과 내용을 입력해 주세요");
  if (title.length > LENGTHS.title || summary.length > LENGTHS.summary)
    throw refuse(`제목은 ${LENGTHS.title}자, 내용은 ${LENGTHS.summary}자까지 쓸 수 있어요`);
  return { title, summary };
}

export const memoryRoutes: Area = ({ world, services: { gen } }) => {
  const path = "/v3/chats/:chatId/summaries";
  type Request = { user: { id: string }; params: Record<string, string> };

  const findRoom = ({ user, params }: Request) => {
    const room = world.chats.find(user.id, params.chatId ?? "");
    if (!room) throw notFound("chat");
    return room;
  };
  // A room of the other version gives a 404, so the handlers that change the list never meet a
  // room that keeps its memory in `texts`.
  const findMemory = (request: Request, version: ChatSummaryVersion["version"] = "v2") => {
    const { memory } = findRoom(request);
    if (memory.version !== version) throw notFound("memory of this kind");
    return memory;
  };
  // Deleted memories don't count, so deleting one makes room for another under the limit.
  const countUserMemories = (memory: ReturnType<typeof createMemory>) =>
    getMemories(memory).filter(({ createdBy }) => createdBy === "user").length;

  gen.get(
    `${path}/version`,
    (request): ChatSummaryVersion => ({ version: findRoom(request).memory.version }),
  );

  // saveTurnMemory raises this flag when it adds a memory; the user's own edits leave it alone.
  gen.post(`${path}/read`, (request) => {
    findRoom(request).memory.isUpdated = false;
  });

  gen.get(path, async (request) => {
    const room = findRoom(request);
    const { query } = request;
    const { memory } = room;
    // A limit that is missing, 0 or not a number gives all revisions; a limit of 1 gives just the
    // newest.
    if (memory.version === "v1")
      return { summaries: memory.texts.slice(0, Number(query.limit) || memory.texts.length) };
    const { type = "longTerm", filter } = query;
    // `items` is passed on with its deleted entries, which paginateMemories needs to find the
    // cursor and then leaves out itself.
    const all = type === "longTerm" ? memory.items : await getCurrentMemories(world, room, type);
    const page = paginateMemories(
      all.filter(({ createdBy }) => filter !== "createdByUser" || createdBy === "user"),
      query,
    );
    // The count comes from the stored list, so it stays the same whatever type or filter the page
    // has.
    return { ...page, userCreatedCount: countUserMemories(memory) } satisfies ChatSummaryV2Page;
  });

  gen.put(path, (request) => {
    const memory = findMemory(request, "v1");
    const summary = request.body.summary;
    if (typeof summary !== "string" || summary.length > LENGTHS.text)
      throw refuse(`요약 메모리는 ${LENGTHS.text}자까지 쓸 수 있어요`);
    // A repeated request costs nothing.
    if (summary === memory.texts[0]?.summary) return;
    // Paying is the last step that can fail, so a refused or repeated text is not charged, and
    // without enough money the memory stays as it was.
    if (!world.wallets.spend(request.user.id, DEFAULT_COSTS.updateStorySummaryCost, "요약 메모리 수정"))
      throw refuse("페빗가 부족해요", 402);
    // Must run before the new text is put in front, while `texts[0]` is still the old one. From
    // "A. B." to "A. C." only "C." is mentioned. The fixed id keeps at most one such mention: a
    // later edit replaces it.
    addMention(memory, "text", summary, memory.texts[0]?.summary);
    memory.texts.unshift(createTextMemory(summary));
  });

  gen.post(path, (request) => {
    const memory = findMemory(request);
    if (countUserMemories(memory) >= MAX_USER_MEMORIES)
      throw refuse(`직접 추가한 메모리는 ${MAX_USER_MEMORIES}개까지 저장할 수 있어요`);
    const { position, orderBy } = request.body;
    const added = { _id: randomUUID(), ...readTexts(request.body), createdBy: "user" as const };
    // Without a position the memory becomes the newest, at index 0. With items [C, B, A] and
    // reference B at index 1, "above" gives 1 when the app shows the newest first, hence [C, new,
    // B, A]. When it shows the oldest first, "above" B lies between A and B, so the index is 2:
    // [C, B, new, A].
    const isOldestFirst = orderBy === "oldest";
    let index = 0;
    if (position) {
      // Searches the whole list, deleted entries included, because the index must fit the splice
      // below.
      const reference = memory.items.findIndex(({ _id }) => _id === position.referenceSummaryId);
      if (reference < 0 || memory.items[reference]?.isDeleted)
        throw new HttpError(404, "No such memory", {
          userMessage: "기준이 된 메모리가 삭제되었어요. 추가할 위치를 다시 골라 주세요",
        });
      // `items` has the newest first, "above" refers to the order in the app.
      index = (position.placement === "above") === isOldestFirst ? reference + 1 : reference;
    }
    memory.items.splice(index, 0, added);
    addMention(memory, added._id, added.summary);
    return added;
  });

  // A deleted memory counts as missing, so editing it or deleting it again gives a 404.
  const findItem = (request: Request) => {
    const memory = findMemory(request);
    const item = getMemories(memory).find(({ _id }) => _id === request.params.summaryId);
    if (!item) throw notFound("memory");
    return { memory, item };
  };

  gen.patch(`${path}/:summaryId`, (request) => {
    const { memory, item } = findItem(request);
    const texts = readTexts(request.body);
    // Compares with the old summary, so it has to come before the assignment. The item itself is
    // changed and keeps its id, author and place.
    addMention(memory, item._id, texts.summary, item.summary);
    Object.assign(item, texts);
  });

  // Ids without a memory are passed over. A mention still waiting under the id is withdrawn too,
  // so that the story doesn't bring up what the user has deleted.
  const remove = (memory: ReturnType<typeof createMemory>, ids: unknown[]) => {
    for (const item of memory.items)
      if (ids.includes(item._id)) {
        item.isDeleted = true;
        removeMention(memory, item._id);
      }
  };
  gen.delete(`${path}/:summaryId`, (request) => {
    const { memory, item } = findItem(request);
    remove(memory, [item._id]);
  });
  gen.delete(path, (request) => {
    const ids = request.body.summaryIds;
    if (!Array.isArray(ids)) throw refuse("삭제할 메모리를 골라 주세요");
    remove(findMemory(request), ids);
  });
};
