/*
 * Checks how newly read messages are joined to a cached list. Pages are written as short strings:
 * `read` builds messages from them and `write` turns the joined pages back, so an expectation
 * shows order, page borders and marks together.
 */
import type { EngineMessage } from "@/features/chatEngine/records";
import { joinMissed } from "./joinMissed";

/** "a" is a message, "a!" the same one as it was changed later, "a*" the place of an answer being written. */
const read = (page: string) => ({
  messages: page.split("").reduce<EngineMessage[]>((messages, letter) => {
    const last = messages.at(-1);
    // A mark alters the message before it, whose id stays: "d!" is one message with id "d" and
    // content "changed".
    if (letter === "!" && last) last.content = "changed";
    else if (letter === "*" && last) last.hasStreamed = true;
    else messages.push({ _id: letter, role: "user", content: letter });
    return messages;
  }, []),
});
const write = ({ messages }: { messages: EngineMessage[] }) =>
  messages
    .map(({ _id, content, hasStreamed }) => _id + (hasStreamed ? "*" : content === _id ? "" : "!"))
    .join("");

test.each([
  ["what was missed comes on top, and older pages stay", ["dc", "ba"], "fedc", true, ["fedc", "ba"]],
  ["what was deleted meanwhile goes, what was changed changes", ["dcb", "a"], "fd!b", true, ["fd!b", "a"]],
  ["a half-written answer keeps its place", ["x*dc", "ba"], "ed", true, ["x*ed", "c", "ba"]],
  ["a list that can't be joined begins anew", ["dc", "ba"], "zyx", false, ["zyx"]],
])("%s", (_name, pages, newest, isJoined, joined) => {
  // One list is both `pages` and `before`, so nothing counts as changed since the question.
  const before = pages.map(read);
  expect(joinMissed(before, { newest: read(newest), isJoined, before }).map(write)).toEqual(joined);
});

test("what has happened since the question stays as it is now", () => {
  const [known = read("")] = [read("dcb")];
  const before = [known, read("a")];
  const [, c, b] = known.messages as [EngineMessage, EngineMessage, EngineMessage];
  // "d" was deleted, "c" changed, and "g" came: the cache has copied "b".
  const now = [{ messages: [...read("g").messages, { ...c, content: "changed" }, { ...b }] }, read("a")];
  // "g" is in neither `before` nor `newest`, so it goes on top. The copied "b" equals the old one
  // by content and gives way to the server's "b!"; "c" differs, and stays.
  const joined = joinMissed(now, { newest: read("fedcb!"), isJoined: true, before });
  expect(joined.map(write)).toEqual(["gfec!b!", "a"]);
});
