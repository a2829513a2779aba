/*
 * Bundles the loading flag, the texts, the links and a few store actions for the screens. The
 * actions are made once per store and read the state when they are called, while the text
 * functions are bound to the table and language of a render and are made anew when either changes.
 * The functions that need neither stand outside the hook, so their identity never changes.
 */
import { memo, type ReactNode, useMemo, useState } from 'react';
import { useStore } from 'react-redux';

import { useEnv } from '@/config/build';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { apiLoadingStart, apiLoadingStop, handleIsStoreChangedAction } from '@/state/global/actions';
import type { StoreChanged, TranslationTable } from '@/state/global/types';
import { useAppSelector } from '@/state/hooks';
import type { AppStore } from '@/state/store';
import { getTranslationObject, getTranslationValue } from '@/translations/lookup';
import { commonTexts } from '@/translations/texts/common';
import { parseBoldMessageTemplateUtil } from '@/utils/boldMessages';

/**
 * Gives the store itself and subscribes to nothing; redrawing is left to the selectors.
 */
const useAppStore = useStore.withTypes<AppStore>();

/**
 * `item` is compared by identity. A record changed in place, or children that depend on anything
 * besides it, would leave the old row on screen.
 */
interface Row {
  item: unknown;
  children: ReactNode;
}

/** Draws a list's row again only when it gets another record. */
const MemoizedRow = memo(
  ({ children }: Row) => children,
  (before, after) => before.item === after.item,
);

/**
 * Strips hyphens, parentheses and spaces only: '+48 (22) 123-45-67' becomes 'tel:+48221234567',
 * while a dot would stay.
 */
const onPressMobileNumberClick = (number: string | null | undefined): void => {
  if (number) links.open(`tel:${number.replace(/[-() ]/g, '')}`);
};

/**
 * Passes the address on as it stands; no scheme is put before it here.
 */
const onEmailClick = (address: string | null | undefined): void => {
  if (address) links.open(address);
};

const parseBoldMessageTemplate = (template: string) => parseBoldMessageTemplateUtil(template);

/**
 * Binds both lookups to one table and one language, so a result is good only as long as these are
 * current. `useGlobal` renews it through its memo, `tellOfFailure` makes one for each failure.
 */
function textsOf(table: TranslationTable, currentLanguage: string | undefined) {
  const { API_SITE_ID: site_id } = useEnv();
  return {
    /** The text of a key as the content team knows it. */
    handleTranslation: ({ placeHolder, endsWith }: { placeHolder: string; endsWith?: string }) =>
      getTranslationValue({ currentLanguage, allTransData: table, placeHolder, site_id, endsWith }),
    // Takes no language, yet changes with it, because both functions come from one call.
    fetchTranslationObject: (key: string) => getTranslationObject(table, key, site_id),
  };
}

/**
 * Takes the store rather than values from a render, so the actions can stay the same while the
 * state moves on.
 */
function actionsOf({ dispatch, getState }: AppStore) {
  const tellOfFailure = () => {
    // Read only now: the language can have changed while the attempts to open were awaited.
    const { translation, currentLanguage } = getState().global;
    const { handleTranslation } = textsOf(translation, currentLanguage);
    showAlert(
      handleTranslation({ placeHolder: commonTexts.Helpline_external_link_failure_title }),
      handleTranslation({ placeHolder: commonTexts.Helpline_external_link_failure_message }),
    );
  };

  return {
    handleLoadingStart: () => {
      dispatch(apiLoadingStart());
    },
    handleLoadingStop: () => {
      dispatch(apiLoadingStop());
    },
    handleStoreChanged: (data: Partial<StoreChanged>) => {
      dispatch(handleIsStoreChangedAction({ data }));
    },
    /** Opens the fallback where the device can't open the address. */
    handleOpenUrl: async (address: string | null | undefined, fallback?: string | null): Promise<void> => {
      // Asking first would not do: Android denies knowing every app that the manifest does not name.
      if (address && (await links.open(address))) return;
      // Reached at once when the address is null or empty, so '' with a good fallback makes one
      // attempt. With neither, the user gets the alert straight away.
      if (fallback && (await links.open(fallback))) return;
      tellOfFailure();
    },
  };
}

/** What every screen needs now and then. Only the two text functions change, and only with the language or its texts. */
export function useGlobal() {
  const store = useAppStore();
  const loading = useAppSelector(state => state.global.loading);
  const language = useAppSelector(state => state.global.currentLanguage);
  const table = useAppSelector(state => state.global.translation);
  const [imagePickerVisible, setImagePickerVisible] = useState(false);

  const actions = useMemo(() => actionsOf(store), [store]);
  const texts = useMemo(() => textsOf(table, language), [table, language]);

  // This object is new with each render. Effects and memos should depend on its members, not on
  // the whole.
  return {
    loading,
    ...actions,
    ...texts,
    parseBoldMessageTemplate,
    onPressMobileNumberClick,
    onEmailClick,
    MemoizedRow,
    UseMemoFlatListRenderItem: MemoizedRow,
    imagePickerVisible,
    setImagePickerVisible,
  };
}
