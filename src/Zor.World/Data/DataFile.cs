namespace Zor.World;

/// <summary>The file that holds the football world, in sections of rows of fields.</summary>
public sealed class DataFile
{
    public const int NumSections = 21;

    private readonly byte[] file;
    private readonly List<int> sections;

    public DataFile(byte[] file)
    {
        this.file = file;
        sections = DataPackHelpers.FindSectionDelimitersInFile(file);
        if (sections.Count != NumSections)
            throw new InvalidDataException($"{sections.Count} sections stand in it and not {NumSections}");
    }

    /// <summary>The rows of a section, each of which has at least so many fields. A row can only be read until the next one is.</summary>
    public IEnumerable<DataRow> Rows(int section, int leastFields)
    {
        var fields = new List<int>();
        foreach (var (number, start, end) in Lines(section))
            yield return Row(section, number, start, end, fields, leastFields);
    }

    /// <summary>The records of a section in which each record takes several rows.</summary>
    public IEnumerable<DataRow[]> Records(int section, int rowsPerRecord)
    {
        foreach (var lines in Lines(section).Chunk(rowsPerRecord))
        {
            if (lines.Length < rowsPerRecord)
                throw new InvalidDataException($"section {section} ends in the middle of a record");
            yield return Array.ConvertAll(lines, line => Row(section, line.Number, line.Start, line.End, [], 1));
        }
    }

    private DataRow Row(int section, int number, int start, int end, List<int> fields, int leastFields)
    {
        DataPackHelpers.FindFieldDelimitersInSection(file, start, end, fields);
        var row = new DataRow(file, fields, end, section, number);
        return fields.Count >= leastFields
            ? row
            : throw new InvalidDataException($"{row.Place} has {fields.Count} fields and not {leastFields}");
    }

    private IEnumerable<(int Number, int Start, int End)> Lines(int section)
    {
        int start = sections[section] + 1;
        int end = section + 1 < sections.Count ? sections[section + 1] : file.Length;
        var rows = DataPackHelpers.FindRowDelimitersInSection(file, start, end);
        for (int row = 0; row < rows.Count; row++)
            yield return (row, rows[row] + 1, row + 1 < rows.Count ? rows[row + 1] : end);
    }
}
