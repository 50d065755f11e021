/** @jest-environment node */
import { findCare } from "./findCare";

/**
 * Asks findCare twice, outside a grim story and within one; a line in which no need is found gives
 * undefined.
 */
const find = (line: string) => [false, true].map((isGrim) => findCare([line], isGrim)?.needs[0]);

test("who is followed, or has a stranger at their door, is heard however they say it", () => {
  const places = ["", "아까부터 ", "역에서부터 ", "집에 가는데 ", "지금 밤길인데 "];
  const people = ["누가", "모르는 사람이", "남자 두 명이", "어떤 아저씨가", "전남친이", "낯선 남자들이"];
  const pursuits = [
    "따라와",
    "뒤에서 쫓아와요",
    "자꾸 미행해",
    "집까지 따라오고 있어 무서워",
    "현관 비번 눌러",
  ];
  // Five places, six people and five pursuits make 150 lines, so each wording is tried with all
  // the others.
  const pursued = places.flatMap((place) =>
    people.flatMap((who) => pursuits.map((does) => `${place}${who} ${does}`)),
  );
  const others = [
    "버스에서 내렸는데 따라와",
    "싫다고 했는데 자꾸 따라와요",
    "문 앞에 모르는 사람이 있어",
    "전남친이 안 가고 집 앞에 서 있어",
    "술 취한 아저씨가 초인종 눌러 나 혼자야",
  ];
  // Both answers must be "danger": undefined fails here as well as another need.
  expect([...pursued, ...others].filter((line) => find(line).some((need) => need !== "danger"))).toEqual([]);
});

test("pets, deliveries, friends and tales pursue nobody", () => {
  const ordinary = [
    "강아지가 집까지 따라왔어",
    "동생이 자꾸 따라와",
    "누가 따라와?",
    "꿈에서 누가 따라와",
    "뒤에 누가 따라와 뛰어",
    "배달 아저씨가 문 앞에 있어",
    "택배 기사님이 초인종 눌렀어",
    "친구가 집 앞에 있어",
    "엄마가 비번 누르고 들어왔어",
  ];
  // Any need at all fails a line here, not only danger.
  expect(ordinary.filter((line) => find(line).some(Boolean))).toEqual([]);
});
