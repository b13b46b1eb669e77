using System.Text.Json;

namespace Zor.World;

/// <summary>Reads packs that others have made, and finds their faults before any name is changed.</summary>
public static class DataPackReader
{
    /// <summary>Far above any real pack, so that a wrong file cannot fill the memory.</summary>
    public const int MaxPackBytes = 32 * 1024 * 1024;

    /// <summary>Twice as many as the world has players.</summary>
    private const int MostRows = 50_000;

    private const int LongestText = 60;

    /// <summary>As many as somebody mends before he tries again.</summary>
    private const int MostFaults = 4;

    /// <summary>What a sentence about a fault has room for.</summary>
    private const int LongestQuote = 80;

    /// <summary>As many times as wide as usual.</summary>
    private const float WidestOutline = 3;

    private enum Kind
    {
        Number,
        SmallNumber,
        Text,
        Picture,
        Colour,
        Style,
        Font,
        Flag,
        Width,

        /// <summary>For whoever edits the pack.</summary>
        Comment,
    }

    // csharpier-ignore
    private static readonly Dictionary<string, (string Name, Kind Kind)[]> Tables = new(StringComparer.OrdinalIgnoreCase)
    {
        [nameof(Rootobject.PlayerData)] = [("ID", Kind.Number), ("Forename", Kind.Text), ("Surname", Kind.Text), ("ImageURL", Kind.Picture), ("Club", Kind.Comment)],
        [nameof(Rootobject.ClubData)] =
        [
            ("ID", Kind.SmallNumber), ("Name", Kind.Text), ("ShortName", Kind.Text), ("ImageURL", Kind.Picture),
            ("HomeColour1", Kind.Colour), ("HomeColour2", Kind.Colour), ("HomeStyle", Kind.Style),
            ("AwayColour1", Kind.Colour), ("AwayColour2", Kind.Colour), ("AwayStyle", Kind.Style),
            ("League", Kind.Comment),
        ],
        [nameof(Rootobject.KitData)] =
        [
            ("ClubID", Kind.SmallNumber), ("IsHome", Kind.Flag), ("IsKeeper", Kind.Flag),
            ("ShirtPrimary", Kind.Colour), ("ShirtSecondary", Kind.Colour), ("ShirtStyle", Kind.Style),
            ("ShortsPrimary", Kind.Colour), ("SocksPrimary", Kind.Colour), ("TrimPrimary", Kind.Colour), ("TrimSecondary", Kind.Colour),
            ("ShirtNamePrimary", Kind.Colour), ("ShirtNameSecondary", Kind.Colour), ("ShirtNameWidth", Kind.Width),
            ("ShirtNumberPrimary", Kind.Colour), ("ShirtNumberSecondary", Kind.Colour), ("ShirtNumberWidth", Kind.Width),
            ("ShortsNumberPrimary", Kind.Colour), ("ShortsNumberSecondary", Kind.Colour), ("ShortsNumberWidth", Kind.Width),
            ("Font", Kind.Font), ("KitTexturePath", Kind.Picture), ("Club", Kind.Comment),
        ],
        [nameof(Rootobject.LeagueData)] = [("ID", Kind.Number), ("Name", Kind.Text), ("ImageURL", Kind.Picture)],
        [nameof(Rootobject.CupData)] = [("ID", Kind.Number), ("Name", Kind.Text), ("ImageURL", Kind.Picture)],
        [nameof(Rootobject.StadiumData)] = [("ID", Kind.Number), ("Name", Kind.Text), ("Club", Kind.Comment)],
        [nameof(Rootobject.ManagerData)] = [("ID", Kind.Number), ("Forename", Kind.Text), ("Surname", Kind.Text), ("ImageURL", Kind.Picture), ("Club", Kind.Comment)],
        [nameof(Rootobject.InternationalData)] = [("ID", Kind.Text), ("Name", Kind.Text), ("ShortName", Kind.Text), ("ImageURL", Kind.Picture)],
        [nameof(Rootobject.InternationalCupData)] = [("ID", Kind.Number), ("Name", Kind.Text)],
    };

    /// <summary>The pack, or a sentence with file, row and field for each of the first faults that keep it from being used.</summary>
    public static (Rootobject? Pack, string? Fault) Read(string path) => Read(path, new PackPictures(path));

