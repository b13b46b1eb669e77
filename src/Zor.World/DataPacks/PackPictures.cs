namespace Zor.World;

/// <summary>The pictures that a pack names. Each is looked at once, however many records share it.</summary>
/// <param name="pack">The pack's file, beside which they lie.</param>
/// <param name="isFromWeb">Only the file has come; what lay beside it is still on its server.</param>
internal sealed class PackPictures(string pack, bool isFromWeb = false)
{
    private const int LongestAddress = 1000;

    /// <summary>More than a face for each player of the world.</summary>
    private const long MostBytes = 1L << 30;

    private readonly string folder = Path.GetDirectoryName(Path.GetFullPath(pack))!;
    private readonly PictureFinder finder = new(Path.GetDirectoryName(Path.GetFullPath(pack))!);
    private readonly Dictionary<string, TextKey?> faults = [];
    private readonly HashSet<string> places = [];
    private long bytes;

    /// <summary>Where those lie that are no web addresses, seen from the pack.</summary>
    public IReadOnlyCollection<string> Places => places;

    /// <summary>The key of the text that says why a picture cannot be used.</summary>
    public TextKey? FaultOf(string address) => faults.TryGetValue(address, out TextKey? fault) ? fault : faults[address] = Look(address);

    private TextKey? Look(string address)
    {
        if (address.Length > LongestAddress || address.Any(char.IsControl))
            return "pack-fault-missing";
        if (address.Contains("://", StringComparison.Ordinal))
            return
                Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme == Uri.UriSchemeHttps && PhotoFileURL.IsAddress(address)
                ? null
                : "pack-fault-address";
        if (isFromWeb)
            return "pack-fault-web-picture";
        string path = Path.GetFullPath(Path.Combine(folder, finder.PlaceOf(address)));
        if (Path.IsPathRooted(address) || !DataPackFolder.IsInside(path, folder))
            return "pack-fault-path";
        if (!File.Exists(path))
            return "pack-fault-missing";
        if (DataPackFolder.IsLinked(path, folder))
            return "pack-fault-link";
        bytes += new FileInfo(path).Length;
        places.Add(Path.GetRelativePath(folder, path));
        return bytes > MostBytes ? "pack-fault-pictures" : PictureHeader.FaultOf(path);
    }
}
