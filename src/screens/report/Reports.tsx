/*
 * Fetches the reports anew when `of` changes and keeps them in state, where undefined means not
 * loaded and an empty array means that none were found.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useErrand } from '../../components/useErrand';
import { result } from '../../store/request';
import type { HttpReply } from '../../types/api';
import type { Id, ReportEntry } from '../../types/records';
import { TotalReports } from './TotalReports';

type ReportsProps = {
  /** The post or the fan zone. Without it nothing shows. */
  of?: Id;
  fetchReports: (id: Id) => Promise<HttpReply<{ result: ReportEntry[] }>>;
  onClose: () => void;
};

/** Loads who reported something, and shows it. */
export function Reports({ of, fetchReports, onClose }: ReportsProps) {
  const [reports, setReports] = useState<ReportEntry[]>();
  const { run } = useErrand(of);

  // As an effect event it isn't a dependency, so a new `fetchReports` on a later render doesn't
  // fetch again.
  const load = useEffectEvent((id: Id) =>
    run(async () => {
      const found = result(await fetchReports(id));
      return () => setReports(found ?? []);
    }),
  );
  useEffect(() => {
    if (of) load(of);
    // Clears the old reports before another id loads.
    return () => setReports(undefined);
  }, [of]);

  return <TotalReports isVisible={reports !== undefined} onClose={onClose} reports={reports} />;
}
