import { firstFollows } from "../../seed/community/follows";

/** Who follows whom, by account, and whether they are told of new works. */
export function createFollows() {
  const follows = new Map(
    firstFollows.map(([follower, followed]) => [`${follower} ${followed}`, { isTold: true }]),
  );
  const key = (follower: string, followed: string) => `${follower} ${followed}`;
  const pick = (side: 0 | 1, zorliUid: string) =>
    [...follows.keys()]
      .map((pair) => pair.split(" ") as [string, string])
      .filter((pair) => pair[side] === zorliUid)
      .map((pair) => pair[side === 0 ? 1 : 0]);
  return {
    get: (follower: string, followed: string) => follows.get(key(follower, followed)),
    set: (follower: string, followed: string, isTold: boolean) =>
      follows.set(key(follower, followed), { isTold }),
    remove: (follower: string, followed: string) => follows.delete(key(follower, followed)),
    followersOf: (zorliUid: string) => pick(1, zorliUid),
    followedBy: (zorliUid: string) => pick(0, zorliUid),
  };
}
