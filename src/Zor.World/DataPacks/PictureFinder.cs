namespace Zor.World;

/// <summary>Finds the pictures of a pack even if their names are written with other slashes or capitals, as some systems allow.</summary>
/// <param name="folder">The folder of the pack.</param>
internal sealed class PictureFinder(string folder)
{
    private readonly Dictionary<string, Dictionary<string, string>> names = [];

    /// <summary>
    /// The path of a picture within the pack; its name unchanged when there is no such file. A picture named without a folder may be among
    /// the badges or the faces.
    /// </summary>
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
