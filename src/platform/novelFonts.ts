/** Android has the faces in its binary, under the names that app.json gives them. */
export const loadNovelFonts = async (_family?: string) => {};
