using System.Collections.Concurrent;

namespace Zor.Core;

/// <summary>Files that make no sense. They are put aside and never deleted, since somebody may know how to mend them, and the title page says so.</summary>
public static class DamagedFiles
{
    private static readonly ConcurrentQueue<(TextKey Text, string File)> untold = new();

    /// <summary>Puts away what lies at a path, a folder too, and remembers to tell the user.</summary>
    /// <param name="text">The key of the sentence for the title page, in which {File} is the name that the file has now.</param>
    public static void PutAside(string path, TextKey text, string reason)
    {
        string aside = PutAside(path);
        Debug.LogWarning($"{path} makes no sense and is now {aside}: {reason}");
        Tell(text, aside);
    }

    /// <param name="text">As <see cref="PutAside(string, string, string)"/> has it.</param>
    public static void Tell(TextKey text, string path) => untold.Enqueue((text, Path.GetFileName(path)));

    /// <returns>Where it lies now: at its old place when it cannot be moved.</returns>
    public static string PutAside(string path)
    {
        string aside = path + ".bad";
        for (int i = 2; Path.Exists(aside); i++)
            aside = $"{path}.bad{i}";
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

    /// <summary>What the user has not been told yet, a sentence for each file.</summary>
    public static IEnumerable<string> TakeNews()
    {
        while (untold.TryDequeue(out var news))
            yield return Translation.GetText(news.Text, ("File", news.File));
    }
}
