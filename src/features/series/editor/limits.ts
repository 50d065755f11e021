/** In UTF-16 units, as fields count them. */
export const NAME_MAX_LENGTH = 30;
export const DESCRIPTION_MAX_LENGTH = 500;
