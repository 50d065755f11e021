/*
 * Examples for platform features: picking a date, sharing text or a file, and playing an
 * animation. The three are independent, and each holds its result in local state and prints it in
 * a Typo with a testID, where a test can read it.
 */
import { useState } from "react";
import { View } from "react-native";
import threeDots from "@/assets/animations/threeDots.json";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { Animation } from "@/platform/Animation";
import { DatePicker } from "@/platform/datePicker/DatePicker";
import { shareFile, shareText } from "@/platform/share";
import { Example } from "./Example";

function DateExample() {
  const { isDark } = useColors();
  // A leap day, valid because 2000 is divisible by 400. The value, like `min` and `max`, is a
  // year-month-day string.
  const [day, setDay] = useState("2000-02-29");
  return (
    <Example title="DatePicker">
      <DatePicker
        label="생일"
        value={day}
        min="1920-01-01"
        max="2026-12-31"
        isDark={isDark}
        onChange={setDay}
      />
      <Typo testID="day">{day}</Typo>
    </Example>
  );
}

const FILE = {
  name: "비 오는 날.txt",
  type: "text/plain",
  text: "비 오는 날의 대화\n\n우산은 하나뿐이었다.",
};

function SharingExample() {
  // Holds the result of the latest share, whether text or file; it is empty until one resolves.
  const [end, setEnd] = useState("");
  const pressText = async () =>
    setEnd(await shareText({ text: "같이 읽어요", url: "https://example.com/a" }));
  const pressFile = async () => setEnd(await shareFile(FILE));
  return (
    <Example title="shareText, shareFile">
      <Button label="글 공유" onPress={() => void pressText()} />
      <Button label="파일 공유" onPress={() => void pressFile()} />
      <Typo testID="shared">{end}</Typo>
    </Example>
  );
}

function AnimationExample() {
  // Counts ends of the second animation; the looped one has no onEnd. The updater form adds to the
  // current count, so an older callback can't write back a stale number.
  const [ends, setEnds] = useState(0);
  return (
    <Example title="Animation">
      <View testID="looped">
        <Animation source={threeDots} width={120} height={100} loop />
      </View>
      <View testID="once">
        <Animation source={threeDots} width={120} height={100} onEnd={() => setEnds((count) => count + 1)} />
      </View>
      <Typo testID="ends">{ends}</Typo>
    </Example>
  );
}

export default function DeviceSection() {
  return (
    <>
      <DateExample />
      <SharingExample />
      <AnimationExample />
    </>
  );
}
