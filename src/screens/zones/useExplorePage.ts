import { openPage } from '../../services/navigation';
import { setFanzoneTabIndex } from '../../store/fanzone';
import { useDispatch } from '../../store/hooks';

/** The way to the fan zones that can be found, from wherever there are none yet. */
export function useExplorePage() {
  const dispatch = useDispatch();
  return () => {
    dispatch(setFanzoneTabIndex(0));
    openPage('Fanzone');
  };
}
