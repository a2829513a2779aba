import type { Phone } from './openPhone';

const phoneField = /^txt_input_field_phone(-input-field)?$/;
const submit = /^(vw_login_btn|next-step-button)$/;

/** From the splash, through any layout of the log-in. Where every longer walk begins. */
export async function walkToHome({ site, screen, find, press, type }: Phone, mobile: string) {
  await press('btn_login_text');
  await find(new RegExp(`${phoneField.source}|^phone-sign-button$`));
  if (screen.queryByTestId('phone-sign-button')) {
    await press('phone-sign-button');
    await press(submit);
  }
  await type(phoneField, mobile);
  // All users of the sandbox have this password.
  await type(/^txt_login_field_password(-input-field)?$/, 'Snacks2024');
  await press(submit);
  // The points for a first sign-in are announced, unless a survey comes first.
  const user = site.world.users.find(({ customer }) => customer.phone === mobile);
  if (user?.customer.contact[0]?.surveyCompleted) {
    await find('login_points_popup');
    await press('touchable_text_container');
  }
  await find('home_view_header');
}
