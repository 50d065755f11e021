/** Phones carry all of the app's code. */
export const reloadOutdatedPage = async (): Promise<boolean> => false;
