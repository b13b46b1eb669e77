using System.Collections.Concurrent;

namespace Zor.Core;

/// <summary>
/// Puts damaged files aside. They are renamed and never deleted, since they may still be repaired, and the title page informs the user.
/// </summary>
public static class DamagedFiles
{
    private static readonly ConcurrentQueue<(TextKey Text, string File)> untold = new();

    /// <summary>Puts a file or folder aside and plans a message to the user.</summary>
    /// <param name="text">The key of the sentence for the title page, in which {File} is the name that the file has now.</param>
    public static void PutAside(string path, TextKey text, string reason)
    {
        string aside = PutAside(path);
        Debug.LogWarning($"{path} makes no sense and is now {aside}: {reason}");
        Tell(text, aside);
    }

    /// <param name="text">See <see cref="PutAside(string, string, string)"/>.</param>
    public static void Tell(TextKey text, string path) => untold.Enqueue((text, Path.GetFileName(path)));

    /// <returns>The new path; the old one when the file cannot be moved.</returns>
    public static string PutAside(string path)
    {
        string aside = FreeNameFor(path);
        try
        {
            if (Directory.Exists(path))
                GameFiles.MoveFolder(path, aside);
            else if (File.Exists(path))
                GameFiles.Move(path, aside);
            return aside;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"{path} could not be put aside: {fault.Message}");
            return path;
        }
    }

    /// <summary>Keeps a copy of a file that is about to be replaced, and plans a message to the user.</summary>
    /// <param name="text">See <see cref="PutAside(string, string, string)"/>.</param>
    /// <returns>The path of the copy.</returns>
    public static string KeepCopy(string path, TextKey text)
    {
        string copy = FreeNameFor(path);
        GameFiles.Copy(path, copy);
        Tell(text, copy);
        return copy;
    }

    /// <summary>The messages that the user has not seen yet, one for each file.</summary>
    public static IEnumerable<string> TakeNews()
    {
        while (untold.TryDequeue(out var news))
            yield return Translation.GetText(news.Text, ("File", news.File));
    }

    private static string FreeNameFor(string path)
    {
        string aside = path + ".bad";
        for (int i = 2; Path.Exists(aside); i++)
            aside = $"{path}.bad{i}";
        return aside;
    }
}
