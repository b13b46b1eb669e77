using System.Buffers;
using System.Text;

namespace Zor.World;

/// <summary>Finds and reads the parts of the data file directly in its bytes, because a text would take twice the memory.</summary>
public static class DataPackHelpers
{
    public const char SectionDelimiter = '\u0001';
    public const char RowDelimiter = '\u0002';
    public const char FieldDelimiter = '\u0003';

    private static readonly SearchValues<byte> anyDelimiter = SearchValues.Create([
        (byte)SectionDelimiter,
        (byte)RowDelimiter,
        (byte)FieldDelimiter,
    ]);

    /// <summary>0 for the first section, then the place of each delimiter.</summary>
    public static List<int> FindSectionDelimitersInFile(ReadOnlySpan<byte> file)
    {
        var found = new List<int> { 0 };
        for (int i = 1; i < file.Length; i = found[^1] + 1)
        {
            int next = file[i..].IndexOf((byte)SectionDelimiter);
            if (next < 0)
                break;
            found.Add(i + next);
        }
        return found;
    }

    /// <summary>The place before the section, then that of each row delimiter in it.</summary>
    public static List<int> FindRowDelimitersInSection(ReadOnlySpan<byte> file, int start, int end)
    {
        var found = new List<int> { start - 1 };
        for (int next; (next = file[start..end].IndexOf((byte)RowDelimiter)) >= 0; start += next + 1)
            found.Add(start + next);
        return found;
    }

    /// <summary>The place before the range, then that of each delimiter in it: as many as there are fields.</summary>
    public static void FindFieldDelimitersInSection(ReadOnlySpan<byte> file, int start, int end, List<int> found)
    {
        found.Clear();
        found.Add(start - 1);
        for (int next; (next = file[start..end].IndexOfAny(anyDelimiter)) >= 0; start += next + 1)
            found.Add(start + next);
    }

    /// <summary>Reads a number. The first field of the file has the start 1, although no delimiter stands before it.</summary>
    public static int ParseSectionAsInt(int start, int end, ReadOnlySpan<byte> line)
    {
        int value = 0;
        bool negative = false;
        foreach (byte c in line[(start == 1 ? 0 : start)..end])
        {
            if (c == '-')
                negative = true;
            else
                value = unchecked(value * 10 + (c - '0'));
        }
        return negative ? unchecked(-value) : value;
    }

    public static string ParseSectionAsString(int start, int end, ReadOnlySpan<byte> line) => Encoding.UTF8.GetString(line[start..end]);

    public static float ParseSectionAsFloat(int start, int end, ReadOnlySpan<byte> line)
    {
        float sum = 0f;
        int divisor = 10;
        bool fraction = false,
            negative = false;
        foreach (byte c in line[start..end])
        {
            if (char.IsAsciiDigit((char)c))
            {
                if (fraction)
                {
                    sum += (float)(c - '0') / divisor;
                    divisor *= 10;
                }
                else
                {
                    sum = sum * 10 + (c - '0');
                }
            }
            else if (c == '-')
            {
                negative = true;
            }
            else
            {
                fraction = true;
            }
        }
        return negative ? -sum : sum;
    }
}
