using System.Globalization;
using ME;

namespace Zor.Desktop;

/// <summary>Stretches of matches that a developer has kept, as files beside the careers.</summary>
public static class MatchRecordings
{
    private const string Ending = ".match";

    private static string Folder => Directory.CreateDirectory(DataFolder.PathOf("Recordings")).FullName;

    /// <summary>The latest first.</summary>
    public static IReadOnlyList<string> Names =>
        [
            .. new DirectoryInfo(Folder)
                .GetFiles("*" + Ending)
                .OrderByDescending(file => file.LastWriteTimeUtc)
                .Select(file => Path.GetFileNameWithoutExtension(file.Name)),
        ];

    /// <exception cref="InvalidDataException">The file is no recording, or is incomplete.</exception>
    /// <exception cref="IOException">The file cannot be opened.</exception>
    public static MatchRecording Open(string name)
    {
        using var file = File.OpenRead(Path.Combine(Folder, name + Ending));
        return MatchRecording.Load(file);
    }

    /// <returns>The name under which the recording is listed.</returns>
    public static string Keep(MatchRecording recording, WatchedMatch match)
    {
        string name = string.Create(
            CultureInfo.InvariantCulture,
            $"{match.Home.Name} v {match.Away.Name} {AppState.Clock.GetLocalNow():yyyy-MM-dd HHmmss}"
        );
        name = string.Concat(name.Where(letter => !Path.GetInvalidFileNameChars().Contains(letter)));
        using var file = File.Create(Path.Combine(Folder, name + Ending));
        recording.Save(file);
        return name;
    }
}
