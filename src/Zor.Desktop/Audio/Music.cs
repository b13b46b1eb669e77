namespace Zor.Desktop;

/// <summary>
/// The tracks of the menu by their numbers. Calculating one from its score takes a second or two, so load it on a worker.
/// </summary>
public static class Music
{
    /// <summary>The numbers for which there is a score.</summary>
    public static int[] Numbers { get; } = [.. Enumerable.Range(1, 9).Where(number => ArtFile.Exists(FileOf(number)))];

    public static Track Load(int number) => new Band(Read(number)).Play();

    /// <summary>How long a track lasts, without making it.</summary>
    public static double SecondsOf(int number) => Read(number).Seconds;

    private static Score Read(int number) => new(ArtFile.Lines(FileOf(number)));

    private static string FileOf(int number) => $"music{number}.txt";
}
