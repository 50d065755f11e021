const WEATHERS = [
  /(?:^|[^가-힣])비(?:[가도다라네요 ,.!]|$)|우산|소나기|구름|흐[리려]/,
  /추[우워위웠운]|춥|눈[이도 ]|바람|영하|차[네구갑]|찹|찬/,
  /맑|볕|햇|해가|해 드|개었|좋/,
];

/** Lines about the weather that a message tells of: nobody hands out umbrellas in the sun. */
export function fitWeather(lines: string[], message: string): string[] {
  const weather = WEATHERS.find((each) => each.test(message));
  const fitting = lines.filter((line) => WEATHERS.find((each) => each.test(line)) === weather);
  return fitting.length ? fitting : lines;
}
