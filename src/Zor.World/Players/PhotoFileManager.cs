namespace Zor.World;

/// <summary>The folder addresses that tens of thousands of pictures share.</summary>
public sealed class PhotoFileManager
{
    /// <summary>In the order in which they came; entries are never removed, so their places stay valid.</summary>
    public List<string> PhotoURLDictionary { get; } = [];

    public int Find(string str) => PhotoURLDictionary.IndexOf(str);

    public int Add(string str)
    {
        int found = Find(str);
        if (found >= 0)
            return found;
        PhotoURLDictionary.Add(str);
        return PhotoURLDictionary.Count - 1;
    }

    public string Url(int Id) => PhotoURLDictionary[Id];
}
