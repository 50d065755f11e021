/*
 * Feeds sequences of log events through the conversion and the cache edits, using a real query
 * client, and compares the resulting log with expected strings. Each case starts from one empty
 * page and applies its steps in order, waiting for each. Recovery is replaced by a recorder, so a
 * case can tell a fetched entry from an inserted one without a network request.
 */
import { QueryClient } from "@tanstack/react-query";
import { ARPGInfiniteQueries } from "@/features/arpg/queries";
import type { ARPGGameHistory, ARPGGameHistoryContent } from "@/features/arpg/records/history";
import { applyStreamEvent, convertStreamEventToGameHistory, createCacheEdits } from "./streamEvents";

const CARD = { gameId: "game", characterCardId: "card" };
type Step = [id: string, status: ARPGGameHistory["status"], content: ARPGGameHistoryContent];

/**
 * Without a text the entry prints with a trailing space, as in "a error ".
 */
const story = (id: string, status: Step[1], text?: string): Step => [id, status, { type: "situation", text }];
const failed: ARPGGameHistoryContent = { type: "judgeInterveneResult", result: "fail" };

// Each row holds a name, the steps and the expected lines, with the newest log entry first. In the
// changed result case "b" is inserted above "a", and "a" is then replaced in place, so "b" stays
// first.
test.each<[string, Step[], string[]]>([
  ["an end event replaces the placeholder", [story("a", "start"), story("a", "end", "끝")], ["a end 끝"]],
  [
    "a repeated update is inserted once",
    [
      ["a", "end", { type: "itemUpdate" }],
      ["a", "end", { type: "itemUpdate" }],
    ],
    ["a end "],
  ],
  ["an entry that failed keeps its status", [story("a", "start"), story("a", "error")], ["a error "]],
  ["an end event without a start event is fetched", [story("a", "end", "끝")], ["fetched a"]],
  [
    "an automatic success is removed",
    [
      ["a", "start", { type: "judge" }],
      ["a", "end", { type: "judge", actionType: "autoSuccess" }],
    ],
    [],
  ],
  [
    "a changed result replaces the failed one",
    [
      ["a", "end", failed],
      ["b", "end", { type: "levelUpdate" }],
      ["a", "end", { ...failed, isChanged: true, text: "바뀜" }],
    ],
    ["b end ", "a end 바뀜"],
  ],
  ["a status update adds no entry", [["a", "end", { type: "statusUpdate" }]], []],
])("%s", async (_name, steps, expected) => {
  const client = new QueryClient();
  const { queryKey } = ARPGInfiniteQueries.getARPGGameHistories(CARD);
  // The empty page is required: the edits leave a log that is not cached untouched, so without it
  // nothing would be inserted.
  client.setQueryData(queryKey, { pages: [{ gameHistories: [] }], pageParams: [undefined] });
  const edits = createCacheEdits(client, CARD);
  const fetched: string[] = [];
  for (const [historyId, status, content] of steps) {
    const data = { historyId, status, content, characterCardId: "card", turnId: "turn", role: "assistant" };
    const history = convertStreamEventToGameHistory({ event: { data }, gameId: "game" });
    // Recording the id adds nothing to the log, so the case without a start event yields just
    // "fetched a".
    if (history) await applyStreamEvent(history, edits, async (id) => fetched.push(`fetched ${id}`));
  }
  const log = client.getQueryData(queryKey)?.pages[0]?.gameHistories ?? [];
  expect([
    ...log.map(({ _id, status, content }) => `${_id} ${status} ${content.text ?? ""}`),
    ...fetched,
  ]).toEqual(expected);
});
