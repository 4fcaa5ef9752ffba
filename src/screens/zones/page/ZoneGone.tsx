import { ListEmptyComponent } from '../../../components/lists/ListEmptyComponent';

/** Stands in for the page of a fan zone that is no more, or that the viewer may not see. */
export const ZoneGone = () => (
  <ListEmptyComponent icon="feedEmpty" title="This fan zone is unavailable." />
);
