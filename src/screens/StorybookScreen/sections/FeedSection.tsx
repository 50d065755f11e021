/*
 * Shows one person's feed inside a page with a single tab, and lets two buttons switch between a
 * fixed author and the user's own profile.
 */
import { useState } from "react";
import { View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TabbedPage } from "@/components/common/tabs/page/TabbedPage";
import { FeedList } from "@/components/feeds/FeedList";
import { useMyProfile } from "@/features/userProfile/useMyProfile";

const AUTHOR = { userId: "user-nari", zorliUid: "nari" };

/**
 * The page is keyed by userId, so switching to another person remounts it and no state inside it
 * carries over. The index can stay at 0 with an ignored change handler because there is only one
 * tab.
 */
export default function FeedSection() {
  const { profile: own } = useMyProfile();
  const [isOwn, setOwn] = useState(false);
  // Until the own profile is there, this still gives AUTHOR: with isOwn true and own undefined,
  // person.userId is "user-nari".
  const person = (isOwn && own) || AUTHOR;
  return (
    <View style={{ height: 640, marginHorizontal: -20 }}>
      <HStack gap={8} ph={16}>
        <Button size="small" variant="outline" label="나리나리" onPress={() => setOwn(false)} />
        <Button size="small" variant="outline" label="내 피드" onPress={() => setOwn(true)} />
      </HStack>
      <TabbedPage
        key={person.userId}
        header={<View style={{ height: 40 }} />}
        index={0}
        onIndexChange={() => {}}
        tabs={[
          {
            key: "feeds",
            title: "피드",
            page: <FeedList isMyProfile={isOwn} userProfile={person} zorliUid={person.zorliUid} />,
          },
        ]}
      />
    </View>
  );
}
