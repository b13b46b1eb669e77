using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zor.World;

/// <summary>Reads JSON files that users may have edited, and refuses those with missing parts.</summary>
internal static class StrictJson
{
    private static readonly JsonSerializerOptions Options = new() { RespectNullableAnnotations = true, PropertyNameCaseInsensitive = true };

    /// <summary>People leave a comma after the last entry.</summary>
    private static readonly JsonDocumentOptions Lenient = new() { AllowTrailingCommas = true };

    public static JsonObject Parse(string path) =>
        JsonNode.Parse(SmallFile.Read(path), documentOptions: Lenient) as JsonObject ?? throw new JsonException("There is nothing in it.");

    public static T Read<T>(JsonObject root) =>
        HasGap(root)
            ? throw new JsonException("A list has a gap.")
            : root.Deserialize<T>(Options) ?? throw new JsonException("It is empty.");

    /// <summary>Whether a list contains null, which the serializer would accept.</summary>
    private static bool HasGap(JsonNode? node) =>
        node switch
        {
            JsonArray list => list.Any(entry => entry == null || HasGap(entry)),
            JsonObject record => record.Any(entry => HasGap(entry.Value)),
            _ => false,
        };
}
