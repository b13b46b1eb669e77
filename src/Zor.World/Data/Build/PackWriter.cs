/*
 * Streams named arrays of records into one JSON object, serialising each record separately so that
 * it takes one line and the whole text is never held in memory.
 */
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Zor.World;

/// <summary>Writes JSON files of the built world, one record a line and names as people read them.</summary>
public static class PackWriter
{
    private static readonly JsonSerializerOptions Options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static BuiltFile Write(string folder, string name, params (string Key, IEnumerable<object> Records)[] arrays)
    {
        int rows = 0;
        using var file = new StreamWriter(Path.Combine(folder, name)) { NewLine = "\n" };
        file.Write("{");
        string between = "";
        foreach (var (key, records) in arrays)
        {
            file.Write($"{between}\n\"{key}\":[");
            // Separators go before an item, not after it, so the first has none and no trailing
            // comma breaks the JSON.
            between = ",";
            string comma = "";
            foreach (object record in records)
            {
                // Declared as object, a record is serialised by its runtime type, so arrays may
                // hold different types.
                file.Write(comma + "\n" + JsonSerializer.Serialize(record, Options));
                comma = ",";
                rows++;
            }
            file.Write("]");
        }
        file.WriteLine("}");
        // Rows are counted across all arrays together.
        return new(name, rows);
    }
}
