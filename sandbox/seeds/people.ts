/**
 * Supplies the people from whom customers are made, as plain data built by two small helpers.
 * Position carries meaning: the special cases refer to people by index, so 3 is Oliver
 * Pennywhistle and 8 is Margaret Thistlewood. Inserting or moving an entry shifts those cases to
 * someone else, and the index of a customer also decides its premises and devices. Titles matter
 * too, since premise names begin with them and one factory is found by its full name.
 */
export type Person = { name: string; title: string; corporate?: true };

/**
 * Without a title the name is used for both. The corporate field is left out rather than set to
 * false, so test it for truth and not for equality with false.
 */
export const person = (name: string, title = name): Person => ({ name, title });
/**
 * The title is required here, because a company's name differs from that of its contact.
 */
const firm = (name: string, title: string): Person => ({ name, title, corporate: true });

/** Newest first, as the list shows them. */
export const people = [
  firm('Nazlı Çelebioğlu', 'Yakamoz Pastanesi'),
  person('Ömer Fidanlı'),
  person('Hülya'),
  firm('Oliver Pennywhistle', 'Pennywhistle & Daughters'),
  person('Gülşen Işıklar', 'Işıklar Ailesi'),
  firm('Tarık Demirelli', 'Demirelli Oto Yedek Parça'),
  person('İpek Sarıtaşlı'),
  firm('Rıza Kocabaşoğlu', 'Kocabaşoğlu Un Fabrikası'),
  person('Margaret Thistlewood', 'Thistlewood Residence'),
  firm('Ece Yıldırımer', 'Ege Rüzgârı Butik Otel'),
  person('Can Tepegöz'),
  firm('Şule Bağcılar', 'Bağcılar Eczanesi'),
  person('Levent Akarsulu', 'Akarsulu Yalısı'),
  firm('Harun Gemicioğlu', 'Gemicioğlu Tersanesi'),
  person('Zeynep Ormanlı'),
  firm('Victor Applegarth', 'Applegarth Language School'),
  person('Fikret Taşdelener'),
  firm('Meltem Pınarbaşlı', 'Pınarbaşlı Diş Kliniği'),
  person('Orhan Kılavuzoğlu', 'Kılavuzoğlu Konağı'),
  firm('Sinem Altınörs', 'Altınörs Kuyumculuk'),
  person('Yiğit Karakışlı'),
  firm('Burak Denizaşan', 'Denizaşan Lojistik'),
  person('Ayşe Gündoğar'),
  firm('Hannah Birdsong', 'Birdsong Coffee Roasters'),
  person('Cemal Yağmurdereli', 'Yağmurdereli Çiftliği'),
  firm('Pelin Sofuoğulları', 'Lale Kitabevi'),
  person('Mert Uzunkaya'),
  firm('İsmail Çınaraltı', 'Çınaraltı Lokantası'),
  person('Dilek Sazlıdereli'),
  firm('Emre Taşköprülüler', 'Taşköprülüler Mobilya'),
  person('Nigel Hazelmoor-Reed', 'Reed Family'),
  firm('Filiz Kuşkonmazlar', 'Minik Adımlar Kreşi'),
  person('Serkan Bozdağlı'),
  firm('Aylin Hisarlıoğlu', 'Hisarlı Sanat Galerisi'),
  person('Gökhan Sandıkçılar'),
  firm('Tuna Yelkencioğlu', 'Yelkencioğlu Marin'),
  person('Beste Karanfilli'),
  firm('Alice Merriweather', 'Merriweather Dental'),
  person('Volkan Kayabaşlı', 'Kayabaşlı Villası'),
  firm('Derya İncirlioğlu', 'İncirlioğlu Zeytinyağı'),
  person('Kaan Tütüncüler'),
  firm('Sevgi Hanımelleri', 'Hanımeli Tuhafiye'),
  person('Eren Gökçebağlı'),
  firm('Halil Değirmencigil', 'Değirmencigil Ekmek'),
  person('Lale Turunçoğlu'),
  firm('Thomas Quillfeather', 'Quillfeather Print Works'),
  person('Nuri Sarıçiçekli'),
  firm('Gamze Balıkçıoğulları', 'Balıkçıoğulları Su Ürünleri'),
];

/** The customers of the other company. */
export const neighbours = [
  person('Pınar Rüzgârlı'),
  firm('Koray Dalgakıranoğlu', 'Dalgakıran Balık Restoran'),
  person('Esra Poyrazoğlu'),
];

/** Customers for the rare cases of the customer screens, by their index in `people`. */
export const special = {
  foreigner: 3,
  withoutOwner: 6,
  withoutBilling: 4,
  withoutPackage: 5,
  withoutService: 10,
  camerasOnly: 8,
};
