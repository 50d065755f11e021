import { createRandom } from "../../covers/random";
import { drawWork } from "../pictures/drawWork";

const CARD = { width: 670, height: 980 };
const RATIO = CARD.width / CARD.height;
const COVER = { width: 600, height: 900 };

/** The light in which a story ends: what comes from above, what rises from below, and what drifts through the air. */
const LIGHTS = [
  { above: "#FFD9A0", below: "#C2476B", drift: "#FFF1D6" },
  { above: "#9FB8FF", below: "#1B1F5C", drift: "#E6EEFF" },
  { above: "#FFC2D4", below: "#5B3A9E", drift: "#FFE3EC" },
  { above: "#BDF0DA", below: "#13515E", drift: "#F0FFF6" },
  { above: "#FFE08A", below: "#7A2E12", drift: "#FFF6CF" },
];

const { width, height } = CARD;

/** "winter-duke/winter-duke-base-1-ending-3": a moment of the work in the light of its ending. */
export async function drawEnding(name: string): Promise<string> {
  const [storyId = "", endingId = ""] = name.split("/");
  const random = createRandom(endingId);
  const { between, many, pick } = random;
  const light = pick(LIGHTS);
  const viewWidth = between(380, 560);
  const viewHeight = viewWidth / RATIO;
  const view = [
    between(0, COVER.width - viewWidth),
    between(0, COVER.height - viewHeight),
    viewWidth,
    viewHeight,
  ];
  const art = (await drawWork("stories")(`${storyId}/art`)).replace(
    /viewBox="[^"]*" width="600" height="900"/,
    `viewBox="${view.map(Math.round).join(" ")}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice"`,
  );
  const isTurned = between(0, 1) < 0.4;
  const drift = many(26, () => {
    const size = between(1.5, 7);
    return `<circle cx="${between(0, width).toFixed()}" cy="${between(0, height).toFixed()}" r="${size.toFixed(1)}" opacity="${(0.9 - size / 10).toFixed(2)}"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">
<defs><linearGradient id="ending-light" x1=".2" y1="0" x2=".6" y2="1"><stop offset="0" stop-color="${light.above}" stop-opacity=".55"/><stop offset=".5" stop-color="${light.above}" stop-opacity=".06"/><stop offset="1" stop-color="${light.below}" stop-opacity=".72"/></linearGradient></defs>
<g${isTurned ? ` transform="translate(${width} 0) scale(-1 1)"` : ""}>${art}</g>
<rect width="${width}" height="${height}" fill="url(#ending-light)"/><g fill="${light.drift}">${drift}</g></svg>`;
}
