/**
 * Unpacks zlib data in plain TypeScript, block by block, into one growing output. Bits are taken
 * lowest first from a small store that nextByte refills, and readSymbol turns them into symbols
 * with the codes that are fixed or that the block brings along. A symbol is either a byte to write
 * or a length, which a distance follows, and the two copy what was written before. Since copies
 * may reach back into earlier blocks, all blocks share the output. Data that ends early throws.
 */
interface Range {
  from: number;
  /** How many more bits say where in the range. */
  bits: number;
}

function createRanges(first: number, single: number, perStep: number, mostBits: number): Range[] {
  const list = Array.from({ length: single }, (_, index): Range => ({ from: first + index, bits: 0 }));
  let from = first + single;
  // From 11 on, lengths go 11, 13, 15, 17 with one more bit each, then 19, 23, 27, 31 with two.
  for (let bits = 1; bits <= mostBits; bits++)
    for (let count = 0; count < perStep; count++, from += 1 << bits) list.push({ from, bits });
  return list;
}

const LENGTHS = [...createRanges(3, 8, 4, 5), { from: 258, bits: 0 }];
const DISTANCES = createRanges(1, 4, 2, 13);

const END_OF_BLOCK = 256;
/** In which order a block names the lengths of its codes' codes. */
const ORDER = [16, 17, 18, 0, 8, 7, 9, 6, 10, 5, 11, 4, 12, 3, 13, 2, 14, 1, 15];
const ZLIB_HEADER = 2;

interface Code {
  /** How many symbols have a code of each length. */
  counts: number[];
  /** In the order of their codes. */
  symbols: number[];
}

/**
 * Codes follow from the lengths alone: shorter ones first, and equal ones by symbol. Lengths 2, 1,
 * 3, 3 give the symbols 1, 0, 2, 3. A length of 0 means that the symbol has no code.
 */
function createCode(lengths: readonly number[]): Code {
  const counts = Array.from({ length: 16 }, (_, length) =>
    length === 0 ? 0 : lengths.filter((one) => one === length).length,
  );
  const symbols = counts.flatMap((_, length) =>
    length === 0 ? [] : lengths.flatMap((one, symbol) => (one === length ? [symbol] : [])),
  );
  return { counts, symbols };
}

const repeat = (length: number, value: number) => Array.from({ length }, () => value);
const FIXED = {
  literals: createCode([...repeat(144, 8), ...repeat(112, 9), ...repeat(24, 7), ...repeat(8, 8)]),
  distances: createCode(repeat(30, 5)),
};

/** Unpacks what zlib has packed. Phones have nothing for it. */
export function inflate(packed: Uint8Array): Uint8Array {
  let place = ZLIB_HEADER;
  let held = 0;
  let heldBits = 0;
  let output = new Uint8Array(packed.length * 4);
  let size = 0;

  function nextByte(): number {
    const byte = packed[place++];
    if (byte === undefined) throw new Error('The packed data ends too early.');
    return byte;
  }

  function read(bits: number): number {
    // Takes no byte before it is needed, so fewer than eight bits are left over after a read.
    // copyStored relies on that.
    for (; heldBits < bits; heldBits += 8) held |= nextByte() << heldBits;
    const value = held & ((1 << bits) - 1);
    held >>>= bits;
    heldBits -= bits;
    return value;
  }

  function readSymbol({ counts, symbols }: Code): number {
    let code = 0;
    let first = 0;
    let index = 0;
    for (let length = 1; length < 16; length++) {
      // With the lengths 2, 1, 3, 3, the bits 1 and 0 are read so: 1 is past the one code of
      // length 1, so first becomes 2 and index 1; then the code is 2, which gives symbols[1],
      // symbol 0.
      code |= read(1);
      const count = counts[length] ?? 0;
      const symbol = symbols[index + code - first];
      if (code - first < count && symbol !== undefined) return symbol;
      index += count;
      first = (first + count) << 1;
      code <<= 1;
    }
    throw new Error('The packed data holds an unknown code.');
  }

  const readRange = (range: Range | undefined) => {
    if (!range) throw new Error('The packed data holds an unknown range.');
    return range.from + read(range.bits);
  };

  function makeRoom(more: number) {
    if (size + more <= output.length) return;
    const larger = new Uint8Array(Math.max(size + more, output.length * 2));
    larger.set(output);
    output = larger;
  }

  function copyStored() {
    // Stored bytes begin at a whole byte, so the rest of the current one is dropped.
    held = 0;
    heldBits = 0;
    const length = nextByte() | (nextByte() << 8);
    // Steps over the length's complement.
    place += 2;
    makeRoom(length);
    for (let count = 0; count < length; count++) output[size++] = nextByte();
  }

  function readCodes() {
    const literalCount = read(5) + 257;
    const distanceCount = read(5) + 1;
    const ownLengths = repeat(19, 0);
    for (const symbol of ORDER.slice(0, read(4) + 4)) ownLengths[symbol] = read(3);
    const own = createCode(ownLengths);

    const lengths: number[] = [];
    // Both codes' lengths form one run, as a repeat may cross from the literals into the
    // distances.
    while (lengths.length < literalCount + distanceCount) {
      const symbol = readSymbol(own);
      if (symbol < 16) lengths.push(symbol);
      else if (symbol === 16) lengths.push(...repeat(3 + read(2), lengths.at(-1) ?? 0));
      else lengths.push(...repeat(symbol === 17 ? 3 + read(3) : 11 + read(7), 0));
    }
    return {
      literals: createCode(lengths.slice(0, literalCount)),
      distances: createCode(lengths.slice(literalCount)),
    };
  }

  function unpack({ literals, distances }: typeof FIXED) {
    for (let symbol = readSymbol(literals); symbol !== END_OF_BLOCK; symbol = readSymbol(literals)) {
      if (symbol < END_OF_BLOCK) {
        makeRoom(1);
        output[size++] = symbol;
        continue;
      }
      // Symbol 265 is entry 8: 11 plus one bit, thus 11 or 12.
      const length = readRange(LENGTHS[symbol - 257]);
      const distance = readRange(DISTANCES[readSymbol(distances)]);
      if (distance > size) throw new Error('The packed data points before its beginning.');
      makeRoom(length);
      // Goes byte by byte because the copy may overlap itself: a distance of 1 repeats the last
      // byte.
      for (let count = 0; count < length; count++, size++) output[size] = output[size - distance] ?? 0;
    }
  }

  let isLast = false;
  while (!isLast) {
    isLast = read(1) === 1;
    const kind = read(2);
    if (kind === 0) copyStored();
    else unpack(kind === 1 ? FIXED : readCodes());
  }
  // Cuts off the spare room that makeRoom left at the end.
  return output.subarray(0, size);
}
