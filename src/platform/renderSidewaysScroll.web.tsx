/** The browser lets the row under the finger scroll first. */
export const renderSidewaysScroll = undefined;
