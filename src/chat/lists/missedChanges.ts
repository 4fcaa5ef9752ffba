type Change<Row> = (rows: Row[]) => Row[];

/** A page that is on its way may not know what is told meanwhile: such changes are made to it, too. */
export function missedChanges<Row>() {
  let missed: Change<Row>[] | undefined;
  return {
    note: (change: Change<Row>) => void missed?.push(change),
    /** Called as a page is asked for. What comes back brings its rows up to date. */
    begin() {
      const changes: Change<Row>[] = (missed = []);
      return (rows: Row[]) => {
        if (missed === changes) missed = undefined;
        return changes.reduce((before, change) => change(before), rows);
      };
    },
  };
}
