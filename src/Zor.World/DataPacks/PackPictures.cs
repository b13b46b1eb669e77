namespace Zor.World;

/// <summary>The pictures that a pack names. Each is checked once, however many records share it.</summary>
/// <param name="pack">The pack's file, beside which its pictures lie.</param>
/// <param name="isFromWeb">Whether only the file was fetched from the web, without the pictures beside it.</param>
internal sealed class PackPictures(string pack, bool isFromWeb = false)
{
    private const int LongestAddress = 1000;

    /// <summary>How large all pictures together may be. That is enough for a face of every player in the world.</summary>
    private const long MostBytes = 1L << 30;

    private readonly string folder = Path.GetDirectoryName(Path.GetFullPath(pack))!;
    private readonly PictureFinder finder = new(Path.GetDirectoryName(Path.GetFullPath(pack))!);
    private readonly Dictionary<string, TextKey?> faults = [];
    private readonly HashSet<string> places = [];
    private long bytes;

    /// <summary>The paths of all pictures that lie with the pack, relative to its folder.</summary>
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
