/*
 * Supplies, for each market, the address parts, shop names, owner names and number patterns that
 * made-up stores are built from. In stores.ts, createStore looks its market up in the table, picks
 * a street and a shop by the store's place, and has the phone pattern filled in with the owner's
 * number; taxIdOf does the same with the tax pattern. The table is keyed by the whole Market type,
 * so a new market doesn't compile until it has an entry here. Everything is built once, when the
 * module loads, and two of the markets share one entry.
 */
import type { Market } from '@/config/markets';

/** What a market's shops and their owners are made from. "#" stands for digits that tell them apart. */
interface Neighbourhood {
  /**
   * Written in the market's own language, like the names below it. createStore copies it into the
   * address unchanged.
   */
  country: string;
  /**
   * Ends up in the store twice, in its address and beside it. Brazil has a short code here and the
   * other markets a name, so don't count on one form.
   */
  province: string;
  /**
   * The home town. troubledStores keeps it for places 0, 4 and 8 and puts another town's name over
   * it for those between, together with that town's postal code.
   */
  city: string;
  /**
   * A string, because a number would lose the leading zero of "06000" and couldn't hold "C1043" or
   * "00-026". It belongs to the city above, so change the two together.
   */
  postalCode: string;
  /**
   * Chosen by the place modulo the length: with three streets, places 0, 3 and 6 share the first.
   * The building number is appended after a space, so none belongs in here.
   */
  streets: readonly string[];
  /**
   * Chosen by place in the same way as the streets. As both lists have three entries, a shop name
   * stays with its street, and an owner's fourth store repeats the name of the first. The id tells
   * such stores apart, not the name.
   */
  shops: readonly string[];
  /**
   * Full names, eight to a market. A name may hold spaces, but not a comma followed by one, since
   * list would cut it in two there.
   */
  owners: readonly string[];
  /**
   * Three "#" signs take the owner's number, padded with zeros: owner 7 in Mexico gets 5512345007.
   * The place plays no part, so stores of one owner share the number. An owner above 999 isn't cut
   * short but makes the number longer.
   */
  phone: string;
  /** The maker's number, as it is written there. */
  helpline: string;
  /**
   * Four "#" signs in a single run, because only the first run is replaced. What follows the run
   * is kept: owner 950 in Colombia gets 9001209501. Different owner numbers of up to four digits
   * give different ids within a market.
   */
  taxId: string;
}

/**
 * Splits at a comma and one space exactly, so a comma alone stays part of the name and a trailing
 * separator adds an empty one. Even an empty text gives a list of one, so the modulo by length in
 * createStore never divides by zero.
 */
const list = (text: string) => text.split(', ');

/**
 * Stands before the table because the table reads it while the module loads; below it, the
 * constant wouldn't be initialised yet. Both Mexican markets point to this same object, so an edit
 * changes both, and an owner number gives the same tax id in either: HEL800012AB1 for owner 12.
 */
const mexico: Neighbourhood = {
  country: 'México',
  province: 'Ciudad de México',
  city: 'Ciudad de México',
  postalCode: '06000',
  streets: list('Calle Madero, Avenida Juárez, Calle Regina'),
  shops: list('Abarrotes Lupita, Miscelánea El Sol, Tienda Don Beto'),
  owners: list(
    'Guadalupe Hernández, Roberto Flores, Leticia Aguilar, Sergio Medina, Verónica Salinas, Arturo Campos, Silvia Ochoa, Raúl Cervantes',
  ),
  phone: '5512345###',
  helpline: '800 555 0142',
  taxId: 'HEL80####AB1',
};

/**
 * Readonly stops entries from being replaced in typed code, but nothing is frozen at run time. A
 * store of owner 12 at place 4 in New Zealand takes index 1 of both lists: it is Harbour Superette
 * at Karangahape Road 12, with the phone number 0211234012 and the tax id 123450012.
 */
