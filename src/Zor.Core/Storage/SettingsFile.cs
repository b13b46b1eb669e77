using System.Text.Encodings.Web;
using System.Text.Json;

namespace Zor.Core;

/// <summary>Reads and writes the settings.</summary>
internal sealed class SettingsFile(string path)
{
    private static readonly JsonWriterOptions layout = new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    private static readonly JsonDocumentOptions leniency = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>The stored values; none when the file is damaged. It is put aside then.</summary>
    /// <exception cref="IOException">Another program keeps using the file.</exception>
    public Dictionary<string, object> Read()
    {
        if (!Path.Exists(path))
            return new();
        try
        {
            using var document = JsonDocument.Parse(SmallFile.Read(path), leniency);
            if (document.RootElement.ValueKind != JsonValueKind.Object)
                throw new JsonException("The file holds no object.");
            var values = new Dictionary<string, object>();
            foreach (var entry in document.RootElement.EnumerateObject())
            {
                if (entry.Value.ValueKind == JsonValueKind.String)
                    values[entry.Name] = entry.Value.GetString()!;
                else if (
                    entry.Value.ValueKind == JsonValueKind.Number
                    && entry.Value.TryGetDouble(out double number)
                    && double.IsFinite(number)
                )
                    values[entry.Name] = number;
                else
                    Debug.LogWarning($"The setting {entry.Name} is neither a number nor a text and counts as absent");
            }
            return values;
        }
        // Some damage, such as half of a two-part character, only shows when a text is read, and raises other exceptions.
        catch (Exception fault)
            when (fault is JsonException or InvalidOperationException or IOException or UnauthorizedAccessException
                && !GameFiles.IsInUse(fault)
            )
        {
            DamagedFiles.PutAside(path, "start-settings-damaged", fault.Message);
            return new();
        }
    }

    public bool Write(Dictionary<string, object> values)
    {
        try
        {
            WholeFile.Write(
                path,
                stream =>
                {
                    using var json = new Utf8JsonWriter(stream, layout);
                    json.WriteStartObject();
                    foreach (var (key, value) in values)
                    {
                        if (value is double number)
                            json.WriteNumber(key, number);
                        else
                            json.WriteString(key, (string)value);
                    }
                    json.WriteEndObject();
                }
            );
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"The settings could not be saved: {fault.Message}");
            return false;
        }
    }
}
