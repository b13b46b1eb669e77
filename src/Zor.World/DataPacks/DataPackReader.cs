using System.Text.Json;

namespace Zor.World;

/// <summary>Reads packs that others have made, and finds their faults before any name is changed.</summary>
public static class DataPackReader
{
    /// <summary>Far above any real pack, so that a wrong file cannot fill the memory.</summary>
    public const int MaxPackBytes = 64 * 1024 * 1024;

    private const int LongestText = 60;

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
    }

    // csharpier-ignore
    private static readonly Dictionary<string, (string Name, Kind Kind)[]> Tables = new(StringComparer.OrdinalIgnoreCase)
    {
        [nameof(Rootobject.PlayerData)] = [("ID", Kind.Number), ("Forename", Kind.Text), ("Surname", Kind.Text), ("ImageURL", Kind.Picture)],
        [nameof(Rootobject.ClubData)] =
        [
            ("ID", Kind.SmallNumber), ("Name", Kind.Text), ("ShortName", Kind.Text), ("ImageURL", Kind.Picture),
            ("HomeColour1", Kind.Colour), ("HomeColour2", Kind.Colour), ("HomeStyle", Kind.Style),
            ("AwayColour1", Kind.Colour), ("AwayColour2", Kind.Colour), ("AwayStyle", Kind.Style),
        ],
        [nameof(Rootobject.KitData)] =
        [
            ("ClubID", Kind.SmallNumber), ("IsHome", Kind.Flag), ("IsKeeper", Kind.Flag),
            ("ShirtPrimary", Kind.Colour), ("ShirtSecondary", Kind.Colour), ("ShirtStyle", Kind.Style),
            ("ShortsPrimary", Kind.Colour), ("SocksPrimary", Kind.Colour), ("TrimPrimary", Kind.Colour), ("TrimSecondary", Kind.Colour),
            ("ShirtNamePrimary", Kind.Colour), ("ShirtNameSecondary", Kind.Colour), ("ShirtNameWidth", Kind.Width),
            ("ShirtNumberPrimary", Kind.Colour), ("ShirtNumberSecondary", Kind.Colour), ("ShirtNumberWidth", Kind.Width),
            ("ShortsNumberPrimary", Kind.Colour), ("ShortsNumberSecondary", Kind.Colour), ("ShortsNumberWidth", Kind.Width),
            ("Font", Kind.Font), ("KitTexturePath", Kind.Picture),
        ],
        [nameof(Rootobject.LeagueData)] = [("ID", Kind.Number), ("Name", Kind.Text), ("ImageURL", Kind.Picture)],
        [nameof(Rootobject.CupData)] = [("ID", Kind.Number), ("Name", Kind.Text), ("ImageURL", Kind.Picture)],
        [nameof(Rootobject.StadiumData)] = [("ID", Kind.Number), ("Name", Kind.Text)],
        [nameof(Rootobject.ManagerData)] = [("ID", Kind.Number), ("Forename", Kind.Text), ("Surname", Kind.Text), ("ImageURL", Kind.Picture)],
        [nameof(Rootobject.InternationalData)] = [("ID", Kind.Text), ("Name", Kind.Text), ("ShortName", Kind.Text), ("ImageURL", Kind.Picture)],
        [nameof(Rootobject.InternationalCupData)] = [("ID", Kind.Number), ("Name", Kind.Text)],
    };

    /// <summary>The pack, or one sentence with the row and the field that keep it from being used.</summary>
    public static (Rootobject? Pack, string? Fault) Read(string path)
    {
        try
        {
            if (new FileInfo(path).Length > MaxPackBytes)
                return (null, Translation.GetText("pack-too-large", ("Size", $"{MaxPackBytes >> 20}")));
            byte[] text = File.ReadAllBytes(path);
            using (var document = JsonDocument.Parse(text.AsMemory(text is [0xEF, 0xBB, 0xBF, ..] ? 3 : 0)))
            {
                if (FaultOf(document.RootElement, Path.GetDirectoryName(Path.GetFullPath(path))!) is { } fault)
                    return (null, fault);
            }
            return (DataPackParser.Read(new MemoryStream(text)), null);
        }
        catch (JsonException fault)
        {
            return (null, Translation.GetText("pack-damaged", ("Line", $"{fault.LineNumber + 1}")));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return (null, fault.Message);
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
        using var file = File.OpenRead(path);
        var own = DataPackParser.Read(file);
        return (own.ClubData?.Length ?? 0, own.PlayerData?.Length ?? 0);
    });

    private static string? FaultOf(JsonElement root, string folder)
    {
        if (root.ValueKind != JsonValueKind.Object)
            return Translation.GetText("pack-damaged", ("Line", "1"));
        foreach (var table in root.EnumerateObject())
        {
            if (!Tables.TryGetValue(table.Name, out var fields) || table.Value.ValueKind == JsonValueKind.Null)
                continue;
            if (table.Value.ValueKind != JsonValueKind.Array)
                return Sentence(table.Name, 0, "", "pack-fault-list");
            int row = 0;
            foreach (var record in table.Value.EnumerateArray())
            {
                row++;
                if (record.ValueKind != JsonValueKind.Object)
                    return Sentence(table.Name, row, "", "pack-fault-record");
                foreach (var value in record.EnumerateObject())
                {
                    var field = Array.Find(fields, field => field.Name.Equals(value.Name, StringComparison.OrdinalIgnoreCase));
                    if (field.Name != null && FaultOf(value.Value, field.Kind, folder) is { } fault)
                        return Sentence(table.Name, row, field.Name, fault);
                }
            }
        }
        return null;
    }

    [TextFamily(
        "pack-fault-",
        "list",
        "record",
        "number",
        "range",
        "text",
        "long",
        "colour",
        "style",
        "font",
        "flag",
        "width",
        "path",
        "address",
        "missing",
        "picture",
        "size"
    )]
    private static string Sentence(string table, int row, string field, string fault) =>
        Translation.GetText(
            "pack-fault",
            ("Table", table),
            ("Row", row.ToString(AppState.Culture)),
            ("Field", field),
            ("Fault", Translation.GetText(fault))
        );

    /// <summary>The key of what is wrong with a value.</summary>
    private static string? FaultOf(JsonElement value, Kind kind, string folder)
    {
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
        string text = value.GetString()!;
        return text == "" ? null
            : kind == Kind.Picture ? PictureFault(text, folder)
            : text.Length > LongestText || text.Any(char.IsControl) ? "pack-fault-long"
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
                && long.TryParse(value.GetString(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out number);
    }

    private static string? PictureFault(string address, string folder)
    {
        if (address.Contains("://", StringComparison.Ordinal))
            return
                Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme == Uri.UriSchemeHttps && PhotoFileURL.IsAddress(address)
                ? null
                : "pack-fault-address";
        string path = Path.GetFullPath(Path.Combine(folder, DataPackFolder.PlaceOf(address, folder)));
        return Path.IsPathRooted(address) || !DataPackFolder.IsInside(path, folder) ? "pack-fault-path"
            : !File.Exists(path) ? "pack-fault-missing"
            : PictureHeader.FaultOf(path);
    }
}
