/*
 * Reads one fixed kind of Protocol Buffers message without a generated parser. The tables map
 * field numbers to names and kinds, and `readMessage` walks the bytes with a reader, calling
 * itself for nested messages. All errors are thrown, so a caller can tell from a failure that the
 * bytes are something else.
 */
import { decodeUtf8 } from './utf8';

// What a transcriber sends as Protocol Buffers: its fields by their numbers.
interface Field {
  name: string;
  kind: 'string' | 'int64' | 'bool' | Message;
  isList?: true;
}
type Message = Record<number, Field>;

const WORD: Message = { 1: { name: 'text', kind: 'string' }, 4: { name: 'is_final', kind: 'bool' } };
const WORDS = { name: 'words', kind: WORD, isList: true } as const;
const TRANSLATION: Message = {
  1: { name: 'is_final', kind: 'bool' },
  2: { name: 'lang', kind: 'string' },
  3: { name: 'texts', kind: 'string', isList: true },
};
const TEXT: Message = {
  4: { name: 'uid', kind: 'int64' },
  6: { name: 'time', kind: 'int64' },
  10: WORDS,
  13: { name: 'data_type', kind: 'string' },
  14: { name: 'trans', kind: TRANSLATION, isList: true },
  15: { name: 'culture', kind: 'string' },
  16: { name: 'text_ts', kind: 'int64' },
  18: {
    name: 'original_transcript',
    kind: { 1: { name: 'culture', kind: 'string' }, 2: WORDS },
  },
  19: { name: 'sentence_id', kind: 'int64' },
};

const VARINT = 0;
const SLICE = 2;
/**
 * Wire types 1 and 5 have a fixed size and carry no length.
 */
const FIXED_SIZES: Record<number, number> = { 1: 8, 5: 4 };
/**
 * 64 bits at seven a byte take ten bytes. The limit also stops a run of bytes that all announce
 * another.
 */
const LONGEST_VARINT = 10;

function createReader(bytes: Uint8Array) {
  let place = 0;

  function take(length: number) {
    // Checked before moving on, so a false length throws instead of giving a short slice. The
    // slice is a view on the same memory, not a copy.
    if (place + length > bytes.length) throw new Error('The message is cut off');
    place += length;
    return bytes.subarray(place - length, place);
  }

  return {
    hasMore: () => place < bytes.length,
    take,
    varint(): bigint {
      let value = 0n;
      for (let index = 0; index < LONGEST_VARINT; index++) {
        const [byte = 0] = take(1);
        // The lowest seven bits come first: 0xAC, 0x02 gives 44 + (2 << 7) = 300.
        value |= BigInt(byte & 0x7f) << BigInt(7 * index);
        if (byte < 0x80) return value;
      }
      throw new Error('The number is too long');
    },
  };
}

type Reader = ReturnType<typeof createReader>;

function readValue(reader: Reader, wireType: number, kind: Field['kind']): unknown {
  const isNumber = kind === 'int64' || kind === 'bool';
  if (wireType !== (isNumber ? VARINT : SLICE)) throw new Error('The field has another type');
  if (isNumber) {
    const value = reader.varint();
    // Negative numbers travel as unsigned 64-bit ones; `asIntN` turns 2 ** 64 - 1 back into "-1".
    return kind === 'bool' ? value !== 0n : BigInt.asIntN(64, value).toString();
  }
  const slice = reader.take(Number(reader.varint()));
  return kind === 'string' ? decodeUtf8(slice) : readMessage(slice, kind);
}

function skip(reader: Reader, wireType: number) {
  if (wireType === VARINT) reader.varint();
  else reader.take(FIXED_SIZES[wireType] ?? Number(reader.varint()));
}

function readMessage(bytes: Uint8Array, message: Message): Record<string, unknown> {
  const reader = createReader(bytes);
  const record: Record<string, unknown> = {};
  // Lists exist even when no such field arrives, and other missing fields stay undefined.
  for (const { name, isList } of Object.values(message)) if (isList) record[name] = [];
  while (reader.hasMore()) {
    const tag = reader.varint();
    const wireType = Number(tag & 7n);
    // The low three bits are the wire type and the rest is the field number: a tag of 82 is field
    // 10 with type 2.
    const field = message[Number(tag >> 3n)];
    // An unknown field must still be consumed in full, or the next tag would be read from the
    // middle of its value.
    if (!field) {
      skip(reader, wireType);
      continue;
    }
    const value = readValue(reader, wireType, field.kind);
    if (field.isList) (record[field.name] as unknown[]).push(value);
    else record[field.name] = value;
  }
  return record;
}

/** 64-bit numbers come as decimal texts. Throws on whatever is no such message. */
export const readTextMessage = (bytes: Uint8Array): Record<string, unknown> => readMessage(bytes, TEXT);
