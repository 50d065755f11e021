import { reloadAppAsync } from "expo";

export const restartApp = () => void reloadAppAsync();

/** Phones contain all of the app's code. */
export const reloadOutdatedPage = async (): Promise<boolean> => false;
