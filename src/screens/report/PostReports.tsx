/*
 * Ties the list of reporters to the request for a post's reports; fetching, showing and closing
 * are left to `TotalReports`.
 */
import { postcardReportDetailsApi } from '../../api/posts';
import type { Id } from '../../types/records';
import { TotalReports } from './TotalReports';

type PostReportsProps = { postcard?: Id; onClose: () => void };

/** Who reported the post that is named. */
export const PostReports = ({ postcard, onClose }: PostReportsProps) => (
  <TotalReports of={postcard} fetchReports={postcardReportDetailsApi} onClose={onClose} />
);
