/** On Android the fonts are part of the binary, with the names in app.json. */
export const loadNovelFonts = async (_family?: string) => {};
