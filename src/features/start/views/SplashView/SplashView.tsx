/*
 * Draws what `useSplash` reports: the logo, the loader while something is loading, and the message
 * when the start has failed. It holds no logic of its own; loading, moving on and starting anew
 * all happen in the hook.
 */
import { View } from 'react-native';

import { Loader } from '@/components/atoms/Loader';
import { ConfirmationModalView } from '@/components/organisms/ConfirmationModalView';
import { modalViews } from '@/config/routes/views';
import { useSplash } from '@/features/start/hooks/useSplash';
import { useHasBeen } from '@/hooks/timing/useHasBeen';
import { Animation } from '@/platform/animation';

import { styles } from './styles';

/** The first screen of every start: the market's logo, while what the app can't do without is loaded. */
export function SplashView() {
  const { isLoading, logo, failure } = useSplash();
  // Keeps the modal out of the tree until a failure has shown. Its `visible` flag, texts and close
  // handlers all arrive through the spread of `failure`.
  const hasFailed = useHasBeen(failure.visible);
  return (
    <View testID="main_splash_container" style={styles.screen}>
      <View testID="vw_splash_logo_container" style={styles.logo}>
        <Animation source={logo} autoPlay loop={false} style={styles.logo} testID="img_splash_logo" />
      </View>
      <View testID="vw_splash_loader_container" style={styles.loader}>
        <Loader loading={isLoading} withModal={false} type={Loader.Types.COMPACT} size={Loader.Size.LARGE} />
      </View>
      {hasFailed && <ConfirmationModalView.Wrapper {...failure} routeName={modalViews.showTimeoutErrorPopUp} />}
    </View>
  );
}
