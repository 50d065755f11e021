/** Has a picture drawn for an answer. */
export const GenerateSituationImageButton = () => null;
