/**
 * Holds the remote keys of texts that are not tied to one area of the app, grouped in records. The
 * values are keys and not wording: the lookup puts the market's prefix before them where the
 * market has one, so "page.title" is tried as "MX.page.title" for Mexico and then as it stands.
 * Code goes by the property name and the table by the string, so a property can be renamed freely
 * within the code, but a string only together with the table. The useTranslation test flattens the
 * exports of this module and asks for English wording for each key, so an export has to be a
 * record of strings.
 */
export const Page = {
  title: 'page.title',
} as const;

/**
 * The lookup is a plain property access and minds letter case: "Footer.region_text" and
 * "footer.subtitle" begin differently and must stay so. `as const` keeps each key a literal type
 * and its property read-only.
 */
export const Footer = {
  footer_subtitle: 'footer.subtitle',
  footer_text: 'Footer_text',
  cookies_policy: 'cookies_policy',
  footer_region_text: 'Footer.region_text',
} as const;

/**
 * The keys come from several groups: "co.common.helpline.", "common.helpline.", "helpline.",
 * "Helpline." and "web.". The leading "co." is part of the key itself and not the prefix the
 * lookup adds, so Mexico's own wording of the number would stand under
 * "MX.co.common.helpline.number". A key cannot be worked out from its property name: `text_Header`
 * reads "helpline.contact_helpline_label", and `text_time` and `text_time_full` lie in different
 * groups.
 */
export const Helpline = {
  number: 'co.common.helpline.number',
  extension: 'co.common.helpline.extension',
  line_icon_text: 'co.common.helpline.line_icon_text',
  text: 'co.common.helpline.text',
  email: 'co.common.helpline.email',
  emailSubject: 'common.helpline.emailSubject',
  text_time: 'co.common.helpline.text_time',
  title: 'co.common.helpline.title',
  text_Header: 'helpline.contact_helpline_label',
  call: 'helpline.call',
  call_center: 'helpline.call_center',
  call_help_center: 'helpline.call_help_center',
  Please_contact_to_the_helpline: 'Helpline.Please_contact_to_the_helpline',
  Call_our_helpline_for_further_assistance: 'Helpline.Call_our_helpline_for_further_assistance',
  text_time_full: 'web.helpline_text_time_full',
  helpline_modal_title: 'helpline.modal.title',
  helpline_whatsapp_message: 'helpline.whatsapp.message',
  helpline_whatsapp_title: 'helpline.whatsapp.title',
  helpline_whatsapp_failure_title: 'helpline.whatsapp.failure.title',
  helpline_whatsapp_failure_message: 'helpline.whatsapp.failure.message',
  helpline_external_link_failure_title: 'helpline.external_link.failure.title',
  helpline_external_link_failure_message: 'helpline.external_link.failure.message',
  helpline_routetype_error_text: 'helpline.routetype_error_text',
  helpline_routetype_error_title: 'helpline.routetype_error_title',
} as const;

/**
 * Portuguese and Portugal are two entries with a key each, so neither can replace the other. Name
 * and key differ in places: `thailLanguage` reads "language.thai".
 */
export const LanguageSelector = {
  yourLanguage: 'language.yourLanguage',
  dropdownSelectOption: 'language.select',
  englishLanguage: 'language.english',
  spanishLanguage: 'language.spanish',
  portugueseLanguage: 'language.portuguese',
  chineseLanguage: 'language.chinese',
  turkishLanguage: 'language.turkish',
  russiaLanguage: 'language.russia',
  romanianLanguage: 'language.romanian',
  portugalLanguage: 'language.portugal',
  thailLanguage: 'language.thai',
  polishLanguage: 'language.polish',
} as const;

/**
 * The spelling "internt" is in the key as well as in the name; the string has to match the table
 * letter for letter.
 */
export const NoInternet = {
  no_internet_title: 'nointernet.no_internet_title',
  no_internet_message: 'nointernet.no_internet_message',
  no_internt_try_again: 'nointernet.no_internt_try_again',
} as const;

/**
 * The group is repeated in the last part of each key, as in "exception.exception_title", so the
 * key is not simply the group and a short name.
 */
export const Exception = {
  exception_title: 'exception.exception_title',
  exception_message: 'exception.exception_message',
  exception_btn_text: 'exception.exception_btn_text',
} as const;