export const neighbourhoods: Readonly<Record<Market, Neighbourhood>> = {
  Colombia: {
    country: 'Colombia',
    province: 'Cundinamarca',
    city: 'Bogotá',
    postalCode: '110111',
    streets: list('Calle 45, Carrera 7, Avenida Caracas'),
    shops: list('Tienda La Esquina, Minimercado El Vecino, Tienda Doña Marta'),
    owners: list(
      'Marta Rodríguez, Carlos Gómez, Luz Ramírez, Andrés Torres, Diana Castro, Jorge Moreno, Paola Rojas, Camilo Vargas',
    ),
    phone: '3104567###',
    helpline: '01 8000 555 0142',
    taxId: '90012####1',
  },
  Brazil: {
    country: 'Brasil',
    province: 'SP',
    city: 'São Paulo',
    postalCode: '01310-100',
    streets: list('Rua Augusta, Rua da Consolação, Avenida Brasil'),
    shops: list('Mercadinho Bom Preço, Padaria Estrela, Mercearia do Zé'),
    owners: list(
      'Ana Souza, João Pereira, Beatriz Lima, Paulo Ribeiro, Camila Rocha, Marcos Barbosa, Juliana Dias, Rafael Nunes',
    ),
    phone: '11987654###',
    helpline: '0800 555 0142',
    taxId: '12345678####90',
  },
  Spain: {
    country: 'España',
    province: 'Madrid',
    city: 'Madrid',
    postalCode: '28004',
    streets: list('Calle Mayor, Calle de Alcalá, Calle Toledo'),
    shops: list('Alimentación Lola, Ultramarinos García, Kiosco Sol'),
    owners: list(
      'Lola García, Javier Martín, Carmen Ruiz, Antonio Navarro, Pilar Serrano, Manuel Ortega, Elena Molina, Álvaro Blanco',
    ),
    phone: '612345###',
    helpline: '900 555 014',
    taxId: 'B284####1',
  },
  Turkey: {
    country: 'Türkiye',
    province: 'İstanbul',
    city: 'Kadıköy',
    postalCode: '34710',
    streets: list('Bahariye Caddesi, Moda Caddesi, Söğütlü Çeşme Caddesi'),
    shops: list('Güneş Market, Yıldız Bakkal, Deniz Büfe'),
    owners: list(
      'Ayşe Yılmaz, Mehmet Kaya, Fatma Demir, Mustafa Şahin, Zeynep Çelik, Emre Aydın, Elif Arslan, Murat Doğan',
    ),
    phone: '5321234###',
    helpline: '0850 555 01 42',
    taxId: '412345####',
  },
  Russia: {
    country: 'Россия',
    province: 'Москва',
    city: 'Москва',
    postalCode: '101000',
    streets: list('улица Мира, Садовая улица, Лесная улица'),
    shops: list('Продукты у дома, Магазин Берёзка, Лавка Радуга'),
    owners: list(
      'Ольга Иванова, Сергей Смирнов, Наталья Кузнецова, Дмитрий Попов, Елена Соколова, Алексей Лебедев, Ирина Козлова, Андрей Новиков',
    ),
    phone: '9161234###',
    helpline: '8 800 555-01-42',
    taxId: '770123####',
  },
  Portugal: {
    country: 'Portugal',
    province: 'Lisboa',
    city: 'Lisboa',
    postalCode: '1100-048',
    streets: list('Rua Augusta, Rua do Ouro, Rua da Prata'),
    shops: list('Mercearia Central, Minimercado Sol, Café Estrela'),
    owners: list(
      'Maria Silva, José Ferreira, Inês Carvalho, António Lopes, Sofia Marques, Rui Teixeira, Marta Correia, Tiago Mendes',
    ),
    phone: '912345###',
    helpline: '800 255 014',
    taxId: '50123####',
  },
  NewZealand: {
    country: 'New Zealand',
    province: 'Auckland',
    city: 'Auckland',
    postalCode: '1010',
    streets: list('Queen Street, Karangahape Road, Ponsonby Road'),
    shops: list('Corner Dairy, Harbour Superette, Kauri Convenience'),
    owners: list(
      'Emma Wilson, Liam Taylor, Aroha Walker, Jack Thompson, Mere Edwards, Oliver Scott, Grace Patel, Noah Harris',
    ),
    phone: '0211234###',
    helpline: '0800 555 014',
    taxId: '12345####',
  },
  DominicanRepublic: {
    country: 'República Dominicana',
    province: 'Distrito Nacional',
    city: 'Santo Domingo',
    postalCode: '10210',
    streets: list('Calle El Conde, Avenida Duarte, Calle Las Mercedes'),
    shops: list('Colmado La Bendición, Colmado Doña Ana, Minimarket El Sol'),
    owners: list(
      'Ana Reyes, Pedro Santana, Yolanda Peña, Ramón Polanco, Carolina Báez, Félix Mejía, Rosa Almonte, Wilson Guzmán',
    ),
    phone: '8095551###',
    helpline: '809 555 0142',
    taxId: '13012####',
  },
  Romania: {
    country: 'România',
    province: 'București',
    city: 'București',
    postalCode: '030167',
    streets: list('Strada Lipscani, Calea Victoriei, Strada Doamnei'),
    shops: list('Magazin La Colț, Alimentara Maria, Minimarket Soare'),
    owners: list(
      'Maria Popescu, Andrei Ionescu, Elena Dumitru, Mihai Stan, Ioana Munteanu, Radu Matei, Cristina Barbu, Vlad Moldovan',
    ),
    phone: '0721234###',
    helpline: '0800 555 142',
    taxId: 'RO18####25',
  },
  Mexico: mexico,
  MexicoWholesaler: mexico,
  Thailand: {
    country: 'ประเทศไทย',
    province: 'กรุงเทพมหานคร',
    city: 'กรุงเทพมหานคร',
    postalCode: '10200',
    streets: list('ถนนเยาวราช, ถนนราชดำเนิน, ถนนข้าวสาร'),
    shops: list('ร้านป้าน้อย, ร้านโชคดี, มินิมาร์ทใจดี'),
    owners: list('น้อย ใจดี, สมชาย ศรีสุข, มาลี ทองคำ, วิชัย แก้วมณี, สุดา บุญมา, ประเสริฐ วงศ์ทอง, อรทัย พรหมดี, ธนา สายทอง'),
    phone: '0812345###',
    helpline: '02 555 0142',
    taxId: '012345####',
  },
  Poland: {
    country: 'Polska',
    province: 'mazowieckie',
    city: 'Warszawa',
    postalCode: '00-026',
    streets: list('ul. Marszałkowska, ul. Nowy Świat, ul. Krucza'),
    shops: list('Sklep u Basi, Delikatesy Centrum, Kiosk Pod Lipą'),
    owners: list(
      'Barbara Nowak, Piotr Zieliński, Anna Wójcik, Tomasz Kamiński, Ewa Lewandowska, Marek Dąbrowski, Joanna Mazur, Paweł Krawczyk',
    ),
    phone: '501234###',
    helpline: '801 555 014',
    taxId: '526123####',
  },
  Chile: {
    country: 'Chile',
    province: 'Región Metropolitana',
    city: 'Santiago',
    postalCode: '8320000',
    streets: list('Calle Estado, Paseo Ahumada, Avenida Matta'),
    shops: list('Almacén Don Luis, Minimarket Andes, Botillería El Roble'),
    owners: list(
      'Luis Soto, Francisca Muñoz, Héctor Araya, Daniela Fuentes, Patricio Vera, Constanza Tapia, Gonzalo Pizarro, Javiera Leiva',
    ),
    phone: '912345###',
    helpline: '600 555 0142',
    taxId: '7612####-5',
  },
  Argentina: {
    country: 'Argentina',
    province: 'Buenos Aires',
    city: 'Buenos Aires',
    postalCode: 'C1043',
    streets: list('Calle Florida, Avenida Corrientes, Calle Defensa'),
    shops: list('Kiosco Maxi, Almacén La Familia, Autoservicio Norte'),
    owners: list(
      'Lucía Fernández, Martín Sosa, Florencia Acosta, Diego Benítez, Valeria Herrera, Matías Godoy, Carla Peralta, Nicolás Ledesma',
    ),
    phone: '1123456###',
    helpline: '0800-555-0142',
    taxId: '30-7123####-8',
  },
};

/** Puts a number in the place of the "#" signs. */
export const numbered = (pattern: string, number: number) =>
  pattern.replace(/#+/, signs => String(number).padStart(signs.length, '0'));
