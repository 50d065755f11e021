import type { ContentCategory } from "@/lib/contentCategory";
import type { World } from "../../world";
import { createAlarms } from "../alarms/createAlarms";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { createFollows } from "../follows/createFollows";

/** Who wishes to hear of an author's new works does. */
export function tellFollowers(world: World, type: ContentCategory, work: StoredStory | StoredCharacter) {
  const { zorliUid, nickname } = work.creator;
  const follows = world.part(createFollows);
  const link = type === "story" ? "info" : "single-character";
  for (const follower of follows.followersOf(zorliUid)) {
    const userId = world.profiles.ofAccount(follower)?.userId;
    if (userId && follows.get(follower, zorliUid)?.isTold)
      world.part(createAlarms).add(userId, {
        push: { title: `${nickname}님의 신작이 나왔어요`, body: work.name },
        appLink: `zorlicharacter://${link}/${work._id}`,
      });
  }
}