/**
 * A bare key with a capital and no group before it. "status" would be another key and find nothing
 * of this entry.
 */
export const Status = {
  status: 'Status',
} as const;

/**
 * Each key here equals its property name and has no group before it. Renaming a property to match
 * the other records must therefore leave its string alone. The orders by price and by alphabet
 * have a title and a description for either direction; relevance has one title and two
 * descriptions, the second for favourites.
 */
export const Sort = {
  sort_relevance_title: 'sort_relevance_title',
  sort_relevance_desc: 'sort_relevance_desc',
  sort_relevance_desc_favourites: 'sort_relevance_desc_favourites',
  sort_price_low_to_high_title: 'sort_price_low_to_high_title',
  sort_price_low_to_high_desc: 'sort_price_low_to_high_desc',
  sort_price_high_to_low_title: 'sort_price_high_to_low_title',
  sort_price_high_to_low_desc: 'sort_price_high_to_low_desc',
  sort_alpha_title: 'sort_alpha_title',
  sort_alpha_desc: 'sort_alpha_desc',
  sort_alpha_reverse_title: 'sort_alpha_reverse_title',
  sort_alpha_reverse_desc: 'sort_alpha_reverse_desc',
  sort_by_asc: 'sort_by_asc',
  sort_by_desc: 'sort_by_desc',
  sort_by: 'sort_by',
  sort_by_title: 'sort_by_title',
  sort_apply: 'sort_apply',
  sort_opt_relevance: 'sort_opt_relevance',
  sort_opt_lowhigh: 'sort_opt_lowhigh',
  sort_opt_highlow: 'sort_opt_highlow',
  sorted_by: 'sorted_by',
} as const;

/**
 * Most keys lie under "toast.", but those for switching sms, email and push notifications are
 * bare, and the one for an added store lies under "Store.AddStore.". Only sms has a further
 * message for being switched off. Adding "toast." to the bare keys would make the lookup miss
 * their entries.
 */
export const Toast = {
  points_promotion_toast_title: 'toast.points_promotion_toast_title',
  points_promotion_toast_message: 'toast.points_promotion_toast_message',
  promotion_toast_message: 'toast.promotion_toast_message',
  basket_expire_toast_title: 'toast.basket_expire_toast_title',
  basket_expire_toast_message: 'toast.basket_expire_toast_message',
  all_promotion_toast_message: 'toast.all_promotion_toast_message',
  product_already_present_toast_title: 'toast.product_already_present_toast_title',
  product_already_present_toast_message: 'toast.product_already_present_toast_message',
  sms_notifications_on: 'sms_notifications_on',
  sms_notifications_off: 'sms_notifications_off',
  email_notifications_on: 'email_notifications_on',
  email_notifications_off: 'email_notifications_off',
  sms_notifications_off_message: 'sms_notifications_off_message',
  push_notifications_on: 'push_notifications_on',
  push_notifications_off: 'push_notifications_off',
  layered_promotion_message: 'toast.layered_promotion_message',
  terms_and_condition_accepted: 'toast.terms_and_condition_accepted',
  data_privacy_policy_accepted: 'toast.data_privacy_policy_accepted',
  terms_and_data_privacy_policy_accepted: 'toast.terms_and_data_privacy_policy_accepted',
  terms_and_condition_toast_message: 'toast.terms_and_condition_toast_message',
  credit_block_button_title: 'toast.credit_block_button_title',
  credit_block_message: 'toast.credit_block_message',
  addStore_success: 'Store.AddStore.success',
} as const;

/**
 * The two buttons lie one level deeper, under "permission.settings.dialog.button.", while their
 * property names do not show that level.
 */
export const Permission = {
  permission_settings_dialog_title: 'permission.settings.dialog.title',
  permission_settings_dialog_description: 'permission.settings.dialog.description',
  permission_settings_dialog_open_settings: 'permission.settings.dialog.button.open_settings',
  permission_settings_dialog_cancel: 'permission.settings.dialog.button.cancel',
} as const;

/**
 * The property `anwser_to_your_questions` and its key "answer_to_your_questions" are spelled
 * differently. Callers need the first and the table the second, so neither can be copied from the
 * other.
 */
