/** An error reply with the reason for the user, in both languages. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly en: string,
    readonly tr: string,
    readonly errorCode?: string,
  ) {
    super(en);
  }
}

export const notFound = () => new Refusal(404, 'Record not found', 'Kayıt bulunamadı');
export const badRequest = (en: string) => new Refusal(400, en, `Geçersiz istek: ${en}`);
