// The operator fills in the texts in square brackets. Its lawyers should read the whole notice before a release.
const company = {
  Ünvan: '[ŞİRKET ÜNVANI]',
  'Ticaret Sicil No': '[TİCARET SİCİL NUMARASI]',
  Adres: '[POSTA ADRESİ]',
  Telefon: '[TELEFON]',
  Faks: '[FAKS]',
  'E-posta': '[E-POSTA ADRESİ]',
};

/**
 * Each element becomes one paragraph: the export below puts four spaces before it and joins the
 * elements with an empty line, so headings and the lettered rights need no line breaks of their
 * own. Order carries meaning. The rights a) to ğ) form one sentence that opens with "Şirkete
 * başvurarak;" and closes with "haklarına sahipsiniz.", so an element moved in between breaks it.
 * Right f) refers to (d) and (e), and section 4 refers to section 2, so renumbering means changing
 * those references too. Section 6 speaks of the address below: the company block has to stay the
 * last element of the export.
 */
const paragraphs = [
  `${company.Ünvan} (bundan sonra Şirket olarak anılacaktır), 6698 sayılı Kişisel Verilerin Korunması Kanunu (bundan sonra Kanun olarak anılacaktır) uyarınca veri sorumlusudur. Bu metin, Kanunun 10. maddesindeki aydınlatma yükümlülüğünü yerine getirmek üzere, bayi adaylarımızı ve bayilerimizi kişisel verilerinin işlenmesi hakkında bilgilendirmek için hazırlanmıştır. Bayi adayının veya bayinin tüzel kişi olması halinde bu metin onun ortakları, yetkilileri ve çalışanları için de geçerlidir.`,

  '1. Kişisel Verilerin Toplanma Yöntemi ve Hukuki Sebepleri',
  'Kişisel verileriniz; bayilik başvuru formları, bayilik sözleşmesi ve ekleri, yüz yüze görüşmeler, telefon, e-posta, internet sitemiz ve bu mobil uygulama aracılığıyla, tamamen veya kısmen otomatik yollarla ya da bir veri kayıt sisteminin parçası olmak kaydıyla otomatik olmayan yollarla, sözlü, yazılı veya elektronik ortamda toplanır.',
  'Bu kapsamda işlenen veri kategorileri şunlardır: kimlik bilgileri (ad, soyad, gerekli hallerde T.C. kimlik numarası), iletişim bilgileri (telefon numarası, e-posta adresi, adres), firma ve vergi bilgileri (ünvan, vergi dairesi, vergi numarası, ticaret sicil kayıtları), finansal bilgiler (banka hesap bilgileri, fatura ve ödeme kayıtları), mesleki bilgiler (görev, eğitim ve yetki belgeleri), bayilik ilişkisi içinde yapılan işlemlere ait kayıtlar (müşteri, cihaz, abonelik ve teknik servis işlemleri), uygulama kullanımına ait işlem güvenliği bilgileri (kullanıcı adı, oturum ve cihaz bilgileri, IP adresi, işlem kayıtları) ile uygulamada izin vermeniz halinde konum bilgisi ve yüklediğiniz fotoğraf ve belgeler.',
  'Kişisel verileriniz, Kanunun 5. maddesinin 2. fıkrasında yer alan aşağıdaki hukuki sebeplere dayanılarak işlenir: kanunlarda açıkça öngörülmesi; bir sözleşmenin kurulması veya ifasıyla doğrudan doğruya ilgili olması kaydıyla sözleşmenin taraflarına ait kişisel verilerin işlenmesinin gerekli olması; Şirketin hukuki yükümlülüğünü yerine getirebilmesi için zorunlu olması; bir hakkın tesisi, kullanılması veya korunması için veri işlemenin zorunlu olması; temel hak ve özgürlüklerinize zarar vermemek kaydıyla Şirketin meşru menfaatleri için veri işlenmesinin zorunlu olması. Bu sebeplerden birinin bulunmadığı hallerde kişisel verileriniz ancak açık rızanız ile işlenir.',
  'Örneğin bayilik sözleşmesinin hazırlanması için kimlik ve iletişim bilgileriniz sözleşmenin kurulması sebebine; fatura düzenlenmesi için vergi bilgileriniz Şirketin hukuki yükümlülüğü sebebine; uygulamaya yapılan girişlerin kaydedilmesi bilgi güvenliğine ilişkin meşru menfaat sebebine dayanır. Konum bilgisi, fotoğraf ve belgeler yalnızca siz uygulamada ilgili işlemi başlattığınızda alınır; bu izinleri cihazınızın ayarlarından her zaman geri alabilirsiniz. Şirket, bayilik süreçlerinde sağlık, din, sendika üyeliği gibi özel nitelikli kişisel verilerinizi talep etmez; sunduğunuz belgelerde bu tür verilerin bulunması halinde bunların üzerini kapatmanızı rica eder.',

  '2. Kişisel Verilerin İşlenme Amaçları ve İşlenme Şekli',
  'Kişisel verileriniz; bayilik başvurusunun değerlendirilmesi, bayilik sözleşmesinin kurulması ve ifası, bayi hesabının açılması ve yönetilmesi, uygulamaya erişim yetkilerinin tanımlanması, müşteri, mekan, cihaz ve abonelik işlemlerinin yürütülmesi, kurulum ve teknik servis taleplerinin planlanması ve izlenmesi, satış, faturalandırma, tahsilat ve muhasebe süreçlerinin yürütülmesi, eğitim ve destek hizmetlerinin verilmesi, ürün ve hizmetlere ilişkin bilgilendirmelerin yapılması, talep ve şikayetlerin sonuçlandırılması, bilgi güvenliğinin sağlanması, hukuki süreçlerin takibi ve yetkili kurumlara mevzuat gereği bilgi verilmesi amaçlarıyla işlenir.',
  'Kişisel verileriniz; hukuka ve dürüstlük kurallarına uygun, doğru ve gerektiğinde güncel, belirli, açık ve meşru amaçlar için, işlendikleri amaçla bağlantılı, sınırlı ve ölçülü olarak işlenir. Kampanya ve tanıtım içerikli ticari elektronik iletiler, ilgili mevzuatın onay aradığı hallerde yalnızca onayınız ile gönderilir; bu iletileri almayı dilediğiniz zaman, gerekçe göstermeden reddedebilirsiniz.',
  'İşleme; verilerin elde edilmesi, kaydedilmesi, depolanması, güncellenmesi, sınıflandırılması, raporlanması ve gerektiğinde aktarılması gibi işlemleri kapsar. Verilerinizin yukarıda sayılanlardan başka bir amaçla işlenmesi gerekirse, bu işleme başlamadan önce size ayrıca bilgi verilir ve gerekli olması halinde açık rızanız istenir.',

  '3. Kişisel Verilerin İşlenme Kapsamı, Süresi ve Güvenliği',
  'Kişisel verileriniz, bayilik başvurusu ve bayilik ilişkisi için gerekli olan kapsamla sınırlı olarak işlenir. Veriler, ilgili mevzuatta öngörülen süre boyunca, mevzuatta bir süre öngörülmemişse işlendikleri amaç için gerekli olan süre boyunca saklanır. Bu sürelerin sona ermesi ve işlenmelerini gerektiren sebeplerin ortadan kalkması halinde veriler Şirket tarafından kendiliğinden veya talebiniz üzerine silinir, yok edilir veya anonim hale getirilir. Olumsuz sonuçlanan bayilik başvurularına ait veriler, olası bir uyuşmazlıkta kullanılabilmeleri için gerekli olan süreden daha uzun tutulmaz.',
  'Saklama süreleri belirlenirken özellikle ticari defter ve belgeler için Türk Ticaret Kanununda öngörülen on yıllık süre, vergiye ilişkin belgeler için Vergi Usul Kanununda öngörülen beş yıllık süre ve sözleşmeden doğan alacaklar için Türk Borçlar Kanunundaki genel zamanaşımı süresi dikkate alınır. Bir dava, icra takibi veya resmi inceleme devam ediyorsa ilgili veriler bu sürecin kesin olarak sonuçlanmasına kadar saklanır.',
  'Şirket; kişisel verilerin hukuka aykırı olarak işlenmesini ve bu verilere hukuka aykırı olarak erişilmesini önlemek ve verilerin muhafazasını sağlamak amacıyla uygun güvenlik düzeyini temin etmeye yönelik gerekli teknik ve idari tedbirleri alır. Verilere yalnızca görevi gereği ihtiyaç duyan çalışanlar, kendilerine tanınan yetkiler ölçüsünde erişebilir; bu çalışanlar gizlilik yükümlülüğü altındadır ve verilerin korunması konusunda bilgilendirilir. Uygulama ile sunucular arasındaki iletişim şifrelenir, erişimler kayıt altına alınır ve veriler düzenli olarak yedeklenir. Hesabınıza ait parolayı kimseyle paylaşmamanız ve şüpheli bir durumu gecikmeden Şirkete bildirmeniz de verilerinizin güvenliği için önemlidir. İşlenen verilerin kanuni olmayan yollarla başkaları tarafından elde edilmesi halinde Şirket bu durumu en kısa sürede size ve Kişisel Verileri Koruma Kuruluna bildirir.',

  '4. Kişisel Verilerin Aktarıldığı Taraflar ve Aktarım Amaçları',
  'Kişisel verileriniz, 2. bölümde belirtilen amaçlarla sınırlı olmak üzere ve Kanunun 8. ve 9. maddelerine uygun olarak; bayilik süreçlerinin yürütülmesi için bağlı bulunduğunuz distribütöre, hizmet verdiğiniz müşterilere, alarm ve veri takip merkezlerine, bilgi teknolojileri, barındırma, haberleşme, kargo ve ödeme hizmeti aldığımız tedarikçilere, finansal işlemler için bankalara, hukuki ve mali süreçler için avukatlara, denetçilere ve mali müşavirlere, kanuni yükümlülükler için yetkili kamu kurum ve kuruluşlarına aktarılabilir.',
  'Her tarafa yalnızca kendi işi için gerekli olan veriler aktarılır: müşterilerinize, kurulum veya teknik servis için görevlendirilen çalışanınızın adı ve iletişim bilgileri; alarm ve veri takip merkezlerine, bir alarm durumunda aranacak yetkililerin bilgileri; distribütöre, sipariş, teslimat ve garanti işlemlerinin gerektirdiği bilgiler; bankalara ve ödeme kuruluşlarına, ödeme ve iadelerin gerektirdiği hesap bilgileri; yetkili kamu kurum ve kuruluşlarına, usulüne uygun olarak talep ettikleri bilgi ve belgeler.',
  'Hizmet alınan sunucuların yurt dışında bulunması halinde kişisel verileriniz, Kanunun 9. maddesinde öngörülen şartların ve güvencelerin sağlanması kaydıyla yurt dışına aktarılabilir. Aktarım yapılan taraflardan, verilerinizi yalnızca aktarım amacı için kullanmaları ve güvenliğini sağlamaları istenir. Kişisel verileriniz hiçbir şekilde satılmaz ve üçüncü kişilere kendi tanıtım faaliyetleri için verilmez.',

  '5. Kişisel Veri Sahibinin Hakları',
  'Kanunun 11. maddesi uyarınca Şirkete başvurarak;',
  'a) Kişisel verilerinizin işlenip işlenmediğini öğrenme,',
  'b) Kişisel verileriniz işlenmişse buna ilişkin bilgi talep etme,',
  'c) Kişisel verilerinizin işlenme amacını ve bunların amacına uygun kullanılıp kullanılmadığını öğrenme,',
  'ç) Yurt içinde veya yurt dışında kişisel verilerinizin aktarıldığı üçüncü kişileri bilme,',
  'd) Kişisel verilerinizin eksik veya yanlış işlenmiş olması halinde bunların düzeltilmesini isteme,',
  'e) Kanunun 7. maddesinde öngörülen şartlar çerçevesinde kişisel verilerinizin silinmesini veya yok edilmesini isteme,',
  'f) (d) ve (e) bentleri uyarınca yapılan işlemlerin, kişisel verilerinizin aktarıldığı üçüncü kişilere bildirilmesini isteme,',
  'g) İşlenen verilerinizin münhasıran otomatik sistemler vasıtasıyla analiz edilmesi suretiyle aleyhinize bir sonucun ortaya çıkmasına itiraz etme,',
  'ğ) Kişisel verilerinizin kanuna aykırı olarak işlenmesi sebebiyle zarara uğramanız halinde zararın giderilmesini talep etme',
  'haklarına sahipsiniz.',
  'İşlemenin açık rızanıza dayandığı hallerde rızanızı her zaman geri alabilirsiniz. Geri alma ileriye yönelik sonuç doğurur ve o zamana kadar yapılmış olan işlemlerin hukuka uygunluğunu etkilemez. Kanunun 28. maddesinde sayılan hallerde bu hakların bir kısmı kullanılamayabilir.',

  '6. Şirkete Başvuru',
  'Haklarınıza ilişkin taleplerinizi; adınızı, soyadınızı, başvuru yazılı ise imzanızı, T.C. kimlik numaranızı (yabancılar için uyruğunuzu ve pasaport numaranızı veya varsa kimlik numaranızı), tebligata esas yerleşim yeri veya iş yeri adresinizi, varsa bildirime esas e-posta adresinizi, telefon ve faks numaranızı ve talep konunuzu belirterek, aşağıdaki adrese yazılı olarak veya Şirkete daha önce bildirdiğiniz ve sistemimizde kayıtlı bulunan e-posta adresinizi kullanarak iletebilirsiniz.',
  'Başvurunuz, talebin niteliğine göre en kısa sürede ve en geç otuz gün içinde ücretsiz olarak sonuçlandırılır. İşlemin ayrıca bir maliyet gerektirmesi halinde Kişisel Verileri Koruma Kurulunca belirlenen tarifedeki ücret alınabilir. Başvurunuzun reddedilmesi, verilen cevabı yetersiz bulmanız veya süresinde cevap verilmemesi hallerinde, cevabı öğrendiğiniz tarihten itibaren otuz ve her halde başvuru tarihinden itibaren altmış gün içinde Kişisel Verileri Koruma Kuruluna şikayette bulunabilirsiniz.',
  'Başkası adına yapılan başvurularda bu konuda özel yetki içeren bir vekaletname sunulması gerekir. Şirket, verilerinizi yetkisiz kişilere açıklamamak için başvuru sahibinin kimliğini doğrulamaya yönelik ek bilgi isteyebilir. Bu metinde yapılan değişiklikler uygulamada yayımlandığı tarihte geçerli olur.',
];

/** Turkish in every language, like the law that it explains. */
export const privacyNotice = [
  ...paragraphs,
  Object.entries(company)
    .map(([label, value]) => `${label}: ${value}`)
    .join('\n    '),
]
  .map((paragraph) => `    ${paragraph}`)
  .join('\n\n');

/**
 * Kept out of `privacyNotice`, so it gets neither the indent nor the empty line after it. The
 * Turkish account texts pass it on as the subtitle, with the notice as the description beside it.
 * A heading added to `paragraphs` as well would therefore stand in both texts.
 */
export const privacyNoticeHeading = 'BAYİ ADAYLARI VE BAYİLER İÇİN KİŞİSEL VERİ AYDINLATMA METNİ';
