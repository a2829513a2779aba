/** The built-in fonts know little beyond ASCII, and with it alone a text's length is its size in bytes. */
const literal = (text: string) => `(${text.replace(/[^ -~]/g, ' ').replace(/[\\()]/g, '\\$&')})`;

/** A PDF of one page, as long as its lines need, in a typewriter's font. */
export function pdfOf(lines: readonly string[]): string {
  const height = Math.max(842, 144 + lines.length * 16);
  const text = `BT /F1 11 Tf 16 TL 72 ${height - 72} Td ${lines.map(line => `${literal(line)} '`).join(' ')} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 ${height}] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>`,
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Courier >>',
  ];

  let body = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [index, object] of objects.entries()) {
    table += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  return `${body}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
}
