/*
 * Describes with valibot the parts of the catalogue answers that the code relies on, built from
 * shared helpers for records, lists and ids. Fields wrapped in nullish may be null or absent, the
 * others must be there.
 */
import * as v from 'valibot';

import { anyList, anyRecord, idShape, listOf, recordOf } from '@/api/shapes';

const records = v.nullish(v.array(anyRecord));

export const productsShape = recordOf({
  products: listOf({
    id: idShape,
    categoryType: v.nullish(v.string()),
    displayName: v.nullish(v.record(v.string(), v.nullish(v.string()))),
    alternateSubCategories: records,
    price: v.nullish(recordOf({ tax: records, adjustments: records, depositsData: records })),
  }),
  metadata: v.nullish(recordOf({ highlightedDisplayCategories: records })),
});

/** Of the inventory and of the favourites. */
export const productIdsShape = recordOf({ products: listOf({ id: idShape }) });

const rules = listOf({
  id: idShape,
  actions: v.nullish(listOf({ fields: v.nullish(anyList) })),
  conditions: v.nullish(listOf({ products: v.nullish(anyList), productsCombinationData: records })),
});

/** A store without promotions may get no body at all. */
export const rulesShape = v.nullish(v.union([v.literal(''), recordOf({ promotions: v.nullish(rules) })]));

export const routeTypesShape = recordOf({ data: listOf({ routeTypeId: idShape }) });

/**
 * Unlike most lists here, subCategories may not be null or absent: a category without any has to
 * bring an empty array.
 */
export const categoriesShape = recordOf({ categories: listOf({ subCategories: v.array(anyRecord) }) });

/**
 * An answer without sku passes this shape; getSuggestedSKUsAction then treats it as a failed load.
 */
export const suggestedSkusShape = recordOf({ sku: records });

export const returnableShape = recordOf({ products: v.nullish(v.array(idShape)) });

/**
 * Used at two depths below, because the result may stand at the top of the answer or under data.
 */
const productsByQuery = v.nullish(recordOf({ products: records }));

export const suggestedOrderShape = recordOf({ productsByQuery, data: v.nullish(recordOf({ productsByQuery })) });
