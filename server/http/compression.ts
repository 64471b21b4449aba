/*
 * Chooses an encoding from the request's Accept-Encoding header and compresses with zlib's
 * asynchronous functions. The onSend hook does this for text answers, while the two exported
 * helpers let the web build compress its files at another quality.
 */
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import type { FastifyInstance, FastifyRequest } from 'fastify';

const compressors = {
  br: (body: Buffer, quality: number) =>
    promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: quality } }),
  // Gzip levels end at 9 and brotli's at 11, so a quality of 11 becomes 9.
  gzip: (body: Buffer, quality: number) => promisify(gzip)(body, { level: Math.min(quality, 9) }),
};
type Encoding = keyof typeof compressors;

export function acceptedEncoding(request: FastifyRequest): Encoding | null {
  const accepted = String(request.headers['accept-encoding'] ?? '');
  if (/\bbr\b/.test(accepted)) return 'br';
  return /\bgzip\b/.test(accepted) ? 'gzip' : null;
}

export const compress = (body: Buffer, encoding: Encoding, quality: number): Promise<Buffer> =>
  compressors[encoding](body, quality);

/** Responses are compressed lightly: each is generated on request. */
export function compressAnswers(app: FastifyInstance) {
  app.addHook('onSend', async (request, reply, payload) => {
    const encoding = acceptedEncoding(request);
    // An answer that already names its encoding would otherwise be compressed twice; streams and
    // buffers pass through unchanged.
    if (
      !encoding ||
      reply.hasHeader('Content-Encoding') ||
      typeof payload !== 'string' ||
      payload.length < 1400
    ) {
      return payload;
    }
    reply
      .header('Content-Encoding', encoding)
      .header('Vary', 'Accept-Encoding')
      .removeHeader('Content-Length');
    return compress(Buffer.from(payload), encoding, 3);
  });
}
