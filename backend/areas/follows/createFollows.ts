import { firstFollows } from "../../seed/community/follows";

/** Who follows whom, by account, and whether they are told of new works. */
export function createFollows() {
  /** Of each person: their followers. */
  const follows = new Map<string, Map<string, { isTold: boolean }>>();
  const of = (followed: string) => follows.get(followed) ?? new Map<string, { isTold: boolean }>();
  const set = (follower: string, followed: string, isTold: boolean) =>
    void follows.set(followed, of(followed).set(follower, { isTold }));
  for (const [follower, followed] of firstFollows) set(follower, followed, true);
  return {
    get: (follower: string, followed: string) => of(followed).get(follower),
    set,
    remove: (follower: string, followed: string) => of(followed).delete(follower),
    followersOf: (zorliUid: string) => [...of(zorliUid).keys()],
    followedBy: (zorliUid: string) =>
      [...follows].flatMap(([followed, followers]) => (followers.has(zorliUid) ? followed : [])),
    /** Follows vanish with either side. */
    forget(zorliUid: string) {
      follows.delete(zorliUid);
      for (const followers of follows.values()) followers.delete(zorliUid);
    },
  };
}
