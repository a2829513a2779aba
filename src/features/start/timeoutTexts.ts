/**
 * Holds the built-in words for a failed start and picks them by language code. The lookup tries
 * the whole code, then the part before the first underscore, then English, so there is always a
 * complete set of texts.
 */
interface Texts {
  title: string;
  subTitle: string;
  buttonTitle: string;
}

const english: Texts = {
  title: 'An error ocurred',
  subTitle: 'Sorry, there has been an issue on your request. Please, try again after some minutes.',
  buttonTitle: 'Close Platform',
};

/**
 * Keys are matched exactly. `es_MX` has no entry, is cut to `es` and finds the Spanish texts;
 * `pt_BR` matches whole, but a bare `pt` or `pt_PT` ends in English. A new entry needs all three
 * texts.
 */
const texts: Partial<Record<string, Texts>> = {
  en: english,
  es: {
    title: 'Ha ocurrido un error',
    subTitle:
      'Lo sentimos, ha habido un problema con su solicitud. Por favor, inténtalo de nuevo después de unos minutos.',
    buttonTitle: 'Cerrar plataforma',
  },
  pt_BR: {
    title: 'Ocorreu um erro',
    subTitle: 'Desculpe, houve um problema em sua solicitação. Por favor, tente novamente após alguns minutos.',
    buttonTitle: 'Fechar plataforma',
  },
  tr: {
    title: 'Bir hata oluştu',
    subTitle: 'Üzgünüz, isteğinizle ilgili bir sorun oluştu. Lütfen birkaç dakika sonra tekrar deneyin.',
    buttonTitle: 'Platformu Kapat',
  },
  ru: {
    title: 'Ведутся технические работы',
    subTitle: 'В настоящее время на платформе ведутся технические работы. Пожалуйста, повторите свой запрос позднее.',
    buttonTitle: 'Закрыть платформу',
  },
};

/** What the start says when it failed before it had any translations. Variants of Spanish read the Spanish texts. */
export const timeoutTextsOf = (languageCode: string): Texts =>
  texts[languageCode] ?? texts[languageCode.split('_')[0] ?? ''] ?? english;
