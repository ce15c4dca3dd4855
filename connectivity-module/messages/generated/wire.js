/*eslint-disable block-scoped-var, id-length, no-control-regex, no-magic-numbers, no-mixed-operators, no-prototype-builtins, no-redeclare, no-shadow, no-var, sort-vars, default-case, jsdoc/require-param*/
import $protobuf from "protobufjs/minimal.js";

/**
 * Writers and readers are cursors with state: a $Writer appends at its end and a $Reader moves its
 * pos forward as values are read. The order of calls on them is therefore the order of bytes on
 * the wire, and swapping two calls in an encode or decode method changes the format.
 */
const $Reader = $protobuf.Reader,
  $Writer = $protobuf.Writer,
  $util = $protobuf.util;
/**
 * The built-ins are taken from the library's global object under $-prefixed names, so a message
 * type or local variable that happened to be called Object or Error could not hide them from the
 * code below.
 */
const $Object = $util.global.Object,
  $undefined = $util.global.undefined,
  $Error = $util.global.Error,
  $RangeError = $util.global.RangeError;

/**
 * The "default" entry in the protobufjs registry is reused when it exists, so other modules
 * registered under that name share this one object. The fallback creates the entry on first load.
 */
const $root = $protobuf.roots["default"] || ($protobuf.roots["default"] = {});

/**
 * The namespace is built once at load time and published twice, as the export sts and as
 * $root.sts. Decoders fetch constructors and enum tables through $root.sts when they run, so
 * replacing that property later would change what they create and which enum numbers they accept.
 */
