import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { Input } from "@/components/common/design/Input";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { wait } from "@/lib/wait";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { Example } from "../Example";

async function ask() {
  const answer = await showDialog({
    title: "저장하지 않고 나갈까요?",
    description: "지금까지 고친 내용이 사라져요.",
    primaryLabel: "나가기",
    secondaryLabel: "계속 쓰기",
  });
  return answer === "primary";
}

/** The guard needs a second page, since the first can't go back. */
export function LeaveExample() {
  const { push } = useRootNavigation();
  const [text, setText] = useState("");
  const leave = useLeaveGuard({ isOn: text !== "", ask });
  const save = async () => {
    await wait(200);
    leave();
  };
  return (
    <Example title="useLeaveGuard" column>
      <Button label="한 장 더 열기" variant="outline" onPress={() => push("StorybookScreen")} />
      <Input accessibilityLabel="소개" placeholder="소개" value={text} onChangeText={setText} />
      <Button label="저장" onPress={() => void save()} />
    </Example>
  );
}
