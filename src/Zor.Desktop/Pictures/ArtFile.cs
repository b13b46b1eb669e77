namespace Zor.Desktop;

/// <summary>
/// Reads the text files of content/art and content/audio, which are packed into the program. They have one entry a line, with blanks
/// between the words, and "//" begins a remark.
/// </summary>
static class ArtFile
{
    public static bool Exists(string name) => typeof(ArtFile).Assembly.GetManifestResourceInfo(name) != null;

    public static IEnumerable<string[]> Lines(string name)
    {
        using var stream =
            typeof(ArtFile).Assembly.GetManifestResourceStream(name) ?? throw new FileNotFoundException($"{name} is not packaged");
        using var reader = new StreamReader(stream);
        while (reader.ReadLine() is { } line)
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length > 1 && words[0] != "//")
                yield return words;
        }
    }
}
