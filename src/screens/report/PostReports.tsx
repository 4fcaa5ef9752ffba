import { postcardReportDetailsApi } from '../../api/posts';
import type { Id } from '../../types/records';
import { Reports } from './Reports';

type PostReportsProps = { postcard?: Id; onClose: () => void };

/** Who reported the post that is named. */
export const PostReports = ({ postcard, onClose }: PostReportsProps) => (
  <Reports of={postcard} fetchReports={postcardReportDetailsApi} onClose={onClose} />
);
