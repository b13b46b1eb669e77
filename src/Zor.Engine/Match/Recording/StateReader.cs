/*
 * Turns a byte array back into values by moving one shared position forward, which every read
 * advances by the bytes it takes. Nothing can be skipped or peeked at, so callers must read in
 * exactly the order of writing. Larger values are put together from the smaller reads, down to
 * single bytes.
 */
using System.Buffers.Binary;

namespace ME;

/// <summary>Reads the compact stream in which states of a match are kept. A stream that ends too early fails as reading past an array does.</summary>
public sealed class StateReader(byte[] squishArray)
{
    private int squishIdx;

    public int unsquishByte() => squishArray[squishIdx++];

    public bool unsquishBool() => unsquishByte() == 1;

    public TeamID unsquishHomeAway() => unsquishByte() != 0 ? TeamID.AWAY : TeamID.HOME;

    /// <summary>A whole number up to 65535.</summary>
    public int unsquish() => (unsquishByte() << 8) | unsquishByte();

    public float unsquishFloat()
    {
        float value = BinaryPrimitives.ReadSingleLittleEndian(squishArray.AsSpan(squishIdx, 4));
        squishIdx += 4;
        return value;
    }

    /// <summary>
    /// A word in hundredths: 1234 gives 12.34, and the highest, 65535, gives 655.35.
    /// </summary>
    public float unsquishHalf() => unsquish() / 100f;

    /// <summary>
    /// One byte in steps of a half from -64 upwards: 0 gives -64, 128 gives 0 and 255 gives 63.5.
    /// </summary>
    public float unsquishCoord() => unsquishByte() * 0.5f - 64f;

    public string unsquishString()
    {
        int length = unsquish();
        string text = System.Text.Encoding.ASCII.GetString(squishArray, squishIdx, length);
        squishIdx += length;
        return text;
    }

    /// <summary>
    /// The count is an argument, so it is read before Many starts on the values.
    /// </summary>
    public int[] unsquishArray() => Many(unsquish(), unsquish);

    public float[] unsquishFloatArray() => Many(unsquish(), unsquishFloat);

    public cPlayerID unsquishPlayerID() => new(unsquishByte(), unsquishHomeAway());

    public cPlayerID[] unsquishPlayerIDArray() => Many(unsquishByte(), unsquishPlayerID);

    /// <summary>Values by name, each with a word that says of what kind it is. Null when there are none.</summary>
    public Dictionary<string, object?>? unsquishDictionary()
    {
        int count = unsquish();
        var values = count == 0 ? null : new Dictionary<string, object?>(count);
        for (int i = 0; i < count; i++)
        {
            string name = unsquishString();
            // The kind decides how many bytes are taken, so a wrong one misplaces all later reads.
            // Kinds not listed take a word. A repeated name keeps its last value.
            values![name] = unsquish() switch
            {
                0 => null,
                1 => unsquishBool(),
                3 or 4 => unsquishArray(),
                5 => unsquishFloat(),
                6 => unsquishFloatArray(),
                7 => unsquishString(),
                8 => unsquishV2d(),
                9 => unsquishV3d(),
                10 => unsquishPlayerID(),
                11 => unsquishPlayerIDArray(),
                12 => (unsquishPlayerID(), unsquishPlayerID(), unsquishByte()),
                13 => (unsquishFloat(), unsquishFloat()),
                14 or 15 or 16 or 17 => unsquishByte(),
                _ => unsquish(),
            };
        }
        return values;
    }

    public v3d unsquishV2d()
    {
        // The first byte packs the sixteenths, x in its high four bits and y in its low four;
        // whole metres follow, raised by 128. Bytes 132, 138, 128 give x = 8/16 + 138 - 128 = 10.5
        // and y = 4/16 + 128 - 128 = 0.25.
        int parts = unsquishByte(),
            x = unsquishByte(),
            y = unsquishByte();
        return new((parts >> 4) * 0.0625f + x - 128f, (parts & 15) * 0.0625f + y - 128f);
    }

    public v3d unsquishV3d()
    {
        v3d value = unsquishV2d();
        value.vz = unsquishCoord();
        return value;
    }

    private static T[] Many<T>(int count, Func<T> read)
    {
        var values = new T[count];
        for (int i = 0; i < count; i++)
            values[i] = read();
        return values;
    }
}
