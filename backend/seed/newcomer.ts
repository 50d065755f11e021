/** Has just signed up: an account and nothing else yet. */
export const newcomer = {
  id: "saebom",
  name: "이새봄",
  defaultName: "새봄",
  birth: "2003-04-12",
  gender: "female",
} as const;
