/*
 * Gives the first customer two sample documents: a small PDF built in memory and an icon read from
 * disk while the module loads. Both are kept as buffers and turned into base64 content fields only
 * when they are inserted. The customer's premises and the company's staff must already exist,
 * because each row takes its ids from them.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Database, Row } from '../data/database';
import { contentFields } from '../data/documents';
import type { Clock } from './clock';
import type { Company } from './companies';

/** A PDF file with one line of text. */
function pdf(line: string) {
  // The line goes into a PDF string as it is, so it needs plain ASCII without unbalanced
  // parentheses. The lengths and offsets below count characters, which equal bytes only for ASCII.
  const text = `BT /F1 24 Tf 72 700 Td (${line}) Tj ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  // The cross-reference table needs the offset where each object starts, so it is read before the
  // object is appended. The first object starts at 9, the length of the header line, and is
  // written as 0000000009.
  const places = objects.map((content, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${content}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  return `${file}xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

const picture = readFileSync(join(__dirname, '../../src/core/icons/application.png'));

const documents = [
  { name: 'Bakım Sözleşmesi 2027/1', file: Buffer.from(pdf('Bakim sozlesmesi')) },
  { name: 'Kat planı', file: picture },
];

/** The first two premises of the first customer get one document each. */
export function seedDocuments(db: Database, company: Company, [customer]: Row[], clock: Clock) {
  // There must be at least as many premises as documents, since each document takes the premise at
  // its own index.
  const premises = [...db.table('PREMISE').values()].filter(({ customerId }) => customerId === customer.id);
  documents.forEach(({ name, file }, index) =>
    db.insert('FILE', {
      name,
      ...contentFields(file.toString('base64')),
      premiseId: premises[index].id,
      userId: company.staff[index % company.staff.length].id,
      createdAt: clock.ago(2 - index, 3),
    }),
  );
}
