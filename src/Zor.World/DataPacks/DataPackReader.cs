using System.Text.Json;

namespace Zor.World;

/// <summary>Reads packs that users have made, and finds their faults before any name is changed.</summary>
public static class DataPackReader
{
    /// <summary>No real pack is nearly as large. The limit keeps a wrong file from filling the memory.</summary>
    public const int MaxPackBytes = 32 * 1024 * 1024;

    /// <summary>How many faults are reported at once.</summary>
    private const int MostFaults = 4;

    /// <summary>The pack, or a sentence with file, row and field for each of the first faults that keep it from being used.</summary>
    public static (Rootobject? Pack, string? Fault) Read(string path) => Read(path, new PackPictures(path));

    /// <param name="pictures">Collects the pictures that the pack names.</param>
    /// <param name="unread">Collects the names of tables and fields that the game does not know.</param>
    internal static (Rootobject? Pack, string? Fault) Read(string path, PackPictures pictures, ICollection<string>? unread = null)
    {
        var place = new PackPlace(Path.GetFileName(path));
        try
        {
            if (DataPackFolder.IsLinked(path))
                return (null, place.Sentence("pack-fault-link"));
            long length = new FileInfo(path).Length;
            // A device or a pipe has the length 0, and reading it would never end.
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
                string[] faults = [.. new PackFaults(pictures, unread ?? []).In(document.RootElement, place).Take(MostFaults)];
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
            // Any error counts as a fault of the pack, because a file from a stranger can contain anything.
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
}
