/*
 * Reports a hub shortcut under one of the fixed report types, by its hub id.
 */
import type { ShortcutReportType } from "@/features/shortcuts/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const reportShortcutCommand = ({ id, reportType }: { id: string; reportType: ShortcutReportType }) =>
  ApiInstance.TavioGen.post(apiPath`/shortcut-commands/hub/${id}/report`, { reportType });
