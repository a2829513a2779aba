/*
 * Stands between the start of the app and its screens, and draws one of three things: a loader
 * while the version is checked, the request to update, or its children. useAppUpdate makes the
 * decision and this component only draws it. The children are not mounted until the check has let
 * them through, so nothing in them can run earlier.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/atoms/Loader';
import { UpdateModalPopup } from '@/components/organisms/UpdateModalPopup';
import { AppImagesId } from '@/config/constants/images';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';
import { color } from '@/theme';

import { useAppUpdate } from './useAppUpdate';

/** The first start has no translations yet, and this message has no way round it. */
const builtIn = {
  title: 'Update available',
  text: 'A newer version of the app is ready. Please update to go on.',
  button: 'Download',
};

/** Shows the app only when this version of it may be used. */
export function AppUpdateListener({ children }: { children: ReactNode }) {
  const { loading, showUpdatePopUp, handleConfirmUpdatePopup } = useAppUpdate();
  const { Translate } = useTranslate();
  const { getAppImagesById } = useAppImage();

  // Comes before the test below, because showUpdatePopUp is false during the check too and the app
  // would flash up before the request to update.
  if (loading) {
    return (
      <View style={styles.checking}>
        <Loader loading withModal={false} type={Loader.Types.COMPACT} />
      </View>
    );
  }
  if (!showUpdatePopUp) return children;
  // The popup gets no handler for closing. `||` and not `??` picks the texts, so an empty
  // translation gives way to the built-in one as well, while `?? undefined` turns a null picture
  // into a prop that is not set.
  return (
    <UpdateModalPopup
      visible
      imgSourceUrl={getAppImagesById(AppImagesId.UpdateAvailableImage) ?? undefined}
      titleText={Translate.AccountView_App_update || builtIn.title}
      descriptionText={Translate.AccountView_Update_app_text || builtIn.text}
      buttonText={Translate.AccountView_App_download || builtIn.button}
      onConfirm={handleConfirmUpdatePopup}
    />
  );
}

const styles = StyleSheet.create({
  checking: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color._WHITE },
});
