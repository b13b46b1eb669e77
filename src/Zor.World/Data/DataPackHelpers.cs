using System.Buffers;

namespace Zor.World;

/// <summary>Finds and reads the parts of the data file without cutting its text up.</summary>
public static class DataPackHelpers
{
    public const char SectionDelimiter = '\u0001';
    public const char RowDelimiter = '\u0002';
    public const char FieldDelimiter = '\u0003';

    private static readonly SearchValues<char> anyDelimiter = SearchValues.Create([SectionDelimiter, RowDelimiter, FieldDelimiter]);

    /// <summary>0 for the first section, then the place of each delimiter.</summary>
    public static List<int> FindSectionDelimitersInFile(string file)
    {
        var found = new List<int> { 0 };
        for (int i = 1; i < file.Length; i = found[^1] + 1)
        {
            int next = file.IndexOf(SectionDelimiter, i);
            if (next < 0)
                break;
            found.Add(next);
        }
        return found;
    }

    /// <summary>The place before the section, then that of each row delimiter in it.</summary>
    public static List<int> FindRowDelimitersInSection(string file, int start, int end)
    {
        var found = new List<int> { start - 1 };
        for (int next; (next = file.AsSpan(start..end).IndexOf(RowDelimiter)) >= 0; start += next + 1)
            found.Add(start + next);
        return found;
    }

    /// <summary>The place before the range, then that of each delimiter in it: as many as there are fields.</summary>
    public static void FindFieldDelimitersInSection(string file, int start, int end, List<int> found)
    {
        found.Clear();
        found.Add(start - 1);
        for (int next; (next = file.AsSpan(start..end).IndexOfAny(anyDelimiter)) >= 0; start += next + 1)
            found.Add(start + next);
    }

    /// <summary>The first field of the file is asked for at 1, as no delimiter stands before it.</summary>
    public static int ParseSectionAsInt(int start, int end, string line)
    {
        int value = 0;
        bool negative = false;
        foreach (char c in line.AsSpan((start == 1 ? 0 : start)..end))
        {
            if (c == '-')
                negative = true;
            else
                value = unchecked(value * 10 + (c - '0'));
        }
        return negative ? unchecked(-value) : value;
    }

    public static string ParseSectionAsString(int start, int end, string line) => line[start..end];

    public static float ParseSectionAsFloat(int start, int end, string line)
    {
        float sum = 0f;
        int divisor = 10;
        bool fraction = false,
            negative = false;
        foreach (char c in line.AsSpan(start..end))
        {
            if (char.IsNumber(c))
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
