/** What has the focus on phones has it by keys, or from a screen reader. */
export const isUsingKeyboard = () => true;
