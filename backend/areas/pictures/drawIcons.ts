/*
 * Draws small SVG icons for chat models, rarities and stats from a file name. A name that isn't
 * known still gives a picture: a grey spark, a grey ribbon without text, or the icon for tension.
 */
import { chatModels } from "../../seed/chatModels";

/**
 * Centred on a grid of 24 with its tips 3.5 from the edges, so it also fits inside the round
 * variant's disc.
 */
const SPARK =
  "M12 3.5c.9 4.9 3.6 7.6 8.5 8.5-4.9.9-7.6 3.6-8.5 8.5-.9-4.9-3.6-7.6-8.5-8.5 4.9-.9 7.6-3.6 8.5-8.5z";

/** "breeze.svg", or "breeze-round.svg" for the one on a disc. */
export function drawModel(name: string) {
  const isRound = name.endsWith("-round.svg");
  // Both "breeze.svg" and "breeze-round.svg" give the id "breeze", so the two variants share a
  // colour.
  const id = name.replace(/(-round)?\.svg$/, "");
  const colour = chatModels.find(({ _id }) => _id === id)?.styleProperties.mainColor.light ?? "#A3A3A3";
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">
${isRound ? `<circle cx="12" cy="12" r="12" fill="${colour}"/>` : ""}
<path d="${SPARK}" fill="${isRound ? "#FFFFFF" : colour}"/></svg>`;
}

const RARITIES: Record<string, string> = { R: "#1A88FF", SR: "#6669FF", SSR: "#FF4D83" };

/** "SR.svg": a ribbon for the corner of a card. */
export function drawRarity(name: string) {
  // The grade must match a key exactly, capitals included, to get its colour and its text.
  const grade = name.replace(".svg", "");
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 111 74">
<path d="M0 0h96l-18 44H0z" fill="${RARITIES[grade] ?? "#737373"}"/>
<text x="14" y="32" fill="#fff" font-size="28" font-weight="800" font-family="sans-serif">${grade in RARITIES ? grade : ""}</text></svg>`;
}

const STATS = {
  "bond.svg": ["#FF4D83", "M12 20S4 15 4 9.5A4.3 4.3 0 0 1 12 7.5a4.3 4.3 0 0 1 8 2C20 15 12 20 12 20z"],
  "tension.svg": ["#6669FF", "M13.5 2.5 5 13.5h5.5L9.5 21.5 19 10h-6z"],
} as const;

export function drawStat(name: string) {
  // Narrows the name to a key of STATS, so the lookup can't fail.
  const [colour, path] = STATS[name === "bond.svg" ? name : "tension.svg"];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="${path}" fill="${colour}"/></svg>`;
}