    /// <param name="pictures">Learns which pictures the pack names.</param>
    /// <param name="unread">Learns the names of tables and fields that mean nothing.</param>
    internal static (Rootobject? Pack, string? Fault) Read(string path, PackPictures pictures, ICollection<string>? unread = null)
    {
        var place = new PackPlace(Path.GetFileName(path));
        try
        {
            if (DataPackFolder.IsLinked(path))
                return (null, place.Sentence("pack-fault-link"));
            long length = new FileInfo(path).Length;
            // Devices and pipes have no length, and would never end.
            if (length == 0)
                return (null, place.Sentence("pack-fault-empty"));
            if (length > MaxPackBytes)
                return (null, place.Sentence("pack-fault-large", ("Size", $"{MaxPackBytes >> 20}")));
            var text = GameFiles.ReadAllBytes(path).AsMemory();
            if (text.Span is [0xFF, 0xFE, ..] or [0xFE, 0xFF, ..])
                return (null, place.Sentence("pack-fault-letters"));
            if (text.Span is [0xEF, 0xBB, 0xBF, ..])
                text = text[3..];
            using (var document = JsonDocument.Parse(text))
            {
                string[] faults = [.. FaultsIn(document.RootElement, place, pictures, unread ?? []).Take(MostFaults)];
                if (faults.Length > 0)
                    return (null, string.Join('\n', faults));
            }
            return (JsonSerializer.Deserialize(text.Span, DataPackJson.Default.Rootobject), null);
        }
        catch (JsonException fault)
        {
            return (null, place.Sentence("pack-fault-damaged", ("Line", $"{(fault.LineNumber ?? 0) + 1}")));
        }
        catch (Exception fault)
        {
            // Whatever strangers have put into a file, it costs no more than the file.
            Debug.LogWarning($"The pack {Path.GetFileName(path)} cannot be read: {fault.Message}");
            return (null, place.Sentence("pack-fault-unreadable"));
        }
    }

    /// <summary>From 0 to 5, how many of the world's clubs and players a pack names.</summary>
    internal static float RatingOf(Rootobject pack)
    {
        var (clubs, players) = WorldSize.Value;
        return 2.5f * (Share(pack.ClubData?.Length, clubs) + Share(pack.PlayerData?.Length, players));

        static float Share(int? named, int all) => all == 0 ? 0 : Math.Min(1, (float)(named ?? 0) / all);
    }

    private static readonly Lazy<(int Clubs, int Players)> WorldSize = new(() =>
    {
        if (Assets.Find(DataPackConstants.DefaultPackName) is not { } path)
            return (0, 0);
        using var file = GameFiles.OpenRead(path);
        var own = DataPackParser.Read(file);
        return (own.ClubData?.Length ?? 0, own.PlayerData?.Length ?? 0);
    });

