using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>Writes a file so that there is always a complete one, the old or the new, even after a crash or on a full disk.</summary>
public static partial class WholeFile
{
    /// <summary>The ending of files that are still being written. If the game is killed, such a file is useless.</summary>
    private const string Ending = ".part";

    /// <summary>Writes to a temporary file first, and replaces the old file when the new one is complete on the disk.</summary>
    /// <param name="former">A name under which the old file is kept; without it the old file is deleted.</param>
    public static void Write(string path, Action<Stream> fill, string? former = null)
    {
        string part = PartOf(path);
        try
        {
            using (var stream = new FileStream(part, FileMode.CreateNew, FileAccess.Write, FileShare.None))
            {
                fill(stream);
                GameFiles.FlushToDisk(stream);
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

    /// <summary>The name of a temporary file beside another one.</summary>
    public static string PartOf(string path) => $"{path}.{Path.GetRandomFileName()}{Ending}";

    /// <summary>
    /// Deletes temporary files that killed games have left in a folder. Nobody may be writing there. Those of other programs, such as a
    /// browser's downloads, stay.
    /// </summary>
    public static void DeleteParts(string folder)
    {
        foreach (string part in Directory.GetFiles(folder, "*" + Ending).Where(part => Own.IsMatch(part)))
            GameFiles.Drop(part);
    }

    /// <summary>What <see cref="PartOf"/> puts at the end of a name.</summary>
    [GeneratedRegex(@"\.[a-z0-5]{8}\.[a-z0-5]{3}\.part$")]
    private static partial Regex Own { get; }
}
