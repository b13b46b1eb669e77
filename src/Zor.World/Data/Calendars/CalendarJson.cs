/*
 * Source-generated JSON settings that GenericFixtureTemplate uses both to load and to save its
 * files.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Zor.World;

/// <summary>Reads and writes model seasons and tournaments, indented and without empty keys.</summary>
[JsonSerializable(typeof(GenericFixtureTemplate))]
[JsonSerializable(typeof(InternationalConfig.Root))]
public sealed partial class CalendarJson : JsonSerializerContext
{
    /// <summary>
    /// Unset conference names are left out, line ends are the same on each platform, and accented
    /// letters stay legible.
    /// </summary>
    public static readonly CalendarJson Readable = new(
        new JsonSerializerOptions
        {
            WriteIndented = true,
            NewLine = "\n",
            DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        }
    );
}
