import { useEffect, useEffectEvent, useState } from 'react';

import { postcardReportDetailsApi } from '../../api/posts';
import { useErrand } from '../../components/useErrand';
import { result } from '../../store/request';
import type { Id, ReportEntry } from '../../types/records';
import { TotalReports } from './TotalReports';

type PostReportsProps = { postcard?: Id; onClose: () => void };

/** Who reported the post that is named. */
export function PostReports({ postcard, onClose }: PostReportsProps) {
  const [reports, setReports] = useState<ReportEntry[]>();
  const { run } = useErrand(postcard);

  const load = useEffectEvent((id: Id) =>
    run(async () => {
      const found = result(await postcardReportDetailsApi(id));
      return () => setReports(found ?? []);
    }),
  );
  useEffect(() => {
    if (postcard) load(postcard);
    return () => setReports(undefined);
  }, [postcard]);

  return <TotalReports isVisible={reports !== undefined} onClose={onClose} reports={reports} />;
}
