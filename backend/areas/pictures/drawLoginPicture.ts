/*
 * Draws a fan of three cards as one SVG, with the number in the file name choosing which works
 * appear. Each card nests a whole cover, so ids inside it get the card's slot as a suffix to stay
 * unique in the shared document.
 */
import { type Cover, drawCover } from "../../covers/drawCover";
import { characters } from "../../seed/characters";
import { stories } from "../../seed/stories";

type Work = { id: string } & Cover;

/** A card of the fan, as a nested drawing with a gradient of its own. */
function drawCard(work: Work, slot: string, x: number, y: number, height: number, turn: number): string {
  // Cards are 3 : 4, so a height of 158 gives a width of 118.5; "slice" crops the cover to fit.
  const width = height * 0.75;
  const cover = drawCover(work.id, work, "portrait")
    .replace(
      /width="\d+" height="\d+"/,
      `width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice"`,
    )
    .replace('id="sky"', `id="sky-${slot}"`)
    .replace("url(#sky)", `url(#sky-${slot})`);
  // The shadow is on the outer group, because the clip path of the inner one would cut it off.
  // Moving the card by half its size makes it turn around its centre.
  return `<clipPath id="card-${slot}"><rect width="${width}" height="${height}" rx="14"/></clipPath>
<g transform="translate(${x} ${y}) rotate(${turn})" filter="url(#shadow)">
<g transform="translate(${-width / 2} ${-height / 2})" clip-path="url(#card-${slot})">${cover}</g></g>`;
}

/**
 * Wraps around, so a high number still finds an item as long as the list isn't empty.
 */
const pick = <Item>(items: Item[], index: number) => items[index % items.length] as Item;

/** "…/login_asset_3_app.webp": a character between two stories. Nothing for another name. */
export function drawLoginPicture(name: string): string | undefined {
  // A name without a number gives NaN, which is rejected below together with 0.
  const number = Number(/login_asset_(\d+)/.exec(name)?.[1]);
  if (!number) return undefined;
  // Number 3 picks stories 6 and 7 and character 3. The character is drawn last, to lie on top.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="506" viewBox="0 0 300 253">
<filter id="shadow" x="-20%" y="-20%" width="140%" height="140%"><feDropShadow dy="4" stdDeviation="6" flood-opacity=".22"/></filter>
${drawCard(pick(stories, number * 2), "left", 78, 132, 158, -10)}
${drawCard(pick(stories, number * 2 + 1), "right", 222, 132, 158, 10)}
${drawCard(pick(characters, number), "middle", 150, 126, 212, 0)}
</svg>`;
}
