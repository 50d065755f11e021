/** Works that the first reader likes, the latest last. */
export const firstLikes = [
  "dragon-accountant",
  "library-after-hours",
  "summer-orchard",
  "nine-tail-cafe",
  "three-day-assassin",
  "radio-rain",
  "better-clone",
  "muyeong",
  "sohee",
  "jaeha",
  "umbrella",
];
