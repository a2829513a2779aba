/*
 * Builds the account menu as data: sections with rows, each with its text, picture and action. The
 * store's type, the number of stores and the feature flags decide what shows and how it is worded.
 * Everything is listed first with an `isHidden` mark, and one filter at the end drops what is
 * marked, so the component that draws the result needs no conditions. Rows navigate by themselves,
 * except log-out, which calls back to the caller.
 */
import { type ComponentType, useMemo } from 'react';

import { permissions } from '@/config/constants/stores';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import * as icons from '@/features/account/components/AccountMenu/icons';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import type { Translations } from '@/translations/useTranslation';

/**
 * `id` is the stable key; `name` is translated text and changes with the language.
 */
interface MenuRow {
  id: string;
  name: string;
  /**
   * A component type, not an element: the row creates it, so its identity has to stay the same
   * between renders.
   */
  Image: ComponentType;
  onPress: () => void;
  /**
   * Left out means visible.
   */
  isHidden?: boolean;
}

/**
 * Hiding a section drops its rows as well, whatever their own marks say.
 */
interface MenuSection {
  id: string;
  title: string;
  rows: MenuRow[];
  isHidden?: boolean;
}

export interface AccountMenuInput {
  translate: Translations['Translate'];
  /** What the current store may do: "CE", "DO" or "CEDO". */
  storeType?: string;
  /**
   * While it is undefined the row reads as plural: undefined gives "your stores", 0 and 1 give
   * "your store", 2 or more the plural again.
   */
  storeLength?: number;
  /** The picture before the loyalty club's row. */
  aboutClubLoyaltLogo: string;
}

/** The rows that the user, the store and the market have, and where they lead. */
export function useAccountMenu(
  { translate: texts, storeType, storeLength, aboutClubLoyaltLogo }: AccountMenuInput,
  askToLogOut: () => void,
): MenuSection[] {
  const { RedirectToView } = useNavigate();
  const flags = useFeatureFlagHook();
  const { accountMenu_policyListView } = useLocalFeatureFlag();
  // Either flag is enough to lead to the legal menu; with neither, the row opens the `htmlContent`
  // view.
  const hasLegalMenu = accountMenu_policyListView || flags.LegalPolicy_ShowCookiePreference;
  // `clubLogo` makes a new component type on each call. Without the memo every render would hand
  // React a different type, and the picture would be unmounted and loaded into a new one. Only a
  // new address may change it.
  const ClubLogo = useMemo(() => icons.clubLogo(aboutClubLoyaltLogo), [aboutClubLoyaltLogo]);

  // The order here is the order on the screen. `storeType` matters twice: a "CE" store sees
  // invoices where others see orders, and a "DO" store has no rewards section. With "CEDO" or an
  // unknown type, orders and rewards both appear.
  const sections: MenuSection[] = [
    {
      id: 'account',
      title: texts.AccountView_account,
      rows: [
        {
          id: 'profile',
          name: texts.AccountView_your_profile,
          Image: icons.Profile,
          onPress: () => RedirectToView(views.editProfile),
        },
        {
          id: 'stores',
          name:
            storeLength !== undefined && storeLength < 2
              ? texts.MyStoreView_your_store
              : texts.MyProfileView_your_stores,
          Image: icons.Stores,
          onPress: () => RedirectToView(views.myStores),
        },
      ],
    },
    {
      id: 'orders',
      title: texts.AccountView_order_history,
      rows: [
        {
          id: 'orders',
          name: storeType === permissions.CE ? texts.AccountView_your_invoices : texts.AccountView_your_orders,
          Image: icons.Orders,
          // Hands the store's type on as it is, so it may be undefined.
          onPress: () => RedirectToView(views.orderHistory, { permission: storeType }),
        },
      ],
    },
    {
      id: 'rewards',
      title: texts.AccountView_reward_history,
      isHidden: storeType === permissions.DO,
      rows: [
        {
          id: 'club',
          name: texts.AboutLumora_about_lumora,
          Image: ClubLogo,
          // The only row with a condition of its own. The other two rows keep the section from
          // being empty when it is hidden.
          onPress: () => RedirectToView(views.aboutLumora),
          isHidden: !flags.ClubLoyalty_Program,
        },
        {
          id: 'points',
          name: texts.AccountView_points_breakdown,
          Image: icons.Points,
          onPress: () => RedirectToView(views.pointsBreakdown),
        },
        {
          id: 'rewards',
          name: texts.AccountView_your_rewards,
          Image: icons.Rewards,
          onPress: () => RedirectToView(views.yourRewardsView),
        },
      ],
    },
    {
      id: 'settings',
      title: texts.AccountView_settings,
      rows: [
        {
          id: 'notifications',
          name: texts.AccountView_notifications,
          Image: icons.Notifications,
          onPress: () => RedirectToView(views.settingNotification),
        },
        {
          id: 'legal',
          name: texts.AccountView_legal_policy,
          Image: icons.Legal,
          onPress: () => RedirectToView(hasLegalMenu ? views.legalPolicy : views.htmlContent),
        },
        { id: 'logOut', name: texts.AccountView_log_out, Image: icons.LogOut, onPress: askToLogOut },
      ],
    },
    {
      id: 'help',
      title: texts.AccountView_need_help,
      isHidden: !flags.Profile_NeedHelpRequired,
      rows: [
        {
          id: 'faq',
          name: texts.AccountView_answer_to_your_questions,
          Image: icons.Faq,
          onPress: () => RedirectToView(views.faq),
        },
      ],
    },
  ];

  // Sections go first, then rows of those that remain. The copies leave the lists above untouched.
  // Rows are not counted afterwards, so a section whose rows could all be hidden would show a bare
  // title; it needs its own `isHidden`.
  return sections
    .filter(section => !section.isHidden)
    .map(section => ({ ...section, rows: section.rows.filter(row => !row.isHidden) }));
}
