import { useTimeouts } from '../useTimeouts';
import { isAnySheetDrawn } from './ActionSheet';

/** A sheet needs this long to be gone, in milliseconds. Then the next thing may come. */
const GONE_AFTER = 500;
/** A busy phone needs longer: so often it is looked after, in milliseconds. */
const LOOK_AGAIN = 50;

/** For the next step after a sheet: an iPhone opens no window while another one is closing. */
export function useAfterSheet() {
  const { after, cancel } = useTimeouts();
  const afterSheet = (step: () => void) => {
    const takeStep = () => (isAnySheetDrawn() ? after(LOOK_AGAIN, takeStep) : step());
    after(GONE_AFTER, takeStep);
  };
  return { afterSheet, cancel };
}
