/** The pictures drawn for an answer. */
export const SituationImageView = (_props: { variant: "bubble" | "novel" }) => null;
