namespace Zor.Core;

/// <summary>Writes a file so that a crash, a full disk or another program leaves the old one or the new one, never half of one.</summary>
public static class WholeFile
{
    /// <summary>Of files that are being written; what a killed game leaves under it is of no use to anybody.</summary>
    private const string Ending = ".part";

    /// <summary>Writes beside the file, under a name that no other writer uses, and puts it in its place when all of it is on the disk.</summary>
    /// <param name="former">The name under which the file that it takes the place of stays.</param>
    public static void Write(string path, Action<Stream> fill, string? former = null)
    {
        string part = PartOf(path);
        try
        {
            using (var stream = new FileStream(part, FileMode.CreateNew, FileAccess.Write, FileShare.None))
            {
                fill(stream);
                stream.Flush(flushToDisk: true);
            }
            if (former != null && File.Exists(path))
                GameFiles.Move(path, former);
            GameFiles.Move(part, path);
        }
        catch
        {
            GameFiles.Drop(part);
            throw;
        }
    }

    /// <summary>A name beside a file for something that comes in its place later, or never.</summary>
    public static string PartOf(string path) => $"{path}.{Path.GetRandomFileName()}{Ending}";

    /// <summary>Clears away what killed games have left in a folder; nobody may be writing there.</summary>
    public static void DeleteParts(string folder)
    {
        foreach (string part in Directory.GetFiles(folder, "*" + Ending))
            GameFiles.Drop(part);
    }
}
