/** The drag that selects a text ends in a click on it. */
export const hasSelectedText = () => window.getSelection()?.isCollapsed === false;
