import { Loader } from '@/components/atoms/Loader';
import { views } from '@/config/routes/views';
import { useAwaitedAnswer } from '@/hooks/navigation/useAwaitedAnswer';
import { useCurrentRoute } from '@/hooks/navigation/useCurrentRoute';
import { useAppSelector } from '@/state/hooks';

/** Lies over every screen but the splash, which has a loader of its own. */
export function GlobalLoader() {
  const loading = useAppSelector(state => state.global.loading);
  const isShown = useCurrentRoute() !== views.splash && loading;
  useAwaitedAnswer(isShown);
  return <Loader loading={isShown} withModal={false} />;
}
