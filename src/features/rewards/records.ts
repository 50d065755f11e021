/** What claiming a marketing reward answers: until when it can be used, and the texts to show. */
export type CrmReward = {
  expiredAt: string;
  popupConfig: { title: string; body: string; buttonText: string };
};
