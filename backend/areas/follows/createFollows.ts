import { firstFollows } from "../../seed/community/follows";

/** Followers of all users, with their setting for notifications about new works. */
export function createFollows() {
  /** Followers by followed user. */
  const follows = new Map<string, Map<string, { isNotified: boolean }>>();
  const of = (followed: string) => follows.get(followed) ?? new Map<string, { isNotified: boolean }>();
  const set = (follower: string, followed: string, isNotified: boolean) =>
    void follows.set(followed, of(followed).set(follower, { isNotified }));
  for (const [follower, followed] of firstFollows) set(follower, followed, true);
  return {
    get: (follower: string, followed: string) => of(followed).get(follower),
    set,
    remove: (follower: string, followed: string) => of(followed).delete(follower),
    followersOf: (zorliUid: string) => [...of(zorliUid).keys()],
    followedBy: (zorliUid: string) =>
      [...follows].flatMap(([followed, followers]) => (followers.has(zorliUid) ? followed : [])),
    /** Removes a user as follower and as followed. */
    forget(zorliUid: string) {
      follows.delete(zorliUid);
      for (const followers of follows.values()) followers.delete(zorliUid);
    },
  };
}
