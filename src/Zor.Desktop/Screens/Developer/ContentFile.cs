using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Zor.Desktop;

/// <summary>
/// A JSON file of the game's sources whose values can be changed one by one. The text around a value stays as it is, so that diffs remain
/// short.
/// </summary>
public sealed class ContentFile(string path)
{
    private static readonly JsonSerializerOptions options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Null when the game does not run from its sources.</summary>
    public static string? Folder => Assets.Repository is { } repository ? Path.Combine(repository, "content") : null;

    /// <summary>The file of that name in the sources.</summary>
    /// <exception cref="InvalidOperationException">There are no sources.</exception>
    public static ContentFile Of(string name) =>
        new(Path.Combine(Folder ?? throw new InvalidOperationException("The game does not run from its sources."), name));

    /// <summary>All single values with their path in the file, such as "ManagerTraits[3].LevelCount".</summary>
    public IReadOnlyList<(string Path, string Value)> Read() => Leaves(File.ReadAllBytes(path)).ConvertAll(leaf => (leaf.Path, leaf.Value));

    /// <returns>What went wrong; null when the value has been written.</returns>
    public string? Write(string place, string value)
    {
        try
        {
            byte[] file = File.ReadAllBytes(path);
            if (Leaves(file).Find(leaf => leaf.Path == place) is not { Length: > 0 } leaf)
                return $"{path} has no value {place}.";
            string text = leaf.IsText ? JsonSerializer.Serialize(value.ReplaceLineEndings("\n"), options) : value.Trim();
            byte[] changed = [.. file[..leaf.Start], .. Encoding.UTF8.GetBytes(text), .. file[(leaf.Start + leaf.Length)..]];
            if (Leaves(changed).Find(other => other.Path == place).IsText != leaf.IsText)
                return $"{value} does not fit here.";
            File.WriteAllBytes(path, changed);
            return null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or JsonException)
        {
            return fault.Message;
        }
    }

    private static List<(string Path, string Value, int Start, int Length, bool IsText)> Leaves(byte[] file)
    {
        List<(string, string, int, int, bool)> leaves = [];
        var reader = new Utf8JsonReader(file);
        // Each open list or object with its path, and for a list the index of its next entry.
        var open = new Stack<(string Path, int Next)>();
        string member = "";
        while (reader.Read())
        {
            switch (reader.TokenType)
            {
                case JsonTokenType.PropertyName:
                    string group = open.Peek().Path;
                    member = (group == "" ? "" : group + ".") + reader.GetString();
                    break;
                case JsonTokenType.EndArray or JsonTokenType.EndObject:
                    open.Pop();
                    break;
                default:
                    string path = member;
                    if (open.TryPeek(out var list) && list.Next >= 0)
                    {
                        open.Pop();
                        open.Push((list.Path, list.Next + 1));
                        path = $"{list.Path}[{list.Next}]";
                    }
                    if (reader.TokenType is JsonTokenType.StartArray or JsonTokenType.StartObject)
                    {
                        open.Push((path, reader.TokenType == JsonTokenType.StartArray ? 0 : -1));
                        break;
                    }
                    bool isText = reader.TokenType == JsonTokenType.String;
                    leaves.Add(
                        (
                            path,
                            isText ? reader.GetString()! : Encoding.UTF8.GetString(reader.ValueSpan),
                            (int)reader.TokenStartIndex,
                            (int)(reader.BytesConsumed - reader.TokenStartIndex),
                            isText
                        )
                    );
                    break;
            }
        }
        return leaves;
    }
}
