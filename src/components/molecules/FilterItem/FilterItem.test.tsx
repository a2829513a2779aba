/*
 * Drives the filter body through a small owner that keeps the ticks, as a real page would. The
 * cases cover which sections are drawn again after a tick, how titles are written, and how chips
 * and rows change the same list.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { FilterItemRow } from '@/components/molecules/FilterItemRow';

import { FilterItem } from './FilterItem';

/**
 * A title's place gives its type: index 0 belongs to type 1 and index 3, "Size", to type 4.
 */
const titles = ['Brand', 'Sub-brand', 'Package', 'Size'];

function Owner() {
  // The only state. Rows and chips are both derived from it, so a tick shows in both places.
  const [ticks, setTicks] = useState<string[]>([]);
  // Makes new objects on every render, so sections can only be recognised as unchanged by their
  // content.
  const group = (parentId: number, ...ids: string[]) => ({
    filterTypeId: parentId,
    items: ids.map(id => ({
      parentId,
      id,
      title: id,
      imageUrl: parentId === 1 ? `https://pictures.test/${id}` : undefined,
      isSelected: ticks.includes(id),
      hasProductsInStock: true,
      isInteractionEnable: id !== 'GONE',
    })),
  });
  return (
    <FilterItem
      isCapitalize
      filtersList={[group(1, 'CRISPO', 'GONE'), group(4, 'XL')]}
      filterTitles={titles.map((filterTypeTitle, index) => ({ filterTypeId: index + 1, filterTypeTitle }))}
      currentLanguageCode="en"
      appliedFilters={[{ id: 'sort', isSorting: true }, ...ticks.map(id => ({ id, title: id }))]}
      handleCheckBoxClick={(_, { id }) => setTicks([...ticks, id])}
      handleFilterTagRemove={(_, { id }) => setTicks(ticks.filter(tick => tick !== id))}
    />
  );
}

const tick = (id: string) => fireEvent.press(screen.getByTestId(`checkbox_btn_${id}`));
/**
 * Cuts the common start off each id, so "filter_chipXL" becomes "XL", in the order on the screen.
 */
const chips = () => screen.getAllByTestId(/^filter_chip/).map(chip => chip.props.testID.replace('filter_chip', ''));

// Sections are closed at first, so both are opened to bring their rows onto the screen.
beforeEach(() => {
  render(<Owner />);
  fireEvent.press(screen.getByText('Brand'));
  fireEvent.press(screen.getByText('Size'));
});

test('a tick does not draw the other sections again, whose rows still reach the owner', () => {
  // The last row on the screen is XL, the only one in the last section.
  const sizeRow = () => screen.UNSAFE_getAllByType(FilterItemRow).at(-1)?.props;
  const drawn = sizeRow();
  tick('CRISPO');
  // The very same props object means that the row was not drawn again; a new drawing would have
  // made another.
  expect(sizeRow()).toBe(drawn);
  // This row still has the handler from before the first tick. If that handler saw the old list,
  // the result would be "sort" and "XL", without "CRISPO".
  tick('XL');
  expect(chips()).toEqual(['sort', 'CRISPO', 'XL']);
  expect(screen.getAllByTestId('icn_check_box_icon')).toHaveLength(2);
});

test('sizes keep their capitals, and a chip takes its tick back', () => {
  expect(screen.getByTestId('txt_filterItemCRISPO')).toHaveTextContent('Crispo');
  expect(screen.getByTestId('txt_filterItemXL')).toHaveTextContent('XL');
  tick('XL');
  // Finds the chip and not the row, since the chip writes "Xl" and the row keeps "XL".
  fireEvent.press(screen.getByText('Xl'));
  expect(chips()).toEqual(['sort']);
});

test('the picture of a row is named after it', () => {
  // Only the rows of type 1 have an address for a picture, so XL adds none.
  expect(screen.getAllByTestId(/^img_fast_image_/).map(picture => picture.props.testID)).toEqual([
    'img_fast_image_img_filterItemCRISPO',
    'img_fast_image_img_filterItemGONE',
  ]);
});

test('the words of a row tick it, unless it is out of reach', () => {
  fireEvent.press(screen.getByTestId('txt_filterItemCRISPO'));
  // The row is drawn but has no press handler, so the list of chips stays as the first press left
  // it.
  fireEvent.press(screen.getByTestId('txt_filterItemGONE'));
  expect(chips()).toEqual(['sort', 'CRISPO']);
});
