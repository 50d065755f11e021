import { reloadAppAsync } from "expo";

export const restartApp = (_path?: string) => void reloadAppAsync();
