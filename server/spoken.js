// Whether a frame has the form that the game speaks, seen without decoding it: the decoder builds whatever a frame
// describes, and one that is nothing but empty lists would halt the whole service for seconds.
import { Protocol } from '@colyseus/core';

// MessagePack's marks: a list of two, and the texts and bytes whose length follows in so many bytes.
const pair = 0x92;
const lengthBytes = { 0xd9: 1, 0xc4: 1, 0xc5: 2, 0xc6: 4 };
const isShortText = (mark) => mark >= 0xa0 && mark <= 0xbf;

// The place behind a small number, a text or some bytes. Behind anything else there is none.
function behind(frame, at) {
  const mark = frame[at];
  if (mark < 0x80) return at + 1;
  if (isShortText(mark)) return at + 1 + (mark - 0xa0);
  const size = lengthBytes[mark];
  return at + size < frame.length ? at + 1 + size + frame.readUIntBE(at + 1, size) : NaN;
}

// A message is its type, and then one such value or a pair of them.
export function isSpoken(frame) {
  if (frame[0] === Protocol.JOIN_ROOM || frame[0] === Protocol.LEAVE_ROOM) return true;
  if (frame[0] !== Protocol.ROOM_DATA || !isShortText(frame[1])) return false;
  const value = behind(frame, 1);
  const last = frame[value] === pair ? behind(frame, value + 1) : value;
  return behind(frame, last) === frame.length;
}