export const HelpBottomSheet = {
  anwser_to_your_questions: 'helpbottomsheet.answer_to_your_questions',
  customer_support: 'helpbottomsheet.customer_support',
  tooltip: 'helpbottomsheet.tooltip',
} as const;

/**
 * `web_clear` reads the bare key "Clear", outside the "calendar." group; the useTranslation test
 * pins that text as `CalendarTranslation.clear`.
 */
export const Calendar = {
  date_range: 'calendar.select_date_range',
  from: 'calendar.from',
  to: 'calendar.to',
  cancel: 'calendar.cancel',
  apply: 'calendar.apply',
  starting_date: 'calendar.starting_date',
  ending_date: 'calendar.ending_date',
  web_clear: 'Clear',
} as const;

/**
 * `select_date_range` is not the text of `Calendar.date_range`: this one reads
 * "month.or_select_date_range", that one "calendar.select_date_range". The two format entries have
 * bare keys.
 */
export const Month = {
  date: 'month.date',
  select_date_range: 'month.or_select_date_range',
  month_year: 'month_year_format',
  dd_mm_yyyy: 'dd_mm_yyyy',
} as const;

/**
 * The names write the number as a word and in the singular, the keys as a digit and in the plural:
 * `last_three_month` reads "rewardsMonth.last_3_months".
 */
export const RewardsMonthType = {
  current_month: 'rewardsMonth.this_month',
  last_three_month: 'rewardsMonth.last_3_months',
  last_six_month: 'rewardsMonth.last_6_months',
} as const;

/**
 * The keys count from 1, while `getMonth()` of a Date counts from 0: a date in March gives 2 and
 * needs "month.3". Keep the entries in calendar order, since `Object.values` follows the order of
 * declaration and the useTranslation test expects the resolved months from "month.1" to
 * "month.12".
 */
export const MonthNames = {
  january: 'month.1',
  february: 'month.2',
  march: 'month.3',
  april: 'month.4',
  may: 'month.5',
  june: 'month.6',
  july: 'month.7',
  august: 'month.8',
  september: 'month.9',
  october: 'month.10',
  november: 'month.11',
  december: 'month.12',
} as const;

/**
 * Numbered like the full names, one level deeper: March is "month.short.3" beside "month.3".
 */
export const MonthNamesShort = {
  january: 'month.short.1',
  february: 'month.short.2',
  march: 'month.short.3',
  april: 'month.short.4',
  may: 'month.short.5',
  june: 'month.short.6',
  july: 'month.short.7',
  august: 'month.short.8',
  september: 'month.short.9',
  october: 'month.short.10',
  november: 'month.short.11',
  december: 'month.short.12',
} as const;

/**
 * The week begins with Sunday as 1, while `getDay()` of a Date gives 0 for Sunday: a Wednesday
 * gives 3 and needs "weekDay.4". A calendar that begins on Monday has to reorder the days, not
 * renumber the keys.
 */
export const WeekDayNames = {
  sunday: 'weekDay.1',
  monday: 'weekDay.2',
  tuesday: 'weekDay.3',
  wednesday: 'weekDay.4',
  thursday: 'weekDay.5',
  friday: 'weekDay.6',
  saturday: 'weekDay.7',
} as const;

/**
 * Same numbers as the full names, so one index serves both: Wednesday is "weekDay.short.4".
 */
export const WeekDayNamesShort = {
  sunday: 'weekDay.short.1',
  monday: 'weekDay.short.2',
  tuesday: 'weekDay.short.3',
  wednesday: 'weekDay.short.4',
  thursday: 'weekDay.short.5',
  friday: 'weekDay.short.6',
  saturday: 'weekDay.short.7',
} as const;

/**
 * Here a key is "tab." and the property name, which holds for each of the entries.
 */
export const TabView = {
  home: 'tab.home',
  activity: 'tab.activity',
  rewards: 'tab.rewards',
  order: 'tab.order',
  basket: 'tab.basket',
  products: 'tab.products',
} as const;

/**
 * Declared under another name because a constant called Error would hide the built-in class in
 * this module. Numbered errors mostly come as a title and a description, but 128, 129, 130 and 132
 * have a title only, and 127, 131 and 133 have no entry, so code that builds a name from a number
 * must expect a gap. The numbers do not stand in order: 121 and 124 follow 112. Other entries
 * borrow keys from "order.", "authentication." and, for `something_went_wrong`, "authenticate.".
 */
