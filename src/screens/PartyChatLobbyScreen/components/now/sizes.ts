/** Of the open parties' section, in points. */
export const PARTY_CHAT_NOW_SECTION_HEIGHT = 514;
/** Three entries, and a fourth that peeks in. */
export const PARTY_CHAT_NOW_SECTION_LIST_COMPONENT_HEIGHT = 380;
export const PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT = 124;
