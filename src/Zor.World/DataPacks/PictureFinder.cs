namespace Zor.World;

/// <summary>Finds the pictures of a pack under the names that its maker has written, who may sit at a system that is less particular about slashes and capitals.</summary>
/// <param name="folder">The one of the pack.</param>
internal sealed class PictureFinder(string folder)
{
    private readonly Dictionary<string, Dictionary<string, string>> names = [];

    /// <summary>Where a picture lies below the pack; as it is named when there is none. One named without a folder may lie among the badges or faces.</summary>
    public string PlaceOf(string picture)
    {
        string place = picture.Replace('\\', '/');
        string[] places = [place, $"{DataPackWriter.Badges}/{place}", $"{DataPackWriter.Faces}/{place}"];
        return Array.Find(places, IsThere) ?? places.Select(InAnyCase).FirstOrDefault(found => found != null) ?? place;
    }

    private bool IsThere(string place) => File.Exists(Path.Combine(folder, place));

    private string? InAnyCase(string place)
    {
        string found = "";
        foreach (string part in place.Split('/'))
        {
            if (!NamesIn(found).TryGetValue(part, out string? name))
                return null;
            found = Path.Combine(found, name);
        }
        return IsThere(found) ? found : null;
    }

    private Dictionary<string, string> NamesIn(string place)
    {
        if (names.TryGetValue(place, out var known))
            return known;
        var there = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        string searched = Path.Combine(folder, place);
        if (Directory.Exists(searched))
            foreach (string entry in Directory.EnumerateFileSystemEntries(searched))
                there.TryAdd(Path.GetFileName(entry), Path.GetFileName(entry));
        return names[place] = there;
    }
}
