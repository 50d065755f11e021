/*
 * Turns character seeds into stored records, then derives editions such as drafts and fan fiction
 * from them. An edition starts as a copy of its base character and replaces only what differs. The
 * resulting map is keyed by id and holds base characters first, then editions in seed order.
 */
import { josa } from "es-hangul";
import type { Character } from "@/features/content/records";
import { characters } from "../../seed/characters";
import type { CharacterSeed } from "../../seed/characters/CharacterSeed";
import { intros } from "../../seed/characters/intros";
import { editions, pages } from "../../seed/characters/pages";
import { createUpdateInfo, getCounts, getGenre, getPictures, type Stored } from "./workParts";

export type StoredCharacter = Stored<Character>;

/** Sample messages on the character's page. */
function createIntro({ id, name, greeting }: CharacterSeed): Character["initialMessages"] {
  // A character without an intro entry shows just its greeting.
  const { reply, answer, seenIn } = intros[id] ?? {};
  // The picture is Markdown in the greeting's own text, after a blank line, not a separate
  // message.
  const picture = seenIn ? `\n\n![${name}](/cdn/stories/${seenIn}/square.webp)` : "";
  return [
    { role: "assistant", content: greeting + picture },
    ...(reply ? [{ role: "user", content: reply }] : []),
    ...(answer ? [{ role: "assistant", content: answer }] : []),
  ];
}

const getPlayGuide = ({ name }: CharacterSeed) => `${josa(name, "와/과")} 오래 이야기하는 법이에요.

[말 걸기]
• 안부부터 건네도 좋고, 하던 이야기 한가운데로 들어가도 좋아요.
• 행동은 *별표* 사이에 적어 주세요. 창문을 열거나, 옆에 앉거나.
• 할 말이 없으면 추천 답변을 눌러 보세요. 고쳐서 보내도 돼요.

[기억하기]
• 이름을 알려 주거나 무언가를 건네면 다음에 먼저 꺼내요.
• 잊지 말았으면 하는 약속은 유저 노트에 적어 두세요.
• 말투가 낯설어졌다면 답변을 다시 받아 보세요. 마음에 드는 쪽으로 이어 가면 돼요.

[지켜 주세요]
• 연락처나 주소처럼 진짜 나를 알리는 말은 적지 마세요.

대답이 늦어도 화난 게 아니에요. 생각 중이에요.`;

/**
 * Characters without an entry in `pages` have open comments and no update info.
 */
function createCharacter(seed: CharacterSeed): StoredCharacter {
  const { update, hasClosedComments = false } = pages[seed.id] ?? {};
  return {
    _id: seed.id,
    name: seed.name,
    simpleDescription: seed.teaser,
    profileImage: getPictures("characters", seed.id, "square"),
    zorliUid: seed.author,
    tags: seed.tags,
    genre: getGenre(seed.genre),
    target: seed.target,
    ...getCounts(seed.id, seed.isNew),
    isCommentBlocked: hasClosedComments,
    visibility: "public",
    status: "active",
    initialMessages: createIntro(seed),
    playGuide: getPlayGuide(seed),
    original: { isOriginal: seed.isOriginal ?? false },
    updateInfo: update && createUpdateInfo(update),
  };
}

export function createCharacters() {
  const all = new Map(characters.map((seed) => [seed.id, createCharacter(seed)]));
  // The fields named here need a condition or another key in the record, so they are kept out of
  // the `edition` spread.
  for (const { id, of, teaser, fanficOf, author, hasNoPicture, ...edition } of editions) {
    // Each edition joins the map at once, so a later one may build on it. The reverse order would
    // throw.
    const character = all.get(of);
    if (!character) throw new Error(`No such character: ${of}`);
    // Order matters: new counts replace the copied ones, and the edition's fields may replace
    // both. Teaser and author fall back to the base character's. The genre becomes fan fiction
    // only if the base has one, and the base's update info isn't carried over.
    all.set(id, {
      ...character,
      ...getCounts(id, true),
      ...edition,
      _id: id,
      ...(teaser && { simpleDescription: teaser }),
      ...(author && { zorliUid: author }),
      ...(fanficOf && character.genre && { genre: { ...character.genre, type: "fanfic" } }),
      originContentTitle: fanficOf,
      updateInfo: undefined,
      ...(hasNoPicture && { profileImage: undefined }),
    });
  }
  return all;
}
