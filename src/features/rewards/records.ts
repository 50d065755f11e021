/** Expiry of a claimed marketing reward, and the texts of its popup. */
export type CrmReward = {
  expiredAt: string;
  popupConfig: { title: string; body: string; buttonText: string };
};
