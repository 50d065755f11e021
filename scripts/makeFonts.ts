/*
 * Rebuilds public/fonts from installed packages. Font files are copied side by side into one
 * folder, and new stylesheets refer to them by bare file name. The interface and handwriting fonts
 * share fonts.css, while each story family gets its own stylesheet. Patterns read files and
 * unicode ranges from the packages' stylesheets, so they depend on how those are laid out.
 */
import { cpSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";

const TARGET = "public/fonts";
const PRETENDARD = "node_modules/pretendard/dist/web/variable";
const PACKAGES = "node_modules/@fontsource";
const HANDWRITING = `${PACKAGES}/gaegu/files`;

/** Fonts for stories by package and weight. KoPub Batang and Maru Buri have no packages and are replaced by similar fonts. */
const STORY_FONTS = {
  "nanum-myeongjo/400": ["NanumMyeongjo"],
  "nanum-myeongjo/700": ["NanumMyeongjo-Bold", "KoPubBatang-Light", "KoPubBatang-Medium"],
  "nanum-myeongjo/800": ["KoPubBatang-Bold"],
  "gowun-batang/400": ["MaruBuri-Regular"],
  "gowun-batang/700": ["MaruBuri-SemiBold", "MaruBuri-Bold"],
};

/**
 * The range is appended directly after the source, so it must bring its own leading semicolon.
 * Without one, the face applies to all characters.
 */
const createFontFace = (family: string, weight: number | string, url: string, range = "") =>
  `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url(${url}) format("woff2")${range}}`;

/** Creates a stylesheet for each family, which the app loads on demand. */
function makeStoryFonts() {
  const sheets = new Map<string, string[]>();
  for (const [source, families] of Object.entries(STORY_FONTS)) {
    const css = readFileSync(`${PACKAGES}/${source}.css`, "utf8");
    for (const [, file = "", range = ""] of css.matchAll(
      /files\/([^)]+\.woff2)\)[^;]*;\s*unicode-range:\s*([^;]+);/g,
    )) {
      cpSync(`${PACKAGES}/${dirname(source)}/files/${file}`, `${TARGET}/${file}`);
      for (const name of families) {
        // The part before the hyphen names the stylesheet: KoPubBatang-Light and KoPubBatang-Bold
        // come from different sources, but their rules both end up in kopubbatang.css.
        const [family = ""] = name.toLowerCase().split("-");
        const rules = sheets.get(family) ?? [];
        // Every name is a family of its own with weight 400, even where the file is bolder:
        // "NanumMyeongjo-Bold" shows the package's 700 file at normal weight.
        sheets.set(family, [...rules, createFontFace(name, 400, file, `;unicode-range:${range}`)]);
      }
    }
  }
  for (const [family, rules] of sheets) writeFileSync(`${TARGET}/${family}.css`, rules.join("\n"));
}

/** Writes the web fonts to public/fonts, split into subsets that browsers load on demand. */
export function makeFonts() {
  // Emptied first, so that subsets from an earlier run don't stay behind. Everything else that
  // writes here, including the story fonts, has to come later.
  rmSync(TARGET, { recursive: true, force: true });
  mkdirSync(TARGET, { recursive: true });
  for (const file of readdirSync(`${PRETENDARD}/woff2-dynamic-subset`)) {
    cpSync(`${PRETENDARD}/woff2-dynamic-subset/${file}`, `${TARGET}/${file}`);
  }

  const css = readFileSync(`${PRETENDARD}/pretendardvariable-dynamic-subset.css`, "utf8");
  const rules: string[] = [];
  for (const [, file = "", range = ""] of css.matchAll(
    /woff2-dynamic-subset\/([^)]+)\)[^;]*;\s*unicode-range:\s*([^;]+);/g,
  )) {
    rules.push(createFontFace("Pretendard", "45 920", file, `;unicode-range:${range.replace(/\s+/g, "")}`));
  }
  for (const script of ["korean", "latin"]) {
    const file = `gaegu-${script}-400-normal.woff2`;
    cpSync(`${HANDWRITING}/${file}`, `${TARGET}/${file}`);
    // The Korean face has no range and would cover Latin letters too. Where faces of the same
    // family and weight overlap, the later rule wins, so the Latin file must come second.
    const range = script === "latin" ? ";unicode-range:U+0000-00FF" : "";
    rules.push(createFontFace("omyu_pretty", 400, file, range));
  }
  writeFileSync(`${TARGET}/fonts.css`, rules.join("\n"));
  makeStoryFonts();
}
