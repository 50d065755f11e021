import { getPendingResultAsync } from "expo-image-picker";

/** Whether Android has ended the app behind its camera or its album: the photo chosen there reached nobody. */
export const hasLostPicture = async () => Boolean(await getPendingResultAsync());
