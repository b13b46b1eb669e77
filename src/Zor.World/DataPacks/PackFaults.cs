using System.Text.Json;

namespace Zor.World;

/// <summary>Looks for faults in a pack before it is read.</summary>
/// <param name="pictures">Collects the pictures that the pack names.</param>
/// <param name="unread">Collects the names of tables and fields that the game does not know.</param>
internal sealed class PackFaults(PackPictures pictures, ICollection<string> unread)
{
    /// <summary>The most rows of a table: twice as many as the world has players.</summary>
    private const int MostRows = 50_000;

    private const int LongestText = 60;

    /// <summary>The longest value that still fits into a sentence about a fault.</summary>
    private const int LongestQuote = 80;

    /// <summary>The widest outline of letters, as a multiple of the usual one.</summary>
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

        /// <summary>A text for people who edit the pack.</summary>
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

    /// <summary>A sentence for each fault. The search goes on only as long as more of them are read.</summary>
    public IEnumerable<string> In(JsonElement pack, PackPlace file)
    {
        if (pack.ValueKind != JsonValueKind.Object)
        {
            yield return file.Sentence("pack-fault-record");
            yield break;
        }
        foreach (var table in pack.EnumerateObject())
        {
            if (NameOf(table) is not { } name)
                yield return file.Sentence("pack-fault-letters");
            else if (!Tables.TryGetValue(name, out var fields))
                Note(name);
            else
                foreach (string fault in InTable(table.Value, fields, file with { Table = name }))
                    yield return fault;
        }
    }

    private IEnumerable<string> InTable(JsonElement table, (string Name, Kind Kind)[] fields, PackPlace place) =>
        table.ValueKind == JsonValueKind.Null ? []
        : table.ValueKind != JsonValueKind.Array ? [place.Sentence("pack-fault-list")]
        : table.GetArrayLength() > MostRows ? [place.Sentence("pack-fault-rows", ("Count", $"{MostRows}"))]
        : table.EnumerateArray().SelectMany((record, row) => InRecord(record, fields, place with { Row = row + 1 }));

    private IEnumerable<string> InRecord(JsonElement record, (string Name, Kind Kind)[] fields, PackPlace place)
    {
        if (record.ValueKind != JsonValueKind.Object)
        {
            yield return place.Sentence("pack-fault-record");
            yield break;
        }
        // The first field of each kind of record is the id by which the record is found.
        string id = fields[0].Name;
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
            else if (FaultOf(value.Value, field.Kind) is { } fault)
                yield return (
                    place with
                    {
                        Id = QuoteOf(record, id),
                        Field = field.Name,
                        Value = field.Name == id ? "" : QuoteOf(value.Value),
                    }
                ).Sentence(fault);
        }
    }

    private void Note(string name)
    {
        if (Helpers.IsReadableName(name) && name.Length <= LongestQuote && !unread.Contains(name))
            unread.Add(name);
    }

    private static string QuoteOf(JsonElement record, string field) =>
        record
            .EnumerateObject()
            .Where(value => string.Equals(NameOf(value), field, StringComparison.OrdinalIgnoreCase))
            .Select(value => QuoteOf(value.Value))
            .LastOrDefault("");

    /// <summary>A value as it is quoted in a sentence; empty if it is too long or unreadable.</summary>
    private static string QuoteOf(JsonElement value)
    {
        string text =
            value.ValueKind == JsonValueKind.String ? TextOf(value) ?? ""
            : value.ValueKind == JsonValueKind.Number ? value.GetRawText()
            : "";
        return text.Length <= LongestQuote && Helpers.IsReadableName(text) ? text : "";
    }

    /// <summary>The key of the text that says what is wrong with a value; null for a good one.</summary>
    private TextKey? FaultOf(JsonElement value, Kind kind)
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

    /// <summary>Null for a text with broken letters, or in another encoding than UTF-8.</summary>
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
