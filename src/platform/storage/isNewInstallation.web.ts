/** A browser forgets everything together. */
export const isNewInstallation = () => false;
