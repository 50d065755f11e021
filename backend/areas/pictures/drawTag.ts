/*
 * Draws a tag's picture: the scene and palette of the first story with that tag, darkened so that
 * the white name stays readable.
 */
import { drawCover } from "../../covers/drawCover";
import { HEIGHT, WIDTH } from "../../covers/shapes";
import { stories } from "../../seed/stories";

/**
 * Works in a single pass, so the "&" of a new reference such as "&#38;" isn't escaped again.
 */
const escapeXml = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** "힐링.svg": the scene of a story with this tag, under the tag's name. */
export function drawTag(file: string) {
  const name = decodeURIComponent(file.replace(/\.svg$/, ""));
  const [first] = stories;
  // An unknown tag borrows the first story's scene.
  const story = stories.find(({ tags }) => tags.includes(name)) ?? first;
  if (!story) return "";
  const { scene, palette } = story;
  const label = `<rect width="${WIDTH}" height="${HEIGHT}" fill="#000" opacity=".28"/>
<text x="${WIDTH * 0.07}" y="${HEIGHT * 0.92}" fill="#fff" font-size="${WIDTH * 0.12}" font-weight="700"
  font-family="Pretendard,'Noto Sans KR','Noto Sans CJK KR',sans-serif">#${escapeXml(name)}</text>`;
  // Goes in just before the closing tag, to be painted over the scene.
  return drawCover(`tag ${name}`, { scene, palette }, "tile").replace(/<\/svg>\s*$/, `${label}</svg>`);
}
