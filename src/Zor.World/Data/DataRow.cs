namespace Zor.World;

/// <summary>A row of the data file, its fields read in place by their number.</summary>
public readonly struct DataRow(byte[] file, List<int> fields, int end, int section, int number)
{
    private const int LongestNumber = 11;

    public int Count => fields.Count;

    /// <summary>The place of the row, for messages about errors in the file.</summary>
    public string Place => $"section {section}, row {number}";

    public int Int(int field)
    {
        var (from, to) = Range(field);
        foreach (byte c in file.AsSpan((from == 1 ? 0 : from)..to))
        {
            if (c != '-' && !char.IsAsciiDigit((char)c))
                throw new InvalidDataException(
                    $"{Place}, field {field}: '{DataPackHelpers.ParseSectionAsString(from, Math.Min(to, from + LongestNumber), file)}' is no whole number"
                );
        }
        return DataPackHelpers.ParseSectionAsInt(from, to, file);
    }

    /// <summary>The low 16 bits, as ids and years are stored.</summary>
    public short Short(int field) => unchecked((short)Int(field));

    /// <summary>The low 8 bits.</summary>
    public byte Byte(int field) => unchecked((byte)Int(field));

    public string Text(int field)
    {
        var (from, to) = Range(field);
        return DataPackHelpers.ParseSectionAsString(from, to, file);
    }

    public float Float(int field)
    {
        var (from, to) = Range(field);
        return DataPackHelpers.ParseSectionAsFloat(from, to, file);
    }

    /// <summary>A date that is stored as seconds since 1970.</summary>
    public DateTime Date(int field) => default(DateTime).FromEpochSeconds(Int(field));

    /// <summary>All fields as ids.</summary>
    public List<short> Shorts()
    {
        var values = new List<short>(Count);
        for (int field = 0; field < Count; field++)
            values.Add(Short(field));
        return values;
    }

    private (int From, int To) Range(int field) =>
        field < fields.Count
            ? (fields[field] + 1, field + 1 < fields.Count ? fields[field + 1] : end)
            : throw new InvalidDataException($"{Place} has {fields.Count} fields and not {field + 1}");
}
