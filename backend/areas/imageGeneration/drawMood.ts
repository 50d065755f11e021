/*
 * Turns the words of a prompt into SVG that is laid over a drawing. drawMood tests each entry of
 * MOODS and joins the output of all that match, so moods add up, and a prompt without any gives an
 * empty string.
 */
import type { Random } from "../../covers/random";
import { drop, falling, flake, HEIGHT, petal, stars, WIDTH } from "../../covers/shapes";

/** Lies over the whole picture; a colour alone lets the drawing through. */
const tint = (color: string, opacity: number) => () =>
  `<rect width="${WIDTH}" height="${HEIGHT}" fill="${color}" opacity="${opacity}"/>`;

/**
 * Later entries are drawn on top, so tints come before snow, rain and petals: "밤에 눈이 내리는" gives a
 * dark blue layer with white flakes above it. Rain and stars need a word that starts with 비 or 별,
 * so "이별이" brings no stars.
 */
const MOODS: [words: RegExp, draw: (random: Random) => string][] = [
  [/밤|야경|달빛|심야|어두/, tint("#141A5C", 0.42)],
  [/노을|석양|해 ?질|저녁/, tint("#FF7A3D", 0.3)],
  [/새벽|아침|햇살|햇빛|따뜻/, tint("#FFDC8A", 0.26)],
  [/안개|흐린|몽환/, tint("#EEF1F6", 0.34)],
  [/붉은|빨간|빨갛|핏빛/, tint("#E0283A", 0.2)],
  [/푸른|파란|파랗|차가운/, tint("#1F63E8", 0.22)],
  [/초록|녹색|풀빛/, tint("#1F9D5A", 0.22)],
  [/보라|자주/, tint("#7A35D6", 0.24)],
  [/분홍|핑크/, tint("#FF7FB0", 0.24)],
  [/금빛|황금|노란|노랗/, tint("#FFC42E", 0.24)],
  [
    /눈(이|송이|보라|을 맞)? ?(내리|오는|날리|맞|쌓|덮)|눈송이|눈보라|함박눈|설원/,
    (random) => falling(random, 90, flake("#fff")),
  ],
  [
    /(^|[^가-힣])비(가|를)? ?(오|내리|맞|그친|갠)|빗방울|빗속|소나기|장마/,
    (random) => falling(random, 130, drop("#fff")),
  ],
  [/벚꽃|꽃잎|매화|봄날/, (random) => falling(random, 46, petal("#FFC4D6"))],
  [/(^|[^가-힣])별(이|을|빛|들)|은하|반짝/, (random) => stars(random, 130, HEIGHT * 0.7, "#FFF6D0")],
  [/불꽃|불티|화염|불타/, (random) => falling(random, 60, flake("#FFB04A"))],
];

/** The light, the colours and the weather that somebody asks for. */
export const drawMood = (prompt: string, random: Random): string =>
  MOODS.filter(([words]) => words.test(prompt))
    .map(([, draw]) => draw(random))
    .join("");
