/**
 * Holds the fixed choices for a support ticket: issue types with their reasons, business units and
 * ratings. Tickets refer to them by id or key, so changing a number here breaks the past tickets
 * that use it. A reason's id starts with the digit of its issue type, as 32 does under type 3, and
 * has to be unique across all types because openTicket searches them as one list.
 */
const named = (id: number, es: string, en: string) => ({ id, es, en });

/** The app does not offer the last one. */
export const issueTypes = [
  {
    ...named(1, 'Problema con mi pedido', 'Problem with my order'),
    reasons: [named(11, 'Pedido dañado o equivocado', 'Damaged or wrong order')],
  },
  {
    ...named(2, 'Producto faltante', 'Goods missing from an order'),
    reasons: [named(21, 'Entrega incompleta', 'Incomplete delivery')],
  },
  {
    ...named(3, 'Atención de mi vendedor', 'My sales representative'),
    reasons: [
      named(31, 'No me visita', 'Does not visit me'),
      named(32, 'No respeta las promociones', 'Does not honour promotions'),
      named(33, 'Trato inadecuado', 'Inappropriate behaviour'),
    ],
  },
  {
    ...named(4, 'Acceso a la aplicación', 'Access to the app'),
    reasons: [named(41, 'No puedo iniciar sesión', 'I cannot sign in')],
  },
];

/** The last one has no logo. */
export const businessUnits = [
  { key: 1, value: 'Crunvel' },
  { key: 2, value: 'Biscora' },
  { key: 3, value: 'Dulmira' },
  { key: 4, value: 'Bebidas del Valle Alto' },
];

/**
 * The place in the list gives the number, from 1 for 'Bad' to 4 for 'Excellent'. Reordering the
 * texts would change what the ratings already given mean.
 */
export const ratings = [
  { en: 'Bad', es: 'Mala' },
  { en: 'Fair', es: 'Regular' },
  { en: 'Good', es: 'Buena' },
  { en: 'Excellent', es: 'Excelente' },
].map((ratingText, place) => ({ ratingId: place + 1, ratingValue: place + 1, ratingText }));
