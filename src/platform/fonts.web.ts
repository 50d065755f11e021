/** The page's own stylesheet names the faces; the browser fetches the pieces that a text needs. */
export const loadFonts = async () => {};
