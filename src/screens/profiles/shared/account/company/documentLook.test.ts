/*
 * Checks how the stored name and the extension together decide a document's look, including upper
 * case, an unsupported type and null values.
 */
import { documentLook } from './documentLook';

test.each([
  ['a.pdf', 'pdf', 'pdf'],
  ['a.xlsx', 'XLSX', 'xlsx'],
  ['a.jpg', 'JPG', 'picture'],
  ['a.doc', 'doc', 'none'],
  [null, 'pdf', 'none'],
  ['a.pdf', null, 'none'],
])('a document stored as %s with extension %s', (CommercialImageEncryptedName, CommercialImageEXT, look) =>
  expect(documentLook({ CommercialImageEncryptedName, CommercialImageEXT }, 'CommercialImage').look).toBe(
    look,
  ),
);