const errorKeys = {
  error_title: 'Error',
  reset_new_password_text: 'authentication.reset_new_password_text',
  something_went_wrong: 'authenticate.something_went_wrong',
  credit_blocked: 'order.credit_blocked',
  sales_blocked: 'order.sales_blocked',
  credit_limit_exceeded: 'order.credit_limit_exceeded',
  customer_blocked: 'authentication.customer_blocked',
  customer_already_registered: 'authentication.customer_already_registered',
  error_title_general: 'error.error_title_general',
  error_description_general: 'error.error_description_general',
  error_title_100: 'error.error_title_100',
  error_description_100: 'error.error_description_100',
  error_title_101: 'error.error_title_101',
  error_description_101: 'error.error_description_101',
  error_title_102: 'error.error_title_102',
  error_description_102: 'error.error_description_102',
  error_title_103: 'error.error_title_103',
  error_description_103: 'error.error_description_103',
  error_title_104: 'error.error_title_104',
  error_description_104: 'error.error_description_104',
  error_title_105: 'error.error_title_105',
  error_description_105: 'error.error_description_105',
  error_title_106: 'error.error_title_106',
  error_description_106: 'error.error_description_106',
  error_title_107: 'error.error_title_107',
  error_description_107: 'error.error_description_107',
  error_title_108: 'error.error_title_108',
  error_description_108: 'error.error_description_108',
  error_title_109: 'error.error_title_109',
  error_description_109: 'error.error_description_109',
  error_title_110: 'error.error_title_110',
  error_description_110: 'error.error_description_110',
  error_title_111: 'error.error_title_111',
  error_description_111: 'error.error_description_111',
  error_title_112: 'error.error_title_112',
  error_description_112: 'error.error_description_112',
  error_title_121: 'error.error_title_121',
  error_description_121: 'error.error_description_121',
  error_title_124: 'error.error_title_124',
  error_description_124: 'error.error_description_124',
  error_title_113: 'error.error_title_113',
  error_description_113: 'error.error_description_113',
  error_title_114: 'error.error_title_114',
  error_description_114: 'error.error_description_114',
  error_title_134: 'error.error_title_134',
  error_description_134: 'error.error_description_134',
  error_title_115: 'error.error_title_115',
  error_description_115: 'error.error_description_115',
  error_title_116: 'error.error_title_116',
  error_description_116: 'error.error_description_116',
  error_title_117: 'error.error_title_117',
  error_description_117: 'error.error_description_117',
  error_title_118: 'error.error_title_118',
  error_description_118: 'error.error_description_118',
  error_title_119: 'error.error_title_119',
  error_description_119: 'error.error_description_119',
  error_title_120: 'error.error_title_120',
  error_description_120: 'error.error_description_120',
  error_title_122: 'error.error_title_122',
  error_description_122: 'error.error_description_122',
  error_title_123: 'error.error_title_123',
  error_description_123: 'error.error_description_123',
  error_title_128: 'error.error_title_128',
  error_title_129: 'error.error_title_129',
  error_title_130: 'error.error_title_130',
  error_title_132: 'error.error_title_132',
  error_title_401: 'error.error_title_401',
  error_description_401: 'error.error_description_401',
  error_title_125: 'error.error_title_125',
  error_description_125: 'error.error_description_125',
  error_title_126: 'error.error_title_126',
  error_description_126: 'error.error_description_126',
  error_api_timeout_closeBtn_title: 'error.error_api_timeout_closeBtn_title',
  terms_and_condition_warning_message: 'authentication.terms_and_condition_warning_message',
  data_privacy_policy_warning_message: 'authentication.data_privacy_policy_warning_message',
  data_additional_GDPR_warning_message: 'authentication.data_additional_GDPR_warning_message',
  data_privacy_notice_warning_message: 'authentication.data_privacy_notice_warning_message',
  data_terms_conditions_warning_message: 'authentication.data_terms_conditions_warning_message',
  error_characters_not_allowed: 'error.characters_not_allowed',
  error_store_already_exists: 'error.error_store_already_exists',
  error_incorrect_store_details: 'error.error_incorrect_store_details',
} as const;

/**
 * Importers see the name Error, which hides the built-in class in their module too unless they
 * rename it on import.
 */
export { errorKeys as Error };