export const sts = ($root.sts = (() => {
  // This inner sts hides the exported constant of the same name, which cannot be read until the
  // surrounding function has returned. Everything below attaches to this local object.
  const sts = {};

  // Numbers that identify kinds of message. The encoded bodies further down do not contain this
  // number: encode writes just the fields and decode reads just the fields, so the caller has to
  // carry the id separately and choose the matching type from it.
  sts.Sts_MessageId_t = (function () {
    // Two tables form a two-way lookup. values holds name to number as its own keys and inherits
    // number to name from valuesById, so values["MESSAGE_ID_OSTREL"] gives 1 and values[1] gives
    // "MESSAGE_ID_OSTREL", while Object.keys(values) lists the names alone. The null prototype at
    // the bottom means that inherited names such as "toString" find nothing.
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    // The bracketed assignment runs first, stores the name under its number and evaluates to that
    // name, which then becomes the key for the number. One statement thus fills both directions,
    // and the two literals on the line have to stay equal.
    values[(valuesById[1] = "MESSAGE_ID_OSTREL")] = 1;
    values[(valuesById[2] = "MESSAGE_ID_TOOL_ACCESS_TOKEN")] = 2;
    values[(valuesById[3] = "MESSAGE_ID_TOOL_SESSION_PERMISSION")] = 3;
    values[(valuesById[4] = "MESSAGE_ID_TOOL_COMMAND")] = 4;
    values[(valuesById[5] = "MESSAGE_ID_TOOL_IDENTITY_UUID")] = 5;
    values[(valuesById[6] = "MESSAGE_ID_TOOL_INFO")] = 6;
    values[(valuesById[7] = "MESSAGE_ID_NODE_MCU_STATUS")] = 7;
    values[(valuesById[8] = "MESSAGE_ID_NODE_MCU_DATALOG")] = 8;
    // Numbering is not continuous: it jumps from 8 to 16 here, from 18 to 32 below and from 42 to
    // 64 after that. Looking up a number in a gap, such as 9, gives undefined, so code must not
    // walk the ids as a dense range.
    values[(valuesById[16] = "MESSAGE_ID_COMO_VERSION")] = 16;
    values[(valuesById[17] = "MESSAGE_ID_COMO_POWER_MODE_PROXY")] = 17;
    values[(valuesById[18] = "MESSAGE_ID_NODE_COMO_CONFIRMATION")] = 18;
    // This block runs from 32 to 42. The ids are part of the protocol, so a new entry needs a free
    // number, and an existing one cannot be renumbered without breaking peers that use the old
    // value.
    values[(valuesById[32] = "MESSAGE_ID_HCU_BRIGHTNESS")] = 32;
    values[(valuesById[33] = "MESSAGE_ID_HCU_AFTERGLOW_DURATION")] = 33;
    values[(valuesById[34] = "MESSAGE_ID_WORKLIGHT_BRIGHTNESS")] = 34;
    values[(valuesById[35] = "MESSAGE_ID_WORKLIGHT_AFTERGLOW_DURATION")] = 35;
    values[(valuesById[36] = "MESSAGE_ID_LASER_CONTROL_SETTINGS")] = 36;
    values[(valuesById[37] = "MESSAGE_ID_VACUUM_SETTINGS")] = 37;
    values[(valuesById[38] = "MESSAGE_ID_CRASH_DETECTION")] = 38;
    values[(valuesById[39] = "MESSAGE_ID_TOOL_ORIENTATION_SETTINGS")] = 39;
    values[(valuesById[40] = "MESSAGE_ID_DAILY_ELV_REMINDER")] = 40;
    values[(valuesById[41] = "MESSAGE_ID_SERVICE_REMINDER_SETTINGS")] = 41;
    values[(valuesById[42] = "MESSAGE_ID_REST_REMINDER")] = 42;
    // The last block covers 64 to 71. For most of these names there is a message type below with a
    // similar name, but the pairing is by convention: no table here maps an id to its type.
    values[(valuesById[64] = "MESSAGE_ID_POWERTRAIN_MODE_OF_OPERATION")] = 64;
    values[(valuesById[65] = "MESSAGE_ID_POWERTRAIN_COUNT_OF_SPEED_LEVELS")] = 65;
    values[(valuesById[66] = "MESSAGE_ID_POWERTRAIN_RPM_PER_SPEED_LEVEL")] = 66;
    values[(valuesById[67] = "MESSAGE_ID_POWERTRAIN_TARGET_SPEED_PROFILE_SETTINGS")] = 67;
    values[(valuesById[68] = "MESSAGE_ID_POWERTRAIN_ADAPTIVE_SPEED_CONTROL_SETTINGS")] = 68;
    values[(valuesById[69] = "MESSAGE_ID_POWERTRAIN_ELECTRONIC_PRECISION_CONTROL_SETTINGS")] = 69;
    values[(valuesById[70] = "MESSAGE_ID_KICKBACK_CONTROL_SETTINGS")] = 70;
    values[(valuesById[71] = "MESSAGE_ID_IMPACT_CONTROL_SETTINGS")] = 71;
    // The object handed out is the name to number table; the reverse table stays reachable just
    // through its prototype.
    return values;
  })();

  // Codes carried by ApplicationError. Counting starts at 1, so 0 is not a member, and a received
  // 0 is handled by the decoder as an unrecognised number instead of being stored in ErrorCode.
  sts.ApplicationErrorCode = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[1] = "UNSUPPORTED_MESSAGE")] = 1;
    values[(valuesById[2] = "MALFORMED_MESSAGE")] = 2;
    values[(valuesById[3] = "VALUE_OUT_OF_RANGE")] = 3;
    values[(valuesById[4] = "NOT_PERMITTED")] = 4;
    values[(valuesById[5] = "NOT_CONFIRMED")] = 5;
    values[(valuesById[6] = "BUSY")] = 6;
    return values;
  })();

  // Message with a single enum field, and the plainest example of the pattern shared by the
  // message types below: a constructor that copies properties, a static encode that appends fields
  // to a writer, and a static decode that rebuilds an instance. The methods sit on the
  // constructor, not on instances, so plain objects can be encoded as well.
  sts.ApplicationError = (function () {
    // Copies the caller's own enumerable properties onto the new instance without checking names
    // or types. Null and undefined values are left out, so such a field counts as absent when
    // encoding. The "__proto__" key is skipped because assigning it would replace the prototype of
    // the instance. Values are assigned as they are, so arrays and byte buffers stay shared with
    // the caller.
    const ApplicationError = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Appends the message to a writer and returns that writer, unfinished: the caller calls
    // finish() to get the bytes. ErrorCode 6 becomes 08 06, a tag byte followed by the value. No
    // length prefix is written, so when the result is placed inside something larger the caller
    // has to supply the framing.
    ApplicationError.encode = function (message, writer, _depth) {
      // Passing a writer in lets several encodes append to the same buffer; without one a new
      // writer is created.
      if (!writer) writer = $Writer.create();
      // Outside callers normally leave _depth out and start at 0. The strict comparison means that
      // a depth of 0 passed on purpose is kept as it is.
      if (_depth === $undefined) _depth = 0;
      // Stops at the library's nesting limit. This message has no nested messages, so the check
      // matters just when the caller passes a depth of its own. Encoding reads the limit from
      // $util, while decoding reads a separate one from $Reader.
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      // A field is written when it is an own property and not null. This keeps "absent" apart from
      // "set to zero": an own value of 0 is still sent, while something inherited from a prototype
      // is not. The tag 8 is field number 1 shifted left by 3, with wire type 0 (varint) in the
      // low bits.
      if (message.ErrorCode != null && $Object.hasOwnProperty.call(message, "ErrorCode"))
        writer.uint32(8).int32(message.ErrorCode);
      // Raw chunks kept by an earlier decode are written back after the known fields. They already
      // include their tags, so raw() copies them unchanged. This lets a message pass through this
      // code without losing fields or enum values that it does not know, although their position
      // relative to the known fields can change.
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      // Returning the writer allows calls to be chained, as in encode(message).finish().
      return writer;
    };

    // Reads fields until the end position and returns the filled message. For 08 06 the tag 8
    // splits into field 1 and wire type 0, the value 6 is found in the enum and ErrorCode becomes
    // 6. The parameters with an underscore serve nested calls: _end is the tag that closes a
    // group, _depth the nesting level and _target an existing object to fill.
    ApplicationError.decode = function (reader, length, _end, _depth, _target) {
      // Accepts a raw buffer or a reader. With a reader, decoding continues from its current pos,
      // so one reader can be handed through several decode calls.
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      // Checked before a byte is read, so input nested too deeply fails here rather than
      // exhausting the call stack.
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      // Without a length the message extends to the end of the reader. Protobuf messages have no
      // terminator of their own, so the caller must pass a length when other data follows in the
      // same buffer.
      if (length === $undefined) end = reader.len;
      else {
        // The end is worked out from the current position and compared with the outer bound before
        // the reader is changed. With pos 4, length 10 and len 12 the end would be 14, and the
        // call fails without reading further.
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        // length is reused from here on to hold the outer limit, which is put back after the loop.
        // It has to be saved before reader.len is overwritten on the next line.
        length = reader.len;
        // Narrowing len makes the reader's own bounds checks apply to this message, so a varint or
        // string that is cut short cannot run on into the bytes of whatever follows.
        reader.len = end;
      }
      // When _target is given the fields are merged into it: those found in the input overwrite,
      // and those missing from the input keep their earlier values. The constructor is looked up
      // on $root.sts at this moment instead of using the local name.
      message = _target || new $root.sts.ApplicationError();
      // Empty input skips the loop and yields a message without ErrorCode, which is valid. When
      // the same field occurs more than once, the later value replaces the earlier one.
      while (reader.pos < end) {
        // Remembers where the field begins, tag included, so the complete bytes can be copied if
        // the field turns out to be unknown.
        let start = reader.pos;
        let tag = reader.tag();
        // Matches the closing tag of a group. Clearing _end records that the group was closed, and
        // the check after the loop relies on that. For ordinary calls _end is undefined and no tag
        // equals it.
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        // The low three bits give the wire type. They must be taken before the switch below, which
        // overwrites tag with the field number.
        let wireType = tag & 7;
        // The unsigned shift keeps large tags positive: the highest tags use bit 31, and a signed
        // shift would turn their field numbers negative. From here on tag holds the field number,
        // which skipType later receives.
        switch ((tag >>>= 3)) {
          case 1: {
            // This break leaves the switch, not the loop, so a known field number with an
            // unexpected wire type goes on to the unknown-field handling below instead of being
            // misread as a number.
            if (wireType !== 0) break;
            // The number is kept in value first and not assigned directly, because it must be
            // checked against the enum before the message is touched.
            value = reader.int32();
            // An enum number is accepted when the reverse lookup finds a name for it. For 08 09
            // the lookup fails, ErrorCode stays as it was, and the two bytes 08 09 go to
            // $unknowns, from where encode sends them on unchanged.
            if ($root.sts.ApplicationErrorCode[value] !== $undefined) message.ErrorCode = value;
            else if (!reader.discardUnknown) {
              // The property is set up through makeProp before the first assignment to it; the
              // false argument is passed the same way wherever unknown data is stored.
              $util.makeProp(message, "$unknowns", false);
              // The array is created on first use, so messages without unknown data carry none.
              // Since the value has already been read, pos stands behind it and the slice covers
              // both tag and value.
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            // Goes on with the next field. Falling out of the switch instead would run skipType on
            // a value that has already been consumed and swallow the start of the following field.
            continue;
          }
        }
        // Reached for unknown field numbers and mismatched wire types. The payload has to be
        // skipped before the slice below is taken, since pos then marks its end. The depth is
        // passed along because skipping a group means stepping through nested fields. Wire types
        // that protobuf does not define make this call throw.
        reader.skipType(wireType, _depth, tag);
        // With discardUnknown set on the reader the field is skipped but not kept, which saves
        // memory at the price of losing it when the message is encoded again.
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      // length still holds the outer limit here if a length was passed in. Otherwise reader.len
      // was not changed and there is nothing to restore.
      if (length !== $undefined) {
        // The fields must fill the given length exactly. Leaving early, as happens when a group's
        // end tag appears before the stated end, is reported instead of leaving the reader in the
        // middle of the message.
        if (reader.pos !== end) throw $RangeError("index out of range");
        // Gives the outer bound back, so the caller can continue reading behind this message with
        // the same reader.
        reader.len = length;
      }
      // Reaching the end of the data with _end still set means that the closing tag of the group
      // was not seen.
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return ApplicationError;
  })();

  // Device kinds used by Ostrel. Zero is a named member here, so a received 0 is stored like other
  // known values, and code has to tell the undefined kind (0) from a missing property.
  sts.Sts_ConnectedDeviceType_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "CONNECTED_DEVICE_TYPE_UNDEFINED")] = 0;
    values[(valuesById[1] = "CONNECTED_DEVICE_TYPE_FREE")] = 1;
    values[(valuesById[2] = "CONNECTED_DEVICE_TYPE_APP")] = 2;
    values[(valuesById[3] = "CONNECTED_DEVICE_TYPE_COMO")] = 3;
    // A negative member works in both tables because property keys are strings, so looking up -1
    // finds the key "-1". On the wire it is costly: protobuf sign-extends a negative int32 to 64
    // bits, so the value takes ten bytes plus its tag.
    values[(valuesById[-1] = "CONNECTED_DEVICE_TYPE_UNRECOGNIZED")] = -1;
    return values;
  })();

  // Carries one device kind. Although the wire form is a tag and a varint as in ApplicationError,
  // the number is checked against a different table, so decoding with the wrong type can succeed
  // and still give a false meaning.
  sts.Ostrel = (function () {
    const Ostrel = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Sends the kind even when it is 0: an object with ConnectedDeviceType 0 becomes 08 00, while
    // an object without the property produces no bytes. The encoder does not check the number
    // against the enum, so an unlisted one is written too and is sorted out by the receiver.
    Ostrel.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      // The null test also covers undefined, and the own-property test is called through $Object
      // so that it works for objects with no prototype.
      if (
        message.ConnectedDeviceType != null &&
        $Object.hasOwnProperty.call(message, "ConnectedDeviceType")
      )
        writer.uint32(8).int32(message.ConnectedDeviceType);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // For 08 03 the result has ConnectedDeviceType 3. For 08 07 the number has no name, so the
    // property is not set and the pair of bytes is kept as unknown data. Callers should be ready
    // for the property to be undefined after a successful decode.
    Ostrel.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      // A new instance starts with no field properties of its own. This type puts no defaults on
      // its prototype either, so a field not found in the input reads as undefined and not as 0.
      message = _target || new $root.sts.Ostrel();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            // Comparing with undefined is enough because the table stores a non-empty name for
            // each number. The lookup goes from values to its prototype, where the numeric keys
            // live.
            if ($root.sts.Sts_ConnectedDeviceType_t[value] !== $undefined)
              message.ConnectedDeviceType = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return Ostrel;
  })();

  // Says what should happen with a token. Validation is number 0, so a sender has to set the field
  // explicitly for 0 to be written, and a reader must not treat a falsy command as "no command".
  sts.Sts_AccessTokenCommand_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "ACCESS_TOKEN_COMMAND_VALIDATE")] = 0;
    values[(valuesById[1] = "ACCESS_TOKEN_COMMAND_ADD")] = 1;
    return values;
  })();

  // Three outcomes, with 0 standing for undefined. A plain truth test is misleading here, because
  // the number for invalid, 2, is truthy just like the number for valid.
  sts.Sts_ValidationStatus_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "VALIDATION_STATUS_UNDEFINED")] = 0;
    values[(valuesById[1] = "VALIDATION_STATUS_VALID")] = 1;
    values[(valuesById[2] = "VALIDATION_STATUS_INVALID")] = 2;
    return values;
  })();

  // The numbers run against the meaning of the names: 0 is the high level and 2 the low one. A
  // comparison such as "greater than" therefore selects the less restricted level. The table is
  // used by both ToolAccessToken and ToolSessionPermission.
  sts.Sts_RestrictionLevel_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "RESTRICTION_LEVEL_HIGH")] = 0;
    values[(valuesById[1] = "RESTRICTION_LEVEL_MEDIUM")] = 1;
    values[(valuesById[2] = "RESTRICTION_LEVEL_LOW")] = 2;
    return values;
  })();

  // Bundles a command, a 64-bit token, a validation status and a restriction level. All four
  // fields are optional to the codec, and nothing in it ties one to another, so which combination
  // makes sense for a request or a reply is left to the caller.
  sts.ToolAccessToken = (function () {
    const ToolAccessToken = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Writes the fields in ascending number with tags 8, 16, 24 and 32, leaving out those not set.
    // Command 1 with token 300 gives 08 01 10 AC 02: 300 needs two varint bytes, the low seven
    // bits (44) with the continuation bit set and then 2.
    ToolAccessToken.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.AccessTokenCommand != null &&
        $Object.hasOwnProperty.call(message, "AccessTokenCommand")
      )
        writer.uint32(8).int32(message.AccessTokenCommand);
      // The token is written as an unsigned 64-bit varint of up to ten bytes. A JavaScript number
      // is exact just up to 2^53 - 1, so larger tokens need a Long value to keep their lowest
      // digits.
      if (message.AccessToken != null && $Object.hasOwnProperty.call(message, "AccessToken"))
        writer.uint32(16).uint64(message.AccessToken);
      // The status goes out as tag 24, which is field 3 with wire type 0. Status 2 therefore
      // appears as 18 02.
      if (
        message.ValidationStatus != null &&
        $Object.hasOwnProperty.call(message, "ValidationStatus")
      )
        writer.uint32(24).int32(message.ValidationStatus);
      // Level 0 is the high restriction, so the presence test matters: an explicit 0 is sent as 20
      // 00, whereas leaving the property out sends nothing and lets the receiver see undefined.
      if (
        message.SessionRestrictionLevel != null &&
        $Object.hasOwnProperty.call(message, "SessionRestrictionLevel")
      )
        writer.uint32(32).int32(message.SessionRestrictionLevel);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Handles the fields in whatever order they arrive, since the switch picks by number and keeps
    // no record of what came before. The three enum fields pass through a table check; the token
    // does not, as it has no list of permitted values.
    ToolAccessToken.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.ToolAccessToken();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            // A command number other than 0 or 1 is not stored. For 08 05 the property stays
            // undefined, or keeps its earlier value when decoding into an existing target.
            if ($root.sts.Sts_AccessTokenCommand_t[value] !== $undefined)
              message.AccessTokenCommand = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            // The reader returns a Long object when the Long library is available to protobufjs
            // and a plain number otherwise. Comparing tokens with === is therefore not dependable,
            // because two Long objects of equal value are different objects.
            message.AccessToken = reader.uint64();
            continue;
          }
          case 3: {
            if (wireType !== 0) break;
            value = reader.int32();
            // Number 3 and above are not in the status table and go to $unknowns, so a later
            // protocol addition does not show up here as a false "valid" or "invalid".
            if ($root.sts.Sts_ValidationStatus_t[value] !== $undefined)
              message.ValidationStatus = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 4: {
            if (wireType !== 0) break;
            value = reader.int32();
            // Uses the same table as ToolSessionPermission, although that message has the level as
            // field 1 and this one as field 4.
            if ($root.sts.Sts_RestrictionLevel_t[value] !== $undefined)
              message.SessionRestrictionLevel = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
        }
        // Field numbers from 5 upward arrive here, as do fields 1 to 4 when their wire type is not
        // a varint. For a length-delimited field the skip covers the length prefix and its
        // content.
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return ToolAccessToken;
  })();

  // Carries just a restriction level. The same level has different bytes in the two messages that
  // use it: level 1 is 08 01 here and 20 01 inside ToolAccessToken, so the encoded forms cannot be
  // exchanged.
  sts.ToolSessionPermission = (function () {
    const ToolSessionPermission = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Zero is a meaningful level, the high one, and is written as 08 00 when set. An object
    // without the property yields an empty body, which is still a valid message.
    ToolSessionPermission.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.SessionRestrictionLevel != null &&
        $Object.hasOwnProperty.call(message, "SessionRestrictionLevel")
      )
        writer.uint32(8).int32(message.SessionRestrictionLevel);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // A level outside 0 to 2 leaves SessionRestrictionLevel unset. Code that acts on the level
    // needs a case for undefined, and should not mix it up with 0, since both are falsy.
    ToolSessionPermission.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.ToolSessionPermission();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            // The check runs after the varint has been read in full, so an unlisted level does not
            // disturb the fields that follow it.
            if ($root.sts.Sts_RestrictionLevel_t[value] !== $undefined)
              message.SessionRestrictionLevel = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return ToolSessionPermission;
  })();

  // One command exists, with number 1. There is no entry for 0, so a zero received in this field
  // is not accepted as a command.
  sts.Sts_ToolCommand_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[1] = "TOOL_COMMAND_RESET_PARAMETERS")] = 1;
    return values;
  })();

  // The message type and its one field share the name ToolCommand. Inside the methods
  // message.ToolCommand is the command number, while $root.sts.ToolCommand is the constructor and
  // $root.sts.Sts_ToolCommand_t the table of numbers.
  sts.ToolCommand = (function () {
    const ToolCommand = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // A reset command is encoded as 08 01. An object without a command produces an empty body and
    // no error, so a caller that requires a command has to check for it before encoding.
    ToolCommand.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (message.ToolCommand != null && $Object.hasOwnProperty.call(message, "ToolCommand"))
        writer.uint32(8).int32(message.ToolCommand);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // For 08 01 the command is set to 1. For 08 00 or 08 02 the message comes back without a
    // command and the two bytes are kept, so a successful decode does not prove that a command is
    // present.
    ToolCommand.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.ToolCommand();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            // The table lookup is what separates commands this code knows from other numbers.
            // Extending the enum also widens what is accepted here, with no change to this method.
            if ($root.sts.Sts_ToolCommand_t[value] !== $undefined) message.ToolCommand = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return ToolCommand;
  })();

  // Carries an identifier as raw bytes. The codec treats it as opaque: it neither demands 16 bytes
  // nor converts to or from the usual text form with hyphens.
  sts.ToolIdentityUuid = (function () {
    const ToolIdentityUuid = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Writes tag 10, the length and then the content. A 16-byte value takes 18 bytes in all: 0A 10
    // followed by the 16. An own but empty buffer is still written, as 0A 00.
    ToolIdentityUuid.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      // Tag 10 is field 1 with wire type 2, the length-delimited kind. Changing the field to a
      // different kind of value would require changing this tag as well.
      if (message.Uuid != null && $Object.hasOwnProperty.call(message, "Uuid"))
        writer.uint32(10).bytes(message.Uuid);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Reads a byte field instead of an enum, so there is no table check and no intermediate
    // variable. If the field occurs twice, the second buffer replaces the first; the two are not
    // joined.
    ToolIdentityUuid.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.ToolIdentityUuid();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            // Bytes need wire type 2. A varint sent under field 1 is passed over and kept as
            // unknown data.
            if (wireType !== 2) break;
            // The reader takes the length prefix first and then that many bytes. A length reaching
            // past the narrowed len fails in the reader. The length of the result is not compared
            // with 16, so that check belongs to the caller.
            message.Uuid = reader.bytes();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return ToolIdentityUuid;
  })();

  // Three version texts in fields 1 to 3. They are free text to this code: no pattern is enforced
  // and no comparison is offered, and each can be missing independently of the others.
  sts.ComoVersion = (function () {
    const ComoVersion = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Each text is written as tag, byte length and UTF-8 content, so "1.2" as the software version
    // becomes 0A 03 31 2E 32. The length counts bytes, not characters, which differ once non-ASCII
    // characters appear.
    ComoVersion.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.SoftwareVersion != null &&
        $Object.hasOwnProperty.call(message, "SoftwareVersion")
      )
        writer.uint32(10).string(message.SoftwareVersion);
      // Tag 18 is field 2 with wire type 2. An empty string that is an own property is sent as 12
      // 00, so the receiver can tell it from a version that was not reported.
      if (
        message.HardwareVersion != null &&
        $Object.hasOwnProperty.call(message, "HardwareVersion")
      )
        writer.uint32(18).string(message.HardwareVersion);
      // Tag 26 is field 3 with wire type 2, the highest field number this type knows.
      if (
        message.BootloaderVersion != null &&
        $Object.hasOwnProperty.call(message, "BootloaderVersion")
      )
        writer.uint32(26).string(message.BootloaderVersion);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Assigns each text as it is met. A peer that sends just two of the versions leaves the third
    // property undefined, so the result should be tested before it is shown or compared.
    ComoVersion.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.ComoVersion();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 2) break;
            // The string read consumes both the length prefix and the content, after which pos
            // stands at the next tag. A length of zero gives an empty string.
            message.SoftwareVersion = reader.string();
            continue;
          }
          case 2: {
            if (wireType !== 2) break;
            message.HardwareVersion = reader.string();
            continue;
          }
          case 3: {
            if (wireType !== 2) break;
            message.BootloaderVersion = reader.string();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return ComoVersion;
  })();

  // One power mode is defined, with number 1. As 0 has no entry, there is no listed number for "no
  // mode"; whether the mode is on is carried by the flag in ComoPowerMode.
  sts.Sts_PowerMode_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[1] = "POWER_MODE_BATTERY_SAVER")] = 1;
    return values;
  })();

  // Pairs a power mode with an on/off flag. The mode says what is meant and the flag says whether
  // it applies, so turning a mode off requires sending its number together with false.
  sts.ComoPowerMode = (function () {
    const ComoPowerMode = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Mode 1 switched off gives 08 01 10 00. The false value has to be written, because leaving it
    // out would reach the receiver as undefined and not as an instruction to switch off.
    ComoPowerMode.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (message.PowerMode != null && $Object.hasOwnProperty.call(message, "PowerMode"))
        writer.uint32(8).int32(message.PowerMode);
      if (
        message.IsPowerModeEnabled != null &&
        $Object.hasOwnProperty.call(message, "IsPowerModeEnabled")
      )
        writer.uint32(16).bool(message.IsPowerModeEnabled);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // The two fields are stored independently. An unlisted mode next to a valid flag yields a
    // message with the flag and no mode, so callers should check that PowerMode is set before they
    // use the flag.
    ComoPowerMode.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.ComoPowerMode();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            // Number 1 is the one value accepted here. A mode added by a newer peer is kept in
            // $unknowns and still travels on when the message is encoded again.
            if ($root.sts.Sts_PowerMode_t[value] !== $undefined) message.PowerMode = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            // A bool travels as a varint, with zero for false and a non-zero value for true.
            message.IsPowerModeEnabled = reader.bool();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return ComoPowerMode;
  })();

  // Names the item being confirmed. Zero is a listed member, so it is stored when received and
  // differs from a missing property.
  sts.Sts_ComoConfirmationItem_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "COMO_CONFIRMATION_ITEM_UNDEFINED")] = 0;
    values[(valuesById[1] = "COMO_CONFIRMATION_ITEM_APPLICATION_FW_UPDATE")] = 1;
    return values;
  })();

  // There is no separate number for a refusal: the table has just undefined (0) and confirmed (1).
  // Code that waits for a confirmation should compare with 1.
  sts.Sts_ConfirmationStatus_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "CONFIRMATION_STATUS_UNDEFINED")] = 0;
    values[(valuesById[1] = "CONFIRMATION_STATUS_CONFIRMED")] = 1;
    return values;
  })();

  // Combines the item, its confirmation status and a version. The version is a byte field here,
  // unlike the text fields of ComoVersion, so the two cannot be compared without agreeing on an
  // encoding first.
  sts.NodeComoConfirmation = (function () {
    const NodeComoConfirmation = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // With item 1, status 1 and the version bytes 02 00, the result is 08 01 10 01 1A 02 02 00.
    // The last part is tag 26, the length 2 and the two bytes.
    NodeComoConfirmation.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.ComoConfirmationItem != null &&
        $Object.hasOwnProperty.call(message, "ComoConfirmationItem")
      )
        writer.uint32(8).int32(message.ComoConfirmationItem);
      if (
        message.ConfirmationStatus != null &&
        $Object.hasOwnProperty.call(message, "ConfirmationStatus")
      )
        writer.uint32(16).int32(message.ConfirmationStatus);
      // Tag 26 stands for field 3 with wire type 2, so the writer has to use bytes() here; a
      // varint call would not match the tag and would make the receiver misread the rest.
      if (
        message.NewAvailableSoftwareVersion != null &&
        $Object.hasOwnProperty.call(message, "NewAvailableSoftwareVersion")
      )
        writer.uint32(26).bytes(message.NewAvailableSoftwareVersion);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // The two enum fields are checked against different tables, so the number 1 means a firmware
    // item in field 1 and "confirmed" in field 2. The version bytes are taken without a check of
    // length or content.
    NodeComoConfirmation.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.NodeComoConfirmation();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_ComoConfirmationItem_t[value] !== $undefined)
              message.ComoConfirmationItem = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            value = reader.int32();
            // A status above 1 is not stored, so it cannot pass for a confirmation: the property
            // stays undefined and fails a comparison with 1.
            if ($root.sts.Sts_ConfirmationStatus_t[value] !== $undefined)
              message.ConfirmationStatus = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 3: {
            if (wireType !== 2) break;
            // The value is a byte buffer, not a string; code that shows it has to convert it.
            message.NewAvailableSoftwareVersion = reader.bytes();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return NodeComoConfirmation;
  })();

  // Event numbers for the first list in NodeMcuStatus. Zero to 4 give overall states and 5 to 10
  // specific causes. The numbers have meaning within this list alone, since the battery and
  // powertrain tables reuse them.
  sts.Sts_McuEvent_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "MCU_EVENT_UNDEFINED")] = 0;
    values[(valuesById[1] = "MCU_EVENT_OVERALL_OK")] = 1;
    values[(valuesById[2] = "MCU_EVENT_OVERALL_WARNING")] = 2;
    values[(valuesById[3] = "MCU_EVENT_OVERALL_ERROR")] = 3;
    values[(valuesById[4] = "MCU_EVENT_OVERALL_FATAL")] = 4;
    values[(valuesById[5] = "MCU_EVENT_RESTART_PROTECTION_ERROR")] = 5;
    values[(valuesById[6] = "MCU_EVENT_KICKBACK_ERROR")] = 6;
    values[(valuesById[7] = "MCU_EVENT_DROP_DETECTION_ERROR")] = 7;
    values[(valuesById[8] = "MCU_EVENT_FREE_FALL_DETECTION_ERROR")] = 8;
    values[(valuesById[9] = "MCU_EVENT_ACCELERATION_SENSOR_FATAL")] = 9;
    values[(valuesById[10] = "MCU_EVENT_AIRFLOW_WARNING")] = 10;
    return values;
  })();

  // Shares the pattern of 0 to 4 for overall states with the other two event tables and differs
  // from 5 on: 5 is a temperature warning here but a restart protection error in Sts_McuEvent_t.
  // An event number therefore has to be kept together with the list it came from.
  sts.Sts_BatteryEvent_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "BATTERY_EVENT_UNDEFINED")] = 0;
    values[(valuesById[1] = "BATTERY_EVENT_OVERALL_OK")] = 1;
    values[(valuesById[2] = "BATTERY_EVENT_OVERALL_WARNING")] = 2;
    values[(valuesById[3] = "BATTERY_EVENT_OVERALL_ERROR")] = 3;
    values[(valuesById[4] = "BATTERY_EVENT_OVERALL_FATAL")] = 4;
    values[(valuesById[5] = "BATTERY_EVENT_TEMP_WARNING")] = 5;
    values[(valuesById[6] = "BATTERY_EVENT_TEMP_ERROR")] = 6;
    values[(valuesById[7] = "BATTERY_EVENT_TEMP_FATAL")] = 7;
    values[(valuesById[8] = "BATTERY_EVENT_SOC_WARNING")] = 8;
    values[(valuesById[9] = "BATTERY_EVENT_SOC_ERROR")] = 9;
    return values;
  })();

  // The longest of the three event tables, running from 0 to 23 without gaps. Warning, error and
  // fatal variants of a cause have separate numbers, so the severity has to be looked up by number
  // or name and cannot be computed from the number.
  sts.Sts_PowertrainEvent_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "POWERTRAIN_EVENT_UNDEFINED")] = 0;
    values[(valuesById[1] = "POWERTRAIN_EVENT_OVERALL_OK")] = 1;
    values[(valuesById[2] = "POWERTRAIN_EVENT_OVERALL_WARNING")] = 2;
    values[(valuesById[3] = "POWERTRAIN_EVENT_OVERALL_ERROR")] = 3;
    values[(valuesById[4] = "POWERTRAIN_EVENT_OVERALL_FATAL")] = 4;
    values[(valuesById[5] = "POWERTRAIN_EVENT_POWER_PCBA_TEMP_WARNING")] = 5;
    values[(valuesById[6] = "POWERTRAIN_EVENT_POWER_PCBA_TEMP_ERROR")] = 6;
    values[(valuesById[7] = "POWERTRAIN_EVENT_POWER_PCBA_TEMP_FATAL")] = 7;
    values[(valuesById[8] = "POWERTRAIN_EVENT_MOTOR_TEMP_WARNING")] = 8;
    values[(valuesById[9] = "POWERTRAIN_EVENT_MOTOR_TEMP_ERROR")] = 9;
    values[(valuesById[10] = "POWERTRAIN_EVENT_MOTOR_TEMP_FATAL")] = 10;
    values[(valuesById[11] = "POWERTRAIN_EVENT_ECO_MODE_WARNING")] = 11;
    values[(valuesById[12] = "POWERTRAIN_EVENT_ECO_MODE_ERROR")] = 12;
    values[(valuesById[13] = "POWERTRAIN_EVENT_SPINDLE_STATE_WARNING")] = 13;
    values[(valuesById[14] = "POWERTRAIN_EVENT_SPINDLE_STATE_ERROR")] = 14;
    values[(valuesById[15] = "POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE_WARNING")] = 15;
    values[(valuesById[16] = "POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE_WARNING")] = 16;
    values[(valuesById[17] = "POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE_WARNING")] = 17;
    values[(valuesById[18] = "POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_WARNING")] = 18;
    values[(valuesById[19] = "POWERTRAIN_EVENT_UNDERVOLTAGE_ERROR")] = 19;
    values[(valuesById[20] = "POWERTRAIN_EVENT_CYCLE_DURATION_ERROR")] = 20;
    values[(valuesById[21] = "POWERTRAIN_EVENT_DAILY_ELV_REMINDER_ERROR")] = 21;
    values[(valuesById[22] = "POWERTRAIN_EVENT_SERVICE_REMINDER_FIRST_WARNING")] = 22;
    values[(valuesById[23] = "POWERTRAIN_EVENT_SERVICE_REMINDER_SECOND_WARNING")] = 23;
    return values;
  })();

  // Reports events in three separate lists, so several conditions can be present at once. It
  // differs from the types above in that its fields repeat: the constructor supplies arrays, the
  // encoder writes each list as one packed block, and the decoder accepts both the packed and the
  // single-value form.
  sts.NodeMcuStatus = (function () {
    const NodeMcuStatus = function (properties) {
      // Each instance gets its own arrays before the properties are copied, so new objects can be
      // pushed to at once and do not share lists. A list passed in properties replaces the array
      // made here and remains the caller's object.
      this.McuEvent = [];
      this.BatteryEvent = [];
      this.PowertrainEvent = [];
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // The prototype offers the library's shared empty array as a fallback for instances that lack
    // the property, so reading .length works. That array is frozen and common to many types, which
    // is why the decoder swaps in a new array before pushing.
    NodeMcuStatus.prototype.McuEvent = $util.emptyArray;
    NodeMcuStatus.prototype.BatteryEvent = $util.emptyArray;
    NodeMcuStatus.prototype.PowertrainEvent = $util.emptyArray;

    // Writes each non-empty list as a tag, a byte length and the values in order. Battery events 1
    // and 5 become 12 02 01 05. Order and duplicates within a list are kept as given.
    NodeMcuStatus.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      // Lists are tested by length and not by ownership. The prototype's empty array has length 0
      // and is left out without a further test, and an own empty list is left out as well, so a
      // receiver cannot tell "no events" from "list not set".
      if (message.McuEvent != null && message.McuEvent.length)
        writer.uint32(10).int32s(message.McuEvent);
      // Tag 18 is field 2 with wire type 2. The wire type is 2 even though the elements are
      // varints, because packing wraps them in one length-delimited block.
      if (message.BatteryEvent != null && message.BatteryEvent.length)
        writer.uint32(18).int32s(message.BatteryEvent);
      // Tag 26 selects field 3. As in the lists above, a negative number would take ten bytes, but
      // the tables here define none.
      if (message.PowertrainEvent != null && message.PowertrainEvent.length)
        writer.uint32(26).int32s(message.PowertrainEvent);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Builds the three lists from the input. The packed form puts many values behind one tag and
    // the older form repeats the tag for each value; both append to the same list, so a list split
    // over several blocks comes out complete and in order.
    NodeMcuStatus.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      // When an existing target is used, lists that already hold values are extended and not
      // replaced, unlike single-value fields, where the later value wins.
      message = _target || new $root.sts.NodeMcuStatus();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            // Wire type 2 marks the packed form. This test comes before the varint test because
            // both forms are valid for a repeated field.
            if (wireType === 2) {
              // The order of the two operands matters: size() reads the length prefix and moves
              // pos past it, and only then is pos added. For 0A 02 01 06 the size is 2 and pos is
              // then 2, so the block ends at 4.
              let end2 = reader.size() + reader.pos;
              // Rejects a block that claims to extend beyond the message. For 0A 05 01 the end
              // would be 7 with just 3 bytes available.
              if (end2 > reader.len) throw $RangeError("index out of range");
              // A second, tighter limit for the duration of the block, so that an unfinished
              // varint at its end cannot borrow bytes from the next field.
              reader.len = end2;
              while (reader.pos < end2) {
                // start is moved to the current element. Without this the slice taken for an
                // unknown value would begin at the field's tag and include the length and the
                // values before it.
                start = reader.pos;
                value = reader.int32();
                // Each element is checked separately, so one unknown event does not spoil the rest
                // of the block.
                if ($root.sts.Sts_McuEvent_t[value] !== $undefined) {
                  // An absent or empty list is replaced by a new array before the push. An empty
                  // one may be the frozen array from the prototype, on which a push would throw.
                  if (!(message.McuEvent && message.McuEvent.length)) message.McuEvent = [];
                  message.McuEvent.push(value);
                } else if (!reader.discardUnknown) {
                  $util.makeProp(message, "$unknowns", false);
                  // A value taken from a packed block has no tag of its own, so it is wrapped as a
                  // stand-alone varint field with number 1. For 0A 02 01 0B the event 1 goes into
                  // the list and 11 is kept as field 1, which encode later writes behind the known
                  // lists.
                  (message.$unknowns || (message.$unknowns = [])).push(
                    $util.rawField(1, 0, reader.raw(start, reader.pos)),
                  );
                }
              }
              // The elements have to end exactly where the block does.
              if (reader.pos !== end2) throw $RangeError("index out of range");
              // Back to the message's own limit. end equals the value reader.len had before the
              // block, whether or not a length was passed, so the next field can be read.
              reader.len = end;
              continue;
            }
            // Here the field is neither packed nor a varint, so it is passed on to the
            // unknown-field handling.
            if (wireType !== 0) break;
            // Single-value form: one tag with one number. An encoder that does not pack sends 08
            // 01 08 06 for events 1 and 6, and the loop appends them one after the other.
            value = reader.int32();
            if ($root.sts.Sts_McuEvent_t[value] !== $undefined) {
              if (!(message.McuEvent && message.McuEvent.length)) message.McuEvent = [];
              message.McuEvent.push(value);
            } else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              // In this form the bytes from start already include the tag, so they are kept as
              // they are and rawField is not needed.
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            // Repeats the packed handling for battery events; the differences are the table used
            // for the check and the field number given to unknown values.
            if (wireType === 2) {
              let end2 = reader.size() + reader.pos;
              if (end2 > reader.len) throw $RangeError("index out of range");
              reader.len = end2;
              while (reader.pos < end2) {
                start = reader.pos;
                value = reader.int32();
                // Checked against the battery table, which ends at 9. Number 10 is a known MCU
                // event but unknown here, so using the wrong table would silently drop or admit
                // events.
                if ($root.sts.Sts_BatteryEvent_t[value] !== $undefined) {
                  if (!(message.BatteryEvent && message.BatteryEvent.length))
                    message.BatteryEvent = [];
                  message.BatteryEvent.push(value);
                } else if (!reader.discardUnknown) {
                  $util.makeProp(message, "$unknowns", false);
                  // The field number in rawField has to be 2, matching this case, otherwise the
                  // value would be sent on under a different list when the message is encoded
                  // again.
                  (message.$unknowns || (message.$unknowns = [])).push(
                    $util.rawField(2, 0, reader.raw(start, reader.pos)),
                  );
                }
              }
              if (reader.pos !== end2) throw $RangeError("index out of range");
              // As with the first list, the limit has to be restored before continue; the outer
              // loop would otherwise fail on the first field behind this block.
              reader.len = end;
              continue;
            }
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_BatteryEvent_t[value] !== $undefined) {
              if (!(message.BatteryEvent && message.BatteryEvent.length)) message.BatteryEvent = [];
              message.BatteryEvent.push(value);
            } else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 3: {
            // Powertrain events in packed form, for example 1A 03 05 0B 17: block length 3 and the
            // events 5, 11 and 23.
            if (wireType === 2) {
              let end2 = reader.size() + reader.pos;
              if (end2 > reader.len) throw $RangeError("index out of range");
              reader.len = end2;
              while (reader.pos < end2) {
                start = reader.pos;
                value = reader.int32();
                // This table reaches 23, so more numbers pass here than in the other two lists.
                // Number 24 would be kept as raw data under field 3.
                if ($root.sts.Sts_PowertrainEvent_t[value] !== $undefined) {
                  if (!(message.PowertrainEvent && message.PowertrainEvent.length))
                    message.PowertrainEvent = [];
                  message.PowertrainEvent.push(value);
                } else if (!reader.discardUnknown) {
                  $util.makeProp(message, "$unknowns", false);
                  // Each unknown value becomes its own entry in $unknowns, in the order met, even
                  // when several come from the same block.
                  (message.$unknowns || (message.$unknowns = [])).push(
                    $util.rawField(3, 0, reader.raw(start, reader.pos)),
                  );
                }
              }
              if (reader.pos !== end2) throw $RangeError("index out of range");
              reader.len = end;
              continue;
            }
            if (wireType !== 0) break;
            value = reader.int32();
            // The single-value path applies the same table and the same rule for empty arrays as
            // the packed path, so the resulting list does not depend on which form the sender
            // chose.
            if ($root.sts.Sts_PowertrainEvent_t[value] !== $undefined) {
              if (!(message.PowertrainEvent && message.PowertrainEvent.length))
                message.PowertrainEvent = [];
              message.PowertrainEvent.push(value);
            } else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
        }
        // Field numbers from 4 on, and the three lists when sent with an unsuitable wire type, are
        // stepped over in one piece.
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return NodeMcuStatus;
  })();

  // Transports two lists of unsigned numbers, VirtualAddress and Data. They are encoded separately
  // and nothing here compares their lengths, so if entries are meant to belong together by
  // position, both sides have to keep the lists aligned.
  sts.NodeMcuDatalog = (function () {
    const NodeMcuDatalog = function (properties) {
      // Fresh arrays per instance, so adding to one datalog does not affect another.
      this.VirtualAddress = [];
      this.Data = [];
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Fallback for objects created without the constructor's own arrays; it is shared and must not
    // be modified.
    NodeMcuDatalog.prototype.VirtualAddress = $util.emptyArray;
    NodeMcuDatalog.prototype.Data = $util.emptyArray;

    // With addresses 1 and 300 and the single data value 7, the bytes are 0A 03 01 AC 02 12 01 07.
    // The block length 3 counts bytes and not values, since 300 takes two of them.
    NodeMcuDatalog.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (message.VirtualAddress != null && message.VirtualAddress.length)
        writer.uint32(10).uint32s(message.VirtualAddress);
      // An empty data list writes nothing, even if addresses were sent, so the receiver may get
      // one list without the other.
      if (message.Data != null && message.Data.length) writer.uint32(18).uint32s(message.Data);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Plain numbers need no table check, so a packed block is handed to the reader in one call
    // instead of being looped over here. Unknown values cannot occur inside a list; just unknown
    // fields can.
    NodeMcuDatalog.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.NodeMcuDatalog();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType === 2) {
              // The array is prepared before the call because uint32s appends to the one it
              // receives. A list that already has entries is kept, so a second block for the same
              // field continues it.
              if (!(message.VirtualAddress && message.VirtualAddress.length))
                message.VirtualAddress = [];
              // Reads the length prefix and the values up to the end of the block, adding them to
              // the array in order.
              reader.uint32s(message.VirtualAddress);
              continue;
            }
            if (wireType !== 0) break;
            // The unpacked form needs the same preparation, since it may be the first to touch the
            // list.
            if (!(message.VirtualAddress && message.VirtualAddress.length))
              message.VirtualAddress = [];
            message.VirtualAddress.push(reader.uint32());
            continue;
          }
          case 2: {
            if (wireType === 2) {
              // Mirrors the handling of the first list, under field 2. The order in which the two
              // lists arrive does not matter.
              if (!(message.Data && message.Data.length)) message.Data = [];
              reader.uint32s(message.Data);
              continue;
            }
            if (wireType !== 0) break;
            if (!(message.Data && message.Data.length)) message.Data = [];
            // Values are unsigned 32-bit numbers, so they lie between 0 and 4294967295. A negative
            // number given to the encoder would not come back as negative.
            message.Data.push(reader.uint32());
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return NodeMcuDatalog;
  })();

  // Modes shared by several messages: ToolInfo and PowertrainModeOfOperation carry one as the
  // active mode, and the settings messages further down carry one as a selector. A new entry here
  // is at once accepted by all of these decoders.
  sts.Sts_ModeOfOperation_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "MODE_OF_OPERATION_DEFAULT")] = 0;
    values[(valuesById[1] = "MODE_OF_OPERATION_SPEED_SELECTION_MODE")] = 1;
    values[(valuesById[2] = "MODE_OF_OPERATION_ECO_MODE")] = 2;
    values[(valuesById[3] = "MODE_OF_OPERATION_AUTO_MODE")] = 3;
    values[(valuesById[4] = "MODE_OF_OPERATION_FAVORITE_MODE")] = 4;
    values[(valuesById[5] = "MODE_OF_OPERATION_SOFT_MODE")] = 5;
    values[(valuesById[6] = "MODE_OF_OPERATION_CUSTOM_A_MODE")] = 6;
    values[(valuesById[7] = "MODE_OF_OPERATION_CUSTOM_B_MODE")] = 7;
    values[(valuesById[8] = "MODE_OF_OPERATION_MANUAL_MODE")] = 8;
    values[(valuesById[9] = "MODE_OF_OPERATION_TURBO_MODE")] = 9;
    values[(valuesById[10] = "MODE_OF_OPERATION_ASC_MAX_SPEED_MODE")] = 10;
    values[(valuesById[11] = "MODE_OF_OPERATION_HIGH_ALTITUDE_MODE")] = 11;
    // "All" is an ordinary member with its own number 12, not a combination of bits. The decoders
    // store it like the other modes and do not expand it.
    values[(valuesById[12] = "MODE_OF_OPERATION_ALL")] = 12;
    return values;
  })();

  // Selects an application by number. The values are not flags: 1 and 2 combined by a bitwise "or"
  // would give 3, which is the impact drive entry and not "hammer drill and chisel".
  sts.Sts_ApplicationSelect_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "APPLICATION_SELECT_UNDEFINED")] = 0;
    values[(valuesById[1] = "APPLICATION_SELECT_HAMMER_DRILL")] = 1;
    values[(valuesById[2] = "APPLICATION_SELECT_CHISEL")] = 2;
    values[(valuesById[3] = "APPLICATION_SELECT_IMPACT_DRIVE")] = 3;
    values[(valuesById[4] = "APPLICATION_SELECT_ALL")] = 4;
    return values;
  })();

  // Motions from 0 to 4, with 4 for all. As in the application table, the numbers cannot be added
  // together: left (1) plus right (2) is 3, which means linear motion.
  sts.Sts_SpindleMotion_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "SPINDLE_MOTION_UNDEFINED")] = 0;
    values[(valuesById[1] = "SPINDLE_MOTION_ROTATE_LEFT")] = 1;
    values[(valuesById[2] = "SPINDLE_MOTION_ROTATE_RIGHT")] = 2;
    values[(valuesById[3] = "SPINDLE_MOTION_LINEAR")] = 3;
    values[(valuesById[4] = "SPINDLE_MOTION_ALL")] = 4;
    return values;
  })();

  // Zero allows all changes and 2 denies all, while the name of the middle entry gives just its
  // number. A truth test treats 0 as false, so code should compare with the number it means.
  sts.Sts_ParameterChangeAllowanceState_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "PARAMETER_CHANGE_ALLOWANCE_STATE_ALLOW_ALL")] = 0;
    values[(valuesById[1] = "PARAMETER_CHANGE_ALLOWANCE_STATE_1")] = 1;
    values[(valuesById[2] = "PARAMETER_CHANGE_ALLOWANCE_STATE_DENY_ALL")] = 2;
    return values;
  })();

  // Snapshot of a tool's state in eight optional fields: numbers, three selectors, one flag and an
  // allowance state. A sender may fill in just a part of it, so a reader has to treat each
  // property as possibly undefined.
  sts.ToolInfo = (function () {
    const ToolInfo = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // The tags rise by 8 per field, from 8 to 64, since all eight fields are varints. With a
    // charge value of 80 and speed level 3 the result is 08 50 28 03; the six unset fields take no
    // space.
    ToolInfo.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      // No range is enforced. A value of 150 would be written as 08 96 01 without complaint, so
      // limits have to be applied before encoding.
      if (message.PowerSourceSoc != null && $Object.hasOwnProperty.call(message, "PowerSourceSoc"))
        writer.uint32(8).uint32(message.PowerSourceSoc);
      if (
        message.ActiveModeOfOperation != null &&
        $Object.hasOwnProperty.call(message, "ActiveModeOfOperation")
      )
        writer.uint32(16).int32(message.ActiveModeOfOperation);
      if (
        message.ActiveApplicationSelectSetting != null &&
        $Object.hasOwnProperty.call(message, "ActiveApplicationSelectSetting")
      )
        writer.uint32(24).int32(message.ActiveApplicationSelectSetting);
      if (
        message.ActiveSpindleMotionSetting != null &&
        $Object.hasOwnProperty.call(message, "ActiveSpindleMotionSetting")
      )
        writer.uint32(32).int32(message.ActiveSpindleMotionSetting);
      // Level 0 is written when set, so a reader can distinguish it from a level that was not
      // reported.
      if (
        message.ActiveSpeedLevel != null &&
        $Object.hasOwnProperty.call(message, "ActiveSpeedLevel")
      )
        writer.uint32(40).uint32(message.ActiveSpeedLevel);
      if (
        message.ActiveAbrControlLevel != null &&
        $Object.hasOwnProperty.call(message, "ActiveAbrControlLevel")
      )
        writer.uint32(48).uint32(message.ActiveAbrControlLevel);
      // The level in field 6 and this flag are independent on the wire: a level can be sent with
      // the flag false, or without the flag.
      if (
        message.IsAbrControlEnabled != null &&
        $Object.hasOwnProperty.call(message, "IsAbrControlEnabled")
      )
        writer.uint32(56).bool(message.IsAbrControlEnabled);
      // Tag 64 is field 8. The state 0 permits changes, so an unset property must not be read as
      // if it were 0.
      if (
        message.ParameterChangeAllowanceState != null &&
        $Object.hasOwnProperty.call(message, "ParameterChangeAllowanceState")
      )
        writer.uint32(64).int32(message.ParameterChangeAllowanceState);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Four fields are checked against enum tables and four are taken as read. An unknown mode does
    // not affect the rest: for 10 63 28 03 the mode 99 is kept as raw bytes and ActiveSpeedLevel
    // is still set to 3.
    ToolInfo.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.ToolInfo();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            // Stored as an unsigned number without a check that it lies in a particular range.
            message.PowerSourceSoc = reader.uint32();
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            value = reader.int32();
            // The mode is field 2 here but field 1 in PowertrainModeOfOperation; both use the same
            // table.
            if ($root.sts.Sts_ModeOfOperation_t[value] !== $undefined)
              message.ActiveModeOfOperation = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 3: {
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_ApplicationSelect_t[value] !== $undefined)
              message.ActiveApplicationSelectSetting = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 4: {
            if (wireType !== 0) break;
            value = reader.int32();
            // The tables for fields 3 and 4 both accept 0 to 4, so swapping the two lookups would
            // go unnoticed as long as the tables keep the same size.
            if ($root.sts.Sts_SpindleMotion_t[value] !== $undefined)
              message.ActiveSpindleMotionSetting = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 5: {
            if (wireType !== 0) break;
            message.ActiveSpeedLevel = reader.uint32();
            continue;
          }
          case 6: {
            if (wireType !== 0) break;
            message.ActiveAbrControlLevel = reader.uint32();
            continue;
          }
          case 7: {
            if (wireType !== 0) break;
            message.IsAbrControlEnabled = reader.bool();
            continue;
          }
          case 8: {
            if (wireType !== 0) break;
            value = reader.int32();
            // Of the three accepted states, 0 and 2 are the two extremes. A number above 2 leaves
            // the property unset, which gives neither permission nor refusal.
            if ($root.sts.Sts_ParameterChangeAllowanceState_t[value] !== $undefined)
              message.ParameterChangeAllowanceState = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return ToolInfo;
  })();

  // Fixed brightness is 0 and automatic is 1. Since fixed is the zero member, a missing mode and
  // the fixed mode are both falsy and have to be told apart by comparison with undefined.
  sts.Sts_ModeOfBrightness_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "MODE_OF_BRIGHTNESS_FIXED")] = 0;
    values[(valuesById[1] = "MODE_OF_BRIGHTNESS_AUTO")] = 1;
    return values;
  })();

  // Joins a brightness mode with a percentage. The percentage is carried whatever the mode is; the
  // codec neither requires it for fixed brightness nor drops it for automatic.
  sts.HcuBrightness = (function () {
    const HcuBrightness = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Fixed mode at 40 percent is 08 00 10 28. The leading 08 00 is kept because the mode is an
    // own property, even though its value is zero.
    HcuBrightness.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.ModeOfBrightness != null &&
        $Object.hasOwnProperty.call(message, "ModeOfBrightness")
      )
        writer.uint32(8).int32(message.ModeOfBrightness);
      if (
        message.BrightnessPercentage != null &&
        $Object.hasOwnProperty.call(message, "BrightnessPercentage")
      )
        writer.uint32(16).uint32(message.BrightnessPercentage);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Sets the mode if the number is 0 or 1 and takes the percentage as it comes. A body of 10 28
    // alone gives a percentage of 40 with no mode.
    HcuBrightness.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.HcuBrightness();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_ModeOfBrightness_t[value] !== $undefined)
              message.ModeOfBrightness = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            // A percentage above 100 is accepted by the decoder, so code that applies the value
            // has to limit it.
            message.BrightnessPercentage = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return HcuBrightness;
  })();

  // Holds one duration as an unsigned whole number. The format carries no unit, so both sides have
  // to agree on it, and fractions cannot be represented.
  sts.HcuAfterglowDuration = (function () {
    const HcuAfterglowDuration = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // A duration of 30 becomes 08 1E. Zero is sent as 08 00 when set, so "no afterglow" can be
    // requested explicitly and is not confused with an unset field.
    HcuAfterglowDuration.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.AfterglowDuration != null &&
        $Object.hasOwnProperty.call(message, "AfterglowDuration")
      )
        writer.uint32(8).uint32(message.AfterglowDuration);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // No table is involved, so whatever unsigned number arrives is taken. Up to 127 it occupies
    // one byte after the tag, and the largest 32-bit value occupies five.
    HcuAfterglowDuration.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.HcuAfterglowDuration();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            // Repeated occurrences overwrite, so the last duration in the input is the one
            // returned.
            message.AfterglowDuration = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return HcuAfterglowDuration;
  })();

  // Controls two work lights with one percentage. The flags in fields 1 and 3 are separate, while
  // BrightnessPercentage exists once, so the message has no way to give the second light a
  // different brightness.
  sts.WorklightBrightness = (function () {
    const WorklightBrightness = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // First light on, 100 percent and second light off gives 08 01 10 64 18 00. Sending just one
    // of the flags leaves the other undefined at the receiver.
    WorklightBrightness.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.IsWorklightEnabled != null &&
        $Object.hasOwnProperty.call(message, "IsWorklightEnabled")
      )
        writer.uint32(8).bool(message.IsWorklightEnabled);
      if (
        message.BrightnessPercentage != null &&
        $Object.hasOwnProperty.call(message, "BrightnessPercentage")
      )
        writer.uint32(16).uint32(message.BrightnessPercentage);
      // Tag 24 is field 3. The flag comes after the percentage on the wire because fields are
      // written in order of their numbers, not grouped by meaning.
      if (
        message.Is2ndWorklightEnabled != null &&
        $Object.hasOwnProperty.call(message, "Is2ndWorklightEnabled")
      )
        writer.uint32(24).bool(message.Is2ndWorklightEnabled);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // The three properties are filled independently of each other. A light switched off with a
    // percentage present keeps both pieces of information.
    WorklightBrightness.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.WorklightBrightness();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            message.IsWorklightEnabled = reader.bool();
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            // Field 2 is also the percentage in HcuBrightness, but field 1 there is a mode and
            // here a flag. Bytes such as 08 01 10 28 decode with either type and mean different
            // things.
            message.BrightnessPercentage = reader.uint32();
            continue;
          }
          case 3: {
            if (wireType !== 0) break;
            // False is stored as an own property, so a message that is decoded and encoded again
            // still says explicitly that the second light is off.
            message.Is2ndWorklightEnabled = reader.bool();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return WorklightBrightness;
  })();

  // Has the same layout as HcuAfterglowDuration, a single unsigned number in field 1. The bytes 08
  // 1E decode with either type without an error, so it is the message id that tells them apart and
  // not the content.
  sts.WorklightAfterglowDuration = (function () {
    const WorklightAfterglowDuration = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Produces nothing for an object without a duration. An empty body is valid protobuf, so the
    // missing setting does not raise an error on either side.
    WorklightAfterglowDuration.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.AfterglowDuration != null &&
        $Object.hasOwnProperty.call(message, "AfterglowDuration")
      )
        writer.uint32(8).uint32(message.AfterglowDuration);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Returns an instance of this type for input that could equally belong to the other duration
    // message. Choosing the right decoder is up to the caller.
    WorklightAfterglowDuration.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.WorklightAfterglowDuration();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            // The number is passed on without an upper limit other than that of 32 bits.
            message.AfterglowDuration = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return WorklightAfterglowDuration;
  })();

  // Combines a flag for the laser with its afterglow duration. The duration is field 2 here, while
  // the two messages devoted to a duration have it as field 1, so the property name is shared but
  // the bytes are not.
  sts.LaserControlSettings = (function () {
    const LaserControlSettings = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Laser on with a duration of 30 is 08 01 10 1E. Each field is tested on its own, so a sender
    // can change the duration without mentioning the flag.
    LaserControlSettings.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (message.IsLaserEnabled != null && $Object.hasOwnProperty.call(message, "IsLaserEnabled"))
        writer.uint32(8).bool(message.IsLaserEnabled);
      if (
        message.AfterglowDuration != null &&
        $Object.hasOwnProperty.call(message, "AfterglowDuration")
      )
        writer.uint32(16).uint32(message.AfterglowDuration);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // If a message holding just a duration, such as 08 1E, were decoded with this type, the 30
    // would be read as the flag and give true. The wire format offers no protection against that
    // mix-up.
    LaserControlSettings.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.LaserControlSettings();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            message.IsLaserEnabled = reader.bool();
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            // The value is kept even when IsLaserEnabled is false or missing.
            message.AfterglowDuration = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return LaserControlSettings;
  })();

  // Two run times for the vacuum, one in field 1 and one in field 2. Both are plain unsigned
  // numbers of the same kind, so exchanging the two field numbers would produce valid messages
  // with the times swapped.
  sts.VacuumSettings = (function () {
    const VacuumSettings = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // A pre-run of 5 and an after-run of 10 give 08 05 10 0A. Zero is written when set, which
    // makes it possible to turn one of the two times off explicitly.
    VacuumSettings.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.VacuumPreruntime != null &&
        $Object.hasOwnProperty.call(message, "VacuumPreruntime")
      )
        writer.uint32(8).uint32(message.VacuumPreruntime);
      if (
        message.VacuumAfterruntime != null &&
        $Object.hasOwnProperty.call(message, "VacuumAfterruntime")
      )
        writer.uint32(16).uint32(message.VacuumAfterruntime);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Either time may be absent. Decoding into an existing target then leaves the other time at
    // its previous value, which suits partial updates.
    VacuumSettings.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.VacuumSettings();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            message.VacuumPreruntime = reader.uint32();
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            message.VacuumAfterruntime = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return VacuumSettings;
  })();

  // A single on/off setting. It can be in three states after decoding: true, false or undefined
  // when the field was not sent.
  sts.CrashDetection = (function () {
    const CrashDetection = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Writes 08 01 for on and 08 00 for off. The off case depends on the test for null and
    // ownership; a plain truth test would leave it out and the setting could not be switched off.
    CrashDetection.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.IsCrashDetectionEnabled != null &&
        $Object.hasOwnProperty.call(message, "IsCrashDetectionEnabled")
      )
        writer.uint32(8).bool(message.IsCrashDetectionEnabled);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // An empty body gives an instance without the property. Code that wants to react to "off"
    // should compare with false, since undefined is falsy too.
    CrashDetection.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.CrashDetection();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            // A varint field is read as a bool, so 08 02 also counts as true; encoding the result
            // again writes 08 01.
            message.IsCrashDetectionEnabled = reader.bool();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return CrashDetection;
  })();

  // Carries a target angle chosen by the user as an unsigned whole number. Negative angles and
  // fractions have no representation in this field.
  sts.ToolOrientationSettings = (function () {
    const ToolOrientationSettings = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // An angle of 45 is encoded as 08 2D. The writer treats the number as unsigned 32-bit, so -10
    // would arrive as 4294967286; the caller must supply a value from zero upward.
    ToolOrientationSettings.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.UserDefinedTargetPitchAngle != null &&
        $Object.hasOwnProperty.call(message, "UserDefinedTargetPitchAngle")
      )
        writer.uint32(8).uint32(message.UserDefinedTargetPitchAngle);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // The angle is not limited to a full turn or to a quarter turn, so range checks are up to the
    // code that uses it.
    ToolOrientationSettings.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.ToolOrientationSettings();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            message.UserDefinedTargetPitchAngle = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return ToolOrientationSettings;
  })();

  // The table has one member, reset, with number 1. An absent command is the normal way to say
  // that no action is requested, as 0 is not listed.
  sts.Sts_DailyElvReminderCommand_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[1] = "DAILY_ELV_REMINDER_COMMAND_RESET")] = 1;
    return values;
  })();

  // Mixes an action with state: field 1 is a command, field 2 switches the reminder, field 3 is
  // the current counter and field 4 the alert threshold. Because each can be left out, the same
  // type can be used to trigger a reset, change a setting or report values.
  sts.DailyElvReminder = (function () {
    const DailyElvReminder = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // A lone reset is 08 01. A report with counter 20 and threshold 100 is 18 14 20 64. The
    // encoder does not relate the counter to the threshold, and a counter above the threshold is
    // sent like any other.
    DailyElvReminder.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.DailyElvReminderCommand != null &&
        $Object.hasOwnProperty.call(message, "DailyElvReminderCommand")
      )
        writer.uint32(8).int32(message.DailyElvReminderCommand);
      if (
        message.IsDailyElvReminderEnabled != null &&
        $Object.hasOwnProperty.call(message, "IsDailyElvReminderEnabled")
      )
        writer.uint32(16).bool(message.IsDailyElvReminderEnabled);
      // A counter of 0, as might be found after a reset, is still written as 18 00 when it is an
      // own property.
      if (
        message.DailyElvReminderCounterCurrentValue != null &&
        $Object.hasOwnProperty.call(message, "DailyElvReminderCounterCurrentValue")
      )
        writer.uint32(24).uint32(message.DailyElvReminderCounterCurrentValue);
      if (
        message.DailyElvReminderAlertSetThreshold != null &&
        $Object.hasOwnProperty.call(message, "DailyElvReminderAlertSetThreshold")
      )
        writer.uint32(32).uint32(message.DailyElvReminderAlertSetThreshold);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // The command is checked against its table and the remaining fields are taken as read. An
    // unlisted command leaves the switch, counter and threshold intact, so a message can be partly
    // understood.
    DailyElvReminder.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.DailyElvReminder();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            // Accepts just 1. In particular 08 00 does not set the command, so testing whether the
            // property is defined is enough to see whether a reset was asked for.
            if ($root.sts.Sts_DailyElvReminderCommand_t[value] !== $undefined)
              message.DailyElvReminderCommand = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            message.IsDailyElvReminderEnabled = reader.bool();
            continue;
          }
          case 3: {
            if (wireType !== 0) break;
            // Read and stored only; comparing it with the threshold in field 4 is not part of
            // decoding, and field 4 may not have been read yet at this point.
            message.DailyElvReminderCounterCurrentValue = reader.uint32();
            continue;
          }
          case 4: {
            if (wireType !== 0) break;
            message.DailyElvReminderAlertSetThreshold = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return DailyElvReminder;
  })();

  // Same single member and number as the daily ELV command, but a table of its own, so a command
  // added to one reminder does not become valid for the other.
  sts.Sts_ServiceReminderCommand_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[1] = "SERVICE_REMINDER_COMMAND_RESET")] = 1;
    return values;
  })();

  // Laid out like DailyElvReminder: command, switch, counter and threshold in fields 1 to 4 with
  // the same wire types. Bytes of one therefore decode as the other, and the property names are
  // what differs.
  sts.ServiceReminderSettings = (function () {
    const ServiceReminderSettings = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // A counter of 200 with a threshold of 1000 gives 18 C8 01 20 E8 07. Both numbers exceed 127,
    // so each needs two varint bytes after its tag.
    ServiceReminderSettings.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.ServiceReminderCommand != null &&
        $Object.hasOwnProperty.call(message, "ServiceReminderCommand")
      )
        writer.uint32(8).int32(message.ServiceReminderCommand);
      if (
        message.IsServiceReminderEnabled != null &&
        $Object.hasOwnProperty.call(message, "IsServiceReminderEnabled")
      )
        writer.uint32(16).bool(message.IsServiceReminderEnabled);
      if (
        message.ServiceReminderCounterCurrentValue != null &&
        $Object.hasOwnProperty.call(message, "ServiceReminderCounterCurrentValue")
      )
        writer.uint32(24).uint32(message.ServiceReminderCounterCurrentValue);
      // Field 4 with tag 32. The threshold is a single number, although the powertrain event table
      // has a first and a second service warning.
      if (
        message.ServiceReminderCounterAlertThreshold != null &&
        $Object.hasOwnProperty.call(message, "ServiceReminderCounterAlertThreshold")
      )
        writer.uint32(32).uint32(message.ServiceReminderCounterAlertThreshold);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Unset fields stay undefined, so a message that brings just a new threshold does not look as
    // if the counter had been set to zero.
    ServiceReminderSettings.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.ServiceReminderSettings();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            // The check uses the service table. Although it currently equals the one for the daily
            // reminder, the two can grow apart, so the lookups should not be exchanged.
            if ($root.sts.Sts_ServiceReminderCommand_t[value] !== $undefined)
              message.ServiceReminderCommand = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            message.IsServiceReminderEnabled = reader.bool();
            continue;
          }
          case 3: {
            if (wireType !== 0) break;
            // Any unsigned 32-bit value is taken; no relation to an earlier counter is checked, so
            // it may go down as well as up.
            message.ServiceReminderCounterCurrentValue = reader.uint32();
            continue;
          }
          case 4: {
            if (wireType !== 0) break;
            message.ServiceReminderCounterAlertThreshold = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return ServiceReminderSettings;
  })();

  // A third reset-only command table, again with number 1 and no entry for zero.
  sts.Sts_RestReminderCommand_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[1] = "REST_REMINDER_COMMAND_RESET")] = 1;
    return values;
  })();

  // Resembles the two reminders above but replaces the counter: field 3 is the threshold that sets
  // the alert and field 4 the one that resets it. Decoding such a message as DailyElvReminder
  // would turn the set threshold into a counter value.
  sts.RestReminder = (function () {
    const RestReminder = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // With a set threshold of 60 and a reset threshold of 30 the bytes are 18 3C 20 1E. The
    // encoder does not require a particular order between the two.
    RestReminder.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.RestReminderCommand != null &&
        $Object.hasOwnProperty.call(message, "RestReminderCommand")
      )
        writer.uint32(8).int32(message.RestReminderCommand);
      if (
        message.IsRestReminderEnabled != null &&
        $Object.hasOwnProperty.call(message, "IsRestReminderEnabled")
      )
        writer.uint32(16).bool(message.IsRestReminderEnabled);
      // Tag 24, field 3. In the other two reminder messages this position holds the current
      // counter, so code copied between them needs care here.
      if (
        message.RestReminderAlertSetThreshold != null &&
        $Object.hasOwnProperty.call(message, "RestReminderAlertSetThreshold")
      )
        writer.uint32(24).uint32(message.RestReminderAlertSetThreshold);
      if (
        message.RestReminderAlertResetThreshold != null &&
        $Object.hasOwnProperty.call(message, "RestReminderAlertResetThreshold")
      )
        writer.uint32(32).uint32(message.RestReminderAlertResetThreshold);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Both thresholds are optional and are read separately, so one may arrive without the other. A
    // consumer that needs the pair has to check that both are defined.
    RestReminder.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.RestReminder();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            // Number 1 is stored as the reset command and other numbers are kept as raw bytes.
            if ($root.sts.Sts_RestReminderCommand_t[value] !== $undefined)
              message.RestReminderCommand = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            message.IsRestReminderEnabled = reader.bool();
            continue;
          }
          case 3: {
            if (wireType !== 0) break;
            message.RestReminderAlertSetThreshold = reader.uint32();
            continue;
          }
          case 4: {
            if (wireType !== 0) break;
            // Stored without comparing it with the set threshold, which may come later in the
            // input or not at all.
            message.RestReminderAlertResetThreshold = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return RestReminder;
  })();

  // Gives the active mode together with a speed level. The same two properties occur in ToolInfo
  // under fields 2 and 5, so equal contents are encoded differently in the two messages.
  sts.PowertrainModeOfOperation = (function () {
    const PowertrainModeOfOperation = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Speed selection mode (1) at level 3 is 08 01 10 03 here, whereas ToolInfo would write 10 01
    // 28 03 for the same pair.
    PowertrainModeOfOperation.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.ActiveModeOfOperation != null &&
        $Object.hasOwnProperty.call(message, "ActiveModeOfOperation")
      )
        writer.uint32(8).int32(message.ActiveModeOfOperation);
      if (
        message.ActiveSpeedLevel != null &&
        $Object.hasOwnProperty.call(message, "ActiveSpeedLevel")
      )
        writer.uint32(16).uint32(message.ActiveSpeedLevel);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // The mode goes through the shared mode table and the level is taken as read. An unlisted mode
    // with a valid level results in a message that has just the level.
    PowertrainModeOfOperation.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.PowertrainModeOfOperation();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            // Number 12, "all", is in the table and is accepted as an active mode like the others;
            // the decoder does not judge whether it makes sense in this place.
            if ($root.sts.Sts_ModeOfOperation_t[value] !== $undefined)
              message.ActiveModeOfOperation = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            // The level is not compared with the count that PowertrainCountOfSpeedLevels carries,
            // as the decoders keep no state between messages.
            message.ActiveSpeedLevel = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return PowertrainModeOfOperation;
  })();

  // Tells how many speed levels there are, as one unsigned number. It is independent of the list
  // in PowertrainRpmPerSpeedLevel; whoever uses both has to check that the list length and the
  // count agree.
  sts.PowertrainCountOfSpeedLevels = (function () {
    const PowertrainCountOfSpeedLevels = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // A count of 4 is written as 08 04. A count of 0 is also sent if it was set.
    PowertrainCountOfSpeedLevels.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.CountOfSpeedLevels != null &&
        $Object.hasOwnProperty.call(message, "CountOfSpeedLevels")
      )
        writer.uint32(8).uint32(message.CountOfSpeedLevels);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Returns a message without a count for empty input, so a loop that uses the value as its
    // limit should first make sure that it is defined.
    PowertrainCountOfSpeedLevels.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.PowertrainCountOfSpeedLevels();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            // There is no upper limit here, so a count should be checked before it is used to size
            // an array.
            message.CountOfSpeedLevels = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return PowertrainCountOfSpeedLevels;
  })();

  // Holds one list of speeds and a single index next to it. The position in the list is the sole
  // link between a speed and its level, so the order has to be preserved by whoever builds or
  // edits it.
  sts.PowertrainRpmPerSpeedLevel = (function () {
    const PowertrainRpmPerSpeedLevel = function (properties) {
      // Makes the list usable on a new object and separate for each instance; the index gets no
      // default.
      this.RpmPerSpeedLevel = [];
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Lets the encoder read .length on an instance that lost its own list. As the array is shared
    // and frozen, assign a new list instead of changing this one.
    PowertrainRpmPerSpeedLevel.prototype.RpmPerSpeedLevel = $util.emptyArray;

    // Speeds 500 and 1500 with index 1 give 0A 04 F4 03 DC 0B 10 01: one block of four bytes
    // holding two values of two bytes each, followed by the index as an ordinary varint.
    PowertrainRpmPerSpeedLevel.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (message.RpmPerSpeedLevel != null && message.RpmPerSpeedLevel.length)
        writer.uint32(10).uint32s(message.RpmPerSpeedLevel);
      // The list is tested by length and the index by ownership. An index of 0 is therefore sent
      // as 10 00, while an empty list disappears from the output.
      if (
        message.JointConfirmationIndex != null &&
        $Object.hasOwnProperty.call(message, "JointConfirmationIndex")
      )
        writer.uint32(16).uint32(message.JointConfirmationIndex);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Appends speeds to the list in the order they arrive and lets a later index replace an
    // earlier one, so repeated fields and single fields follow different rules within the same
    // loop.
    PowertrainRpmPerSpeedLevel.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.PowertrainRpmPerSpeedLevel();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            // The packed block is the form that this type's own encoder produces; the branch below
            // accepts speeds sent one per tag.
            if (wireType === 2) {
              if (!(message.RpmPerSpeedLevel && message.RpmPerSpeedLevel.length))
                message.RpmPerSpeedLevel = [];
              // The whole block is read in one step into the prepared array. No check is needed
              // per value, since speeds are not enum members.
              reader.uint32s(message.RpmPerSpeedLevel);
              continue;
            }
            if (wireType !== 0) break;
            // Runs for each separately tagged speed, but creates an array just for the first one;
            // after that the length is no longer zero and the list is kept.
            if (!(message.RpmPerSpeedLevel && message.RpmPerSpeedLevel.length))
              message.RpmPerSpeedLevel = [];
            message.RpmPerSpeedLevel.push(reader.uint32());
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            // The index is not compared with the length of the list, which may still be growing
            // when this field is read.
            message.JointConfirmationIndex = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return PowertrainRpmPerSpeedLevel;
  })();

  // A single switch for target speed profile control. The codec carries no profile data, just
  // whether the control is enabled.
  sts.PowertrainTargetSpeedProfileSettings = (function () {
    const PowertrainTargetSpeedProfileSettings = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Tag 8 followed by 1 or 0. An object without the property yields an empty body, which the
    // receiver cannot interpret as off.
    PowertrainTargetSpeedProfileSettings.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.IsTargetSpeedProfileControlEnabled != null &&
        $Object.hasOwnProperty.call(message, "IsTargetSpeedProfileControlEnabled")
      )
        writer.uint32(8).bool(message.IsTargetSpeedProfileControlEnabled);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Same wire layout as CrashDetection, one bool in field 1, so the two cannot be distinguished
    // by their bytes.
    PowertrainTargetSpeedProfileSettings.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.PowertrainTargetSpeedProfileSettings();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            // Stored as a real boolean, so strict comparison with true or false works on a decoded
            // message.
            message.IsTargetSpeedProfileControlEnabled = reader.bool();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return PowertrainTargetSpeedProfileSettings;
  })();

  // Three selectors (mode, application and spindle motion) say where a setting applies, and the
  // flag in field 4 is the setting itself. The same three selectors, in the same positions, open
  // the next three settings messages.
  sts.PowertrainAdaptiveSpeedControlSettings = (function () {
    const PowertrainAdaptiveSpeedControlSettings = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Enabling the control for all modes, applications and motions is 08 0C 10 04 18 04 20 01. The
    // number for "all" is 12 for the mode but 4 for the other two, since each table has its own.
    PowertrainAdaptiveSpeedControlSettings.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.SpecificModeOfOperation != null &&
        $Object.hasOwnProperty.call(message, "SpecificModeOfOperation")
      )
        writer.uint32(8).int32(message.SpecificModeOfOperation);
      if (
        message.SpecificApplicationSelect != null &&
        $Object.hasOwnProperty.call(message, "SpecificApplicationSelect")
      )
        writer.uint32(16).int32(message.SpecificApplicationSelect);
      if (
        message.SpecificSpindleMotion != null &&
        $Object.hasOwnProperty.call(message, "SpecificSpindleMotion")
      )
        writer.uint32(24).int32(message.SpecificSpindleMotion);
      // False has to be written for the control to be switched off, which the ownership test
      // ensures: the field becomes 20 00.
      if (
        message.AdaptiveSpeedControlEnableSetting != null &&
        $Object.hasOwnProperty.call(message, "AdaptiveSpeedControlEnableSetting")
      )
        writer.uint32(32).bool(message.AdaptiveSpeedControlEnableSetting);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Checks each selector against its own table. If one is unlisted it is left undefined while
    // the flag is still set, so code applying the setting must make sure the selectors are present
    // instead of treating a missing one as "all".
    PowertrainAdaptiveSpeedControlSettings.decode = function (
      reader,
      length,
      _end,
      _depth,
      _target,
    ) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.PowertrainAdaptiveSpeedControlSettings();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_ModeOfOperation_t[value] !== $undefined)
              message.SpecificModeOfOperation = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            value = reader.int32();
            // Applications run from 0 to 4. A mode number such as 12 arriving in this field would
            // be rejected here, although it is valid in field 1.
            if ($root.sts.Sts_ApplicationSelect_t[value] !== $undefined)
              message.SpecificApplicationSelect = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 3: {
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_SpindleMotion_t[value] !== $undefined)
              message.SpecificSpindleMotion = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 4: {
            if (wireType !== 0) break;
            // Field 4 is a flag in this message and in KickbackControlSettings, but a percentage
            // or a time in the two other messages that start with the same selectors.
            message.AdaptiveSpeedControlEnableSetting = reader.bool();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return PowertrainAdaptiveSpeedControlSettings;
  })();

  // Applies a maximum speed percentage and a ramp-up time to a combination of mode, application
  // and motion. There is no on/off flag among its known fields.
  sts.PowertrainElectronicPrecisionControlSettings = (function () {
    const PowertrainElectronicPrecisionControlSettings = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // With just a maximum of 80 and a ramp-up time of 200 the bytes are 20 50 28 C8 01. Neither
    // number is checked against a range, and the time has no unit in the format.
    PowertrainElectronicPrecisionControlSettings.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.SpecificModeOfOperation != null &&
        $Object.hasOwnProperty.call(message, "SpecificModeOfOperation")
      )
        writer.uint32(8).int32(message.SpecificModeOfOperation);
      if (
        message.SpecificApplicationSelect != null &&
        $Object.hasOwnProperty.call(message, "SpecificApplicationSelect")
      )
        writer.uint32(16).int32(message.SpecificApplicationSelect);
      if (
        message.SpecificSpindleMotion != null &&
        $Object.hasOwnProperty.call(message, "SpecificSpindleMotion")
      )
        writer.uint32(24).int32(message.SpecificSpindleMotion);
      // Tag 32 with an unsigned value. A reader using the adaptive speed type would take the same
      // field as a bool, so 80 would turn into true.
      if (
        message.MaxSpeedPercentageSetting != null &&
        $Object.hasOwnProperty.call(message, "MaxSpeedPercentageSetting")
      )
        writer.uint32(32).uint32(message.MaxSpeedPercentageSetting);
      if (
        message.RampUpTimeSetting != null &&
        $Object.hasOwnProperty.call(message, "RampUpTimeSetting")
      )
        writer.uint32(40).uint32(message.RampUpTimeSetting);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Reads the selectors with table checks and the two settings as plain numbers. Since the
    // settings are independent, a message may change the ramp-up time alone and leave the maximum
    // undefined.
    PowertrainElectronicPrecisionControlSettings.decode = function (
      reader,
      length,
      _end,
      _depth,
      _target,
    ) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.PowertrainElectronicPrecisionControlSettings();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            // Uses the mode table shared with the active-mode messages, so selectors and reported
            // modes can be compared directly by number.
            if ($root.sts.Sts_ModeOfOperation_t[value] !== $undefined)
              message.SpecificModeOfOperation = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_ApplicationSelect_t[value] !== $undefined)
              message.SpecificApplicationSelect = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 3: {
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_SpindleMotion_t[value] !== $undefined)
              message.SpecificSpindleMotion = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 4: {
            if (wireType !== 0) break;
            // Values above 100 pass through; limiting the percentage is left to the consumer.
            message.MaxSpeedPercentageSetting = reader.uint32();
            continue;
          }
          case 5: {
            if (wireType !== 0) break;
            message.RampUpTimeSetting = reader.uint32();
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return PowertrainElectronicPrecisionControlSettings;
  })();

  // Two sensitivity levels, with regular as 0. A missing setting and the regular one are both
  // falsy, so they need an explicit comparison.
  sts.Sts_KickbackControlSensitivity_t = (function () {
    const valuesById = $Object.create(null),
      values = $Object.create(valuesById);
    values[(valuesById[0] = "KICKBACK_CONTROL_SENSITIVITY_LEVEL_REGULAR")] = 0;
    values[(valuesById[1] = "KICKBACK_CONTROL_SENSITIVITY_LEVEL_EARLIER")] = 1;
    return values;
  })();

  // Switches kickback control and sets its sensitivity for a chosen mode, application and motion.
  // The switch and the sensitivity are separate fields, so one can be changed without stating the
  // other.
  sts.KickbackControlSettings = (function () {
    const KickbackControlSettings = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // Disabling the control while setting the earlier sensitivity gives 20 00 28 01 after the
    // selectors. The sensitivity is written even though the flag is false.
    KickbackControlSettings.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.SpecificModeOfOperation != null &&
        $Object.hasOwnProperty.call(message, "SpecificModeOfOperation")
      )
        writer.uint32(8).int32(message.SpecificModeOfOperation);
      if (
        message.SpecificApplicationSelect != null &&
        $Object.hasOwnProperty.call(message, "SpecificApplicationSelect")
      )
        writer.uint32(16).int32(message.SpecificApplicationSelect);
      if (
        message.SpecificSpindleMotion != null &&
        $Object.hasOwnProperty.call(message, "SpecificSpindleMotion")
      )
        writer.uint32(24).int32(message.SpecificSpindleMotion);
      if (
        message.KickbackControlEnableSetting != null &&
        $Object.hasOwnProperty.call(message, "KickbackControlEnableSetting")
      )
        writer.uint32(32).bool(message.KickbackControlEnableSetting);
      // Written with int32 because it is an enum; for the numbers 0 and 1 the bytes are the same
      // as an unsigned write would give.
      if (
        message.KickbackControlSensitivitySetting != null &&
        $Object.hasOwnProperty.call(message, "KickbackControlSensitivitySetting")
      )
        writer.uint32(40).int32(message.KickbackControlSensitivitySetting);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Four of the five fields are enums with a table check each. A message is returned even if all
    // four carry unlisted numbers, in which case their bytes are found in $unknowns and the
    // properties are undefined.
    KickbackControlSettings.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.KickbackControlSettings();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_ModeOfOperation_t[value] !== $undefined)
              message.SpecificModeOfOperation = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_ApplicationSelect_t[value] !== $undefined)
              message.SpecificApplicationSelect = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 3: {
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_SpindleMotion_t[value] !== $undefined)
              message.SpecificSpindleMotion = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 4: {
            if (wireType !== 0) break;
            // The flag is applied without looking at the selectors, which may be absent or may
            // follow later in the input.
            message.KickbackControlEnableSetting = reader.bool();
            continue;
          }
          case 5: {
            if (wireType !== 0) break;
            value = reader.int32();
            // Accepts 0 and 1. Another level leaves the property unset instead of falling back to
            // regular, so the caller decides how to treat it.
            if ($root.sts.Sts_KickbackControlSensitivity_t[value] !== $undefined)
              message.KickbackControlSensitivitySetting = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
        }
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return KickbackControlSettings;
  })();

  // The largest message here, with ten fields: the three selectors, six unsigned numbers and one
  // flag. The flag sits in field 7, in the middle of the numbers, unlike the adaptive speed and
  // kickback messages, which have theirs in field 4.
  sts.ImpactControlSettings = (function () {
    const ImpactControlSettings = function (properties) {
      if (properties)
        for (let keys = $Object.keys(properties), i = 0; i < keys.length; ++i)
          if (properties[keys[i]] != null && keys[i] !== "__proto__")
            this[keys[i]] = properties[keys[i]];
    };

    // All ten tags fit in one byte, the highest being 80 for field 10. A reaction duration of 250
    // becomes 50 FA 01. From field number 16 on a tag would take two bytes.
    ImpactControlSettings.encode = function (message, writer, _depth) {
      if (!writer) writer = $Writer.create();
      if (_depth === $undefined) _depth = 0;
      if (_depth > $util.recursionLimit) throw $Error("max depth exceeded");
      if (
        message.SpecificModeOfOperation != null &&
        $Object.hasOwnProperty.call(message, "SpecificModeOfOperation")
      )
        writer.uint32(8).int32(message.SpecificModeOfOperation);
      if (
        message.SpecificApplicationSelect != null &&
        $Object.hasOwnProperty.call(message, "SpecificApplicationSelect")
      )
        writer.uint32(16).int32(message.SpecificApplicationSelect);
      if (
        message.SpecificSpindleMotion != null &&
        $Object.hasOwnProperty.call(message, "SpecificSpindleMotion")
      )
        writer.uint32(24).int32(message.SpecificSpindleMotion);
      // Tag 32 holds a time here, so 20 01 means a reaction time of 1 in this message, whereas in
      // KickbackControlSettings it means that the control is enabled.
      if (
        message.FallbackReactionTime != null &&
        $Object.hasOwnProperty.call(message, "FallbackReactionTime")
      )
        writer.uint32(32).uint32(message.FallbackReactionTime);
      // The mode id is written as a plain unsigned number, not through one of the enum tables, so
      // unlisted ids are not detected on this side or when decoding.
      if (
        message.ImpactControlModeId != null &&
        $Object.hasOwnProperty.call(message, "ImpactControlModeId")
      )
        writer.uint32(40).uint32(message.ImpactControlModeId);
      if (
        message.ImpactDetectionSensitivity != null &&
        $Object.hasOwnProperty.call(message, "ImpactDetectionSensitivity")
      )
        writer.uint32(48).uint32(message.ImpactDetectionSensitivity);
      // The flag is sent in field order between the sensitivity and the speeds, and an explicit
      // false is kept.
      if (
        message.IsImpactControlEnabled != null &&
        $Object.hasOwnProperty.call(message, "IsImpactControlEnabled")
      )
        writer.uint32(56).bool(message.IsImpactControlEnabled);
      if (
        message.MaxSpindleSpeedBeforeReaction != null &&
        $Object.hasOwnProperty.call(message, "MaxSpindleSpeedBeforeReaction")
      )
        writer.uint32(64).uint32(message.MaxSpindleSpeedBeforeReaction);
      // Tag 72, field 9. Two speeds are carried, one for before the reaction and one for during
      // it, and the encoder does not require one to be lower than the other.
      if (
        message.MaxSpindleSpeedInReaction != null &&
        $Object.hasOwnProperty.call(message, "MaxSpindleSpeedInReaction")
      )
        writer.uint32(72).uint32(message.MaxSpindleSpeedInReaction);
      if (
        message.ReactionDuration != null &&
        $Object.hasOwnProperty.call(message, "ReactionDuration")
      )
        writer.uint32(80).uint32(message.ReactionDuration);
      if (message.$unknowns != null && $Object.hasOwnProperty.call(message, "$unknowns"))
        for (let i = 0; i < message.$unknowns.length; ++i) writer.raw(message.$unknowns[i]);
      return writer;
    };

    // Just the three selectors are compared with tables; the six numbers are taken as read and the
    // flag becomes a boolean. Properties that were not sent remain undefined, so a partial message
    // can be told from one that sets values to zero.
    ImpactControlSettings.decode = function (reader, length, _end, _depth, _target) {
      if (!(reader instanceof $Reader)) reader = $Reader.create(reader);
      if (_depth === $undefined) _depth = 0;
      if (_depth > $Reader.recursionLimit) throw $Error("max depth exceeded");
      let end, message, value;
      if (length === $undefined) end = reader.len;
      else {
        end = reader.pos + length;
        if (end > reader.len) throw $RangeError("index out of range");
        length = reader.len;
        reader.len = end;
      }
      message = _target || new $root.sts.ImpactControlSettings();
      while (reader.pos < end) {
        let start = reader.pos;
        let tag = reader.tag();
        if (tag === _end) {
          _end = $undefined;
          break;
        }
        let wireType = tag & 7;
        switch ((tag >>>= 3)) {
          case 1: {
            if (wireType !== 0) break;
            value = reader.int32();
            // The selectors are handled exactly as in the three settings messages above, which
            // allows the same code to evaluate them for each of these types.
            if ($root.sts.Sts_ModeOfOperation_t[value] !== $undefined)
              message.SpecificModeOfOperation = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 2: {
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_ApplicationSelect_t[value] !== $undefined)
              message.SpecificApplicationSelect = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 3: {
            if (wireType !== 0) break;
            value = reader.int32();
            if ($root.sts.Sts_SpindleMotion_t[value] !== $undefined)
              message.SpecificSpindleMotion = value;
            else if (!reader.discardUnknown) {
              $util.makeProp(message, "$unknowns", false);
              (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
            }
            continue;
          }
          case 4: {
            if (wireType !== 0) break;
            message.FallbackReactionTime = reader.uint32();
            continue;
          }
          case 5: {
            if (wireType !== 0) break;
            // Stored whatever the number is. Unlike the mode of operation in field 1, an
            // unfamiliar id ends up in the property itself and not in $unknowns.
            message.ImpactControlModeId = reader.uint32();
            continue;
          }
          case 6: {
            if (wireType !== 0) break;
            message.ImpactDetectionSensitivity = reader.uint32();
            continue;
          }
          case 7: {
            if (wireType !== 0) break;
            // Comes from field 7; the numbers around it are stored regardless of whether this flag
            // is true, false or missing.
            message.IsImpactControlEnabled = reader.bool();
            continue;
          }
          case 8: {
            if (wireType !== 0) break;
            // Fields 8 and 9 have the same wire type and similar names, so a swap between them
            // would not cause an error, just exchanged limits.
            message.MaxSpindleSpeedBeforeReaction = reader.uint32();
            continue;
          }
          case 9: {
            if (wireType !== 0) break;
            message.MaxSpindleSpeedInReaction = reader.uint32();
            continue;
          }
          case 10: {
            if (wireType !== 0) break;
            message.ReactionDuration = reader.uint32();
            continue;
          }
        }
        // Field numbers above 10 are stepped over here, which lets a peer add settings without
        // breaking this decoder.
        reader.skipType(wireType, _depth, tag);
        if (!reader.discardUnknown) {
          $util.makeProp(message, "$unknowns", false);
          (message.$unknowns || (message.$unknowns = [])).push(reader.raw(start, reader.pos));
        }
      }
      if (length !== $undefined) {
        if (reader.pos !== end) throw $RangeError("index out of range");
        reader.len = length;
      }
      if (_end !== $undefined) throw $Error("missing end group");
      return message;
    };

    return ImpactControlSettings;
  })();

  // With the namespace complete, the surrounding function returns it and the assignment at the top
  // publishes it. From this point on the decoders can resolve their types through $root.sts.
  return sts;
})());

/**
 * The default export is the shared registry root, so its sts property is the same object as the
 * named export. Other namespaces registered under the same root are visible through it as well.
 */
export { $root as default };
