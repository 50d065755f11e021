type Welcome = { expiredAt?: string; nickname?: string; quantity?: number };

/** Everybody comes to the nudge this way: code that a screen also imports plainly gets no file of its own to load. */
export async function welcomeWithPebbits(welcome: Welcome) {
  const { offerWelcomePebbits } = await import("./offerWelcomePebbits");
  offerWelcomePebbits(welcome);
}