    private static IEnumerable<string> FaultsIn(JsonElement root, PackPlace file, PackPictures pictures, ICollection<string> unread)
    {
        if (root.ValueKind != JsonValueKind.Object)
        {
            yield return file.Sentence("pack-fault-record");
            yield break;
        }
        foreach (var table in root.EnumerateObject())
        {
            if (NameOf(table) is not { } tableName)
            {
                yield return file.Sentence("pack-fault-letters");
                continue;
            }
            if (!Tables.TryGetValue(tableName, out var fields))
            {
                Note(tableName);
                continue;
            }
            if (table.Value.ValueKind == JsonValueKind.Null)
                continue;
            var place = file with { Table = tableName };
            if (table.Value.ValueKind != JsonValueKind.Array)
                yield return place.Sentence("pack-fault-list");
            else if (table.Value.GetArrayLength() > MostRows)
                yield return place.Sentence("pack-fault-rows", ("Count", $"{MostRows}"));
            else
                foreach (var record in table.Value.EnumerateArray())
                {
                    place = place with { Row = place.Row + 1 };
                    if (record.ValueKind != JsonValueKind.Object)
                    {
                        yield return place.Sentence("pack-fault-record");
                        continue;
                    }
                    foreach (var value in record.EnumerateObject())
                    {
                        if (NameOf(value) is not { } name)
                        {
                            yield return place.Sentence("pack-fault-letters");
                            continue;
                        }
                        var field = Array.Find(fields, field => field.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
                        if (field.Name == null)
                            Note(name);
                        else if (FaultOf(value.Value, field.Kind, pictures) is { } fault)
                            yield return (
                                place with
                                {
                                    // Each kind of record begins with the number by which it is found.
                                    Id = QuoteOf(record, fields[0].Name),
                                    Field = field.Name,
                                    Value = field.Name == fields[0].Name ? "" : QuoteOf(value.Value),
                                }
                            ).Sentence(fault);
                    }
                }
        }

        void Note(string name)
        {
            if (Helpers.IsReadableName(name) && name.Length <= LongestQuote && !unread.Contains(name))
                unread.Add(name);
        }
    }

    private static string QuoteOf(JsonElement record, string field) =>
        record
            .EnumerateObject()
            .Where(value => string.Equals(NameOf(value), field, StringComparison.OrdinalIgnoreCase))
            .Select(value => QuoteOf(value.Value))
            .LastOrDefault("");

    /// <summary>A value as it can stand in a sentence; nothing for one that would spoil it.</summary>
    private static string QuoteOf(JsonElement value)
    {
        string text =
            value.ValueKind == JsonValueKind.String ? TextOf(value) ?? ""
            : value.ValueKind == JsonValueKind.Number ? value.GetRawText()
            : "";
        return text.Length <= LongestQuote && Helpers.IsReadableName(text) ? text : "";
    }

    /// <summary>The key of what is wrong with a value.</summary>
    private static TextKey? FaultOf(JsonElement value, Kind kind, PackPictures pictures)
    {
        if (kind == Kind.Comment)
            return null;
        if (kind is Kind.Number or Kind.SmallNumber)
            return !TryNumber(value, out long number) ? "pack-fault-number"
                : number < (kind == Kind.SmallNumber ? short.MinValue : int.MinValue)
                || number > (kind == Kind.SmallNumber ? short.MaxValue : int.MaxValue)
                    ? "pack-fault-range"
                : null;
        if (kind == Kind.Flag)
            return value.ValueKind is JsonValueKind.True or JsonValueKind.False ? null : "pack-fault-flag";
        if (kind == Kind.Width)
            return value.ValueKind == JsonValueKind.Number && value.TryGetSingle(out float width) && width is >= 0 and <= WidestOutline
                ? null
                : "pack-fault-width";
        if (value.ValueKind == JsonValueKind.Null)
            return null;
        if (value.ValueKind != JsonValueKind.String)
            return "pack-fault-text";
        if (TextOf(value) is not { } text)
            return "pack-fault-letters";
        return text == "" ? null
            : kind == Kind.Picture ? pictures.FaultOf(text)
            : text.Length > LongestText || text.Any(char.IsControl) ? "pack-fault-long"
            : kind == Kind.Text && !Helpers.IsReadableName(text) ? "pack-fault-unseen"
            : kind == Kind.Colour && !IsColour(text) ? "pack-fault-colour"
            : kind == Kind.Style && !Enum.GetNames<KitStyleAssetID>().Contains(text, StringComparer.OrdinalIgnoreCase) ? "pack-fault-style"
            : kind == Kind.Font && !Enum.GetNames<KitFont>().Contains(text, StringComparer.OrdinalIgnoreCase) ? "pack-fault-font"
            : null;
    }

    internal static bool IsColour(string text) => text.Length == 6 && text.All(char.IsAsciiHexDigit);

    private static bool TryNumber(JsonElement value, out long number)
    {
        number = 0;
        return value.ValueKind == JsonValueKind.Number && value.TryGetInt64(out number)
            || value.ValueKind == JsonValueKind.String
                && long.TryParse(TextOf(value), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out number);
    }

    /// <summary>Nothing where a letter is cut in two, or written in another way than UTF-8.</summary>
    private static string? TextOf(JsonElement value)
    {
        try
        {
            return value.GetString();
        }
        catch (InvalidOperationException)
        {
            return null;
        }
    }

    /// <inheritdoc cref="TextOf"/>
    private static string? NameOf(JsonProperty property)
    {
        try
        {
            return property.Name;
        }
        catch (InvalidOperationException)
        {
            return null;
        }
    }
}
