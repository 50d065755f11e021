/*
 * Defines the picture styles: their ids and names, the list offered to the app and the SVG filters
 * that give a picture its look. The ids come from the keys of one table, and the type, the check
 * and the list are all derived from it. The filters are strings put together from small helpers,
 * each returning a piece of markup that works on the result of the piece before it or on a named
 * one. The pixel style has no filter, since it is made by resizing.
 */
import type { ImageStyle } from "@/features/imageGeneration/records";

/**
 * Adding a key here also demands a filter below, because the filter record must cover every id
 * except "pixel".
 */
const NAMES = {
  anime: "애니메이션",
  watercolor: "수채화",
  oil: "유화",
  ink: "수묵화",
  pencil: "연필 스케치",
  manga: "흑백 만화",
  pixel: "픽셀 아트",
  papercut: "종이 오리기",
  retro: "레트로 포스터",
  neon: "네온",
};

export type StyleId = keyof typeof NAMES;

/**
 * Keeps the order of the table, so "anime" comes first and serves as the default for orders
 * without a known style.
 */
export const STYLE_IDS = Object.keys(NAMES) as StyleId[];

/**
 * Checks own keys only. With `in`, inherited names such as "toString" would pass as styles.
 */
export const isStyle = (id: unknown): id is StyleId => typeof id === "string" && Object.hasOwn(NAMES, id);

/**
 * Names are also searched for in prompts by their first word, so renaming a style changes which
 * texts select it.
 */
export const imageStyles: ImageStyle[] = STYLE_IDS.map((styleId) => ({
  styleId,
  name: NAMES[styleId],
  thumbnailImageUrl: `/cdn/image-styles/${styleId}.webp`,
}));

/**
 * Deliberately left open: each use appends its frequency and seed and closes the tag. The fixed
 * seeds keep the noise equal from one picture to the next.
 */
const NOISE = `<feTurbulence type="fractalNoise" numOctaves="3"`;

/**
 * Maps each channel through a list of output levels. "table" interpolates, so "1 0" inverts and
 * turns 0.25 into 0.75; "discrete" jumps between the levels and leaves flat areas. Green and blue
 * repeat the red list when left out, which keeps grey input grey.
 */
const levels = (red: string, green = red, blue = red, type = "table") =>
  `<feComponentTransfer><feFuncR type="${type}" tableValues="${red}"/><feFuncG type="${type}" tableValues="${green}"/><feFuncB type="${type}" tableValues="${blue}"/></feComponentTransfer>`;

/**
 * Placed first in a filter, it lets the levels that follow set the colours by brightness alone.
 */
const GREY = '<feColorMatrix type="saturate" values="0"/>';

/** Displaces pixels, for hand-drawn lines. */
const shake = (frequency: string, scale: number, source = "SourceGraphic") =>
  `${NOISE} baseFrequency="${frequency}" seed="4" result="noise"/><feDisplacementMap in="${source}" in2="noise" scale="${scale}" xChannelSelector="R" yChannelSelector="G" result="moved"/><feMerge result="shaken"><feMergeNode in="${source}"/><feMergeNode in="moved"/></feMerge>`;

/**
 * The kernel adds up to zero, so even areas turn black and only changes in brightness remain. A
 * smaller divisor gives stronger lines: 0.3 for neon against 0.45 for pencil. Alpha is preserved
 * because it would otherwise drop to zero in even areas too.
 */
const findEdges = (divisor: number) =>
  `<feConvolveMatrix order="3" kernelMatrix="-1 -1 -1 -1 8 -1 -1 -1 -1" divisor="${divisor}" preserveAlpha="true"/>`;

/** SVG filters for each style, for pictures about 700 pixels wide. */
export const styleFilters: Record<Exclude<StyleId, "pixel">, string> = {
  anime:
    '<feGaussianBlur stdDeviation="14"/><feColorMatrix values=".5 0 0 0 0 0 .46 0 0 0 0 0 .5 0 0 0 0 0 1 0" result="glow"/><feBlend in="SourceGraphic" in2="glow" mode="screen"/><feColorMatrix type="saturate" values="1.25"/>',
  watercolor: `${shake(".014", 26)}<feGaussianBlur in="shaken" stdDeviation="1.5" result="wet"/>${NOISE} baseFrequency=".02 .024" seed="8"/><feColorMatrix values="0 0 0 0 1 0 0 0 0 .985 0 0 0 0 .95 1.1 0 0 0 -.42" result="paper"/><feMerge><feMergeNode in="wet"/><feMergeNode in="paper"/></feMerge>`,
  oil: `${shake(".035", 20)}<feMorphology in="shaken" operator="dilate" radius="1.6" result="dabs"/>${NOISE} baseFrequency=".03 .09" seed="6"/><feDiffuseLighting surfaceScale="1.3" lighting-color="#fff" diffuseConstant="1.14" result="relief"><feDistantLight azimuth="225" elevation="62"/></feDiffuseLighting><feBlend in="dabs" in2="relief" mode="multiply"/><feColorMatrix type="saturate" values="1.3"/>`,
  ink: `${GREY}${levels(".1 .4 .82 .95 .98", ".1 .39 .8 .93 .95", ".11 .37 .74 .87 .88")}<feOffset result="washed"/>${shake(".022", 16, "washed")}<feGaussianBlur in="shaken" stdDeviation=".7"/>`,
  pencil: `${GREY}<feOffset result="grey"/><feGaussianBlur stdDeviation=".9"/>${findEdges(0.45)}${levels("1 0")}<feOffset result="lines"/><feOffset in="grey"/>${levels(".6 .85 .97", ".6 .84 .96", ".6 .82 .93")}<feBlend in2="lines" mode="multiply" result="sketch"/>${NOISE} baseFrequency=".5 .04" seed="5"/><feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 .97 1.8 0 0 0 -.85" result="strokes"/><feMerge><feMergeNode in="sketch"/><feMergeNode in="strokes"/></feMerge>`,
  manga: `${GREY}<feGaussianBlur stdDeviation=".8"/>${levels("0 .32 .72 1 1", undefined, undefined, "discrete")}`,
  papercut: `<feGaussianBlur stdDeviation="2.6"/>${levels("0 .25 .5 .75 1", undefined, undefined, "discrete")}`,
  retro: `${GREY}<feGaussianBlur stdDeviation="1.6"/>${levels(".06 .1 .9 .96 .99", ".16 .45 .35 .68 .92", ".35 .47 .2 .35 .75", "discrete")}`,
  neon: `<feGaussianBlur stdDeviation="1.6"/>${findEdges(0.3)}<feComponentTransfer><feFuncR type="linear" slope="1.7" intercept="-.4"/><feFuncG type="linear" slope="1.7" intercept="-.4"/><feFuncB type="linear" slope="1.7" intercept="-.4"/></feComponentTransfer><feColorMatrix type="saturate" values="2.4"/><feMorphology operator="dilate" radius=".8" result="tubes"/><feGaussianBlur stdDeviation="6" result="glow"/><feFlood flood-color="#14052F" result="night"/><feBlend in="glow" in2="night" mode="screen" result="lit"/><feBlend in="tubes" in2="lit" mode="screen"/>`,
};
