import { requestMediaLibraryPermissionsAsync } from "expo-image-picker";

const requestPermission = async () => (await requestMediaLibraryPermissionsAsync()).granted;

/** Gives a function that tells whether the album may be read, asking the user first where the system wants it. */
export const useGalleryReadPermission = () => requestPermission;
