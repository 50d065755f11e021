/** With the space below. */
export const PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT = 160;
