import { useEffect } from "react";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { AssignmentList } from "./AssignmentList";
import { createAssignmentLog, useAssignment } from "./useAssignment";

const SCREEN_NAME = "AssignmentScreen";

export default function AssignmentScreen() {
  const assignment = useAssignment(SCREEN_NAME);
  useEffect(() => void createAssignmentLog(SCREEN_NAME).viewPage(), []);
  return (
    <ScreenLayout>
      <TopNavigation back title="활동 배지" />
      <AssignmentList {...assignment} />
    </ScreenLayout>
  );
}
