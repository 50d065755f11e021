/** The systems' own pickers hand over what was chosen, and nothing else: none wants a permission for the album. */
const isGranted = async () => true;

/** Gives a function that tells whether photos may be picked from the album. */
export const useGalleryReadPermission = () => isGranted;
