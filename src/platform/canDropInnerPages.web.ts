/** A browser's history loses its last pages only: back would lead past the ones in between. */
export const canDropInnerPages = false;
