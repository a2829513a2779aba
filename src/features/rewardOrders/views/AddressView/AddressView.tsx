/*
 * Shows the form for adding or editing a delivery address. useAddress holds the values, checks,
 * place lists and saving, and the view only lays them out: two local helpers turn a field name
 * into a typed input or a dropdown bound to the same form. In Turkey the places are picked from
 * lists, elsewhere they are typed.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { Loader } from '@/components/atoms';
import { EmptyList } from '@/components/molecules';
import type { InputFieldProps } from '@/components/molecules/InputField/InputField';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { ProfileScreen } from '@/features/account/components/ProfileScreen';
import { EntryField } from '@/features/codes/components/EntryField';
import { type AddressFormValues, type PlaceLevel, placeLevels } from '@/features/rewardOrders/address/addressForm';
import { DropdownField } from '@/features/rewardOrders/components/DropdownField';
import { SectionTitle } from '@/features/rewardOrders/components/SectionTitle';
import { StepIndicatorView } from '@/features/rewardOrders/components/StepIndicatorView';
import { SubmitButton } from '@/features/rewardOrders/components/SubmitButton';
import { useAddress } from '@/features/rewardOrders/hooks/address/useAddress';
import { useTranslate, useValidation } from '@/hooks';

import { styles } from './styles';

/**
 * The order here is the order on screen. The literal types let keys such as Address_city_title be
 * checked against the translations.
 */
const typedPlaces = ['district', 'city', 'province'] as const;

export function AddressView() {
  const { params } = useRoute<RouteProp<RouteParameters, 'Address'>>();
  // The length of the social id is also its switch: zero or undefined hides the field, any other
  // value limits the input. The double negation below matters, as a bare 0 would be rendered as
  // text outside a Text element, which React Native does not allow.
  const { form, checks, socialIdLength, ...address } = useAddress(params);
  const { AddressViewTranslation: texts, PlaceRewardOrderViewTranslation: orderTexts, Translate } = useTranslate();
  const { ValidationMessage: messages } = useValidation();

  // Called as a plain function, not used as a component: a component defined in here would be a
  // new type on each render, and its input would be mounted afresh and lose focus. The name serves
  // as form key, check, list key and test id. A given typing replaces the whole default, so the
  // phone field passes no length of 50.
  const field = (
    name: keyof AddressFormValues,
    title: string,
    placeholder: string,
    typing: Pick<InputFieldProps, 'keyboardType' | 'length'> = { length: 50 },
  ) => (
    <EntryField
      key={name}
      {...typing}
      form={form}
      name={name}
      check={checks[name]}
      title={title}
      placeholder={placeholder}
      fsClass="fs-mask"
      testID={`txt_address_${name}`}
    />
  );

  // The level picks title, placeholder, message and options alike, so a new level needs an entry
  // in each of them. Each choice is reported to the hook by its level.
  const dropdown = (level: PlaceLevel) => (
    <DropdownField
      key={level}
      form={form}
      name={level}
      title={texts[`Address_${level}_title`]}
      placeholder={texts[`Address_select_${level}_placeholder`]}
      required={messages[`${level}Required`]}
      options={address.lists[level]}
      onChoose={() => address.handlePlaceChange(level)}
      testID={`dropdown_address_${level}`}
    />
  );

  // The name of the given address decides on the title, so an address without one is headed as
  // new. Saving stays disabled until the hook calls the form valid.
  return (
    <ProfileScreen
      title={params.address?.name ? texts.Edit_address : texts.Add_new_address}
      popups={<Loader loading={address.isLoading} />}
      testID="vw_address_container"
    >
      <StepIndicatorView />
      <View style={styles.form}>
        <SectionTitle title={texts.Address_summary_header} />
        {field('name', texts.Address_name_and_surname_title, texts.Address_name_and_surname_placeholder)}
        {!!socialIdLength &&
          field(
            'socialId',
            orderTexts.RewardOrderSummary_id_number_title,
            orderTexts.RewardOrderSummary_id_number_placeholder,
            {
              keyboardType: 'numeric',
              length: socialIdLength,
            },
          )}
        {field('phone', texts.Address_phone_title, texts.Address_enter_phone_placeholder, { keyboardType: 'numeric' })}
        <SectionTitle title={texts.Address_information_label} />
        {field('addressLine', texts.Address_address_line_title, texts.Address_enter_address_line_placeholder)}
        {field('buildingNumber', texts.Address_building_number_title, texts.Address_enter_building_number_placeholder)}
        <EmptyList isCompact loadState={address.loadState} />
        {address.isTurkey
          ? placeLevels.map(dropdown)
          : typedPlaces.map(level =>
              field(level, texts[`Address_${level}_title`], texts[`Address_enter_${level}_placeholder`]),
            )}
        {field('postalCode', texts.Address_postal_code, texts.Address_postal_code_placeholder)}
        <View style={styles.save}>
          <SubmitButton
            title={Translate.Profile_save_changes}
            disabled={!address.isValid}
            onPress={address.handleSaveDetails}
            testID="btn_save_address"
          />
        </View>
      </View>
    </ProfileScreen>
  );
}
