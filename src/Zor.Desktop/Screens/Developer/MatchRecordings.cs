using System.Globalization;
using ME;

namespace Zor.Desktop;

/// <summary>
/// Stretches of matches that a developer has kept, as files beside the careers. A folder of the same name has the pictures of the camera.
/// </summary>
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

    public static void Begin(WatchedMatch match)
    {
        string name = string.Create(
            CultureInfo.InvariantCulture,
            $"{match.Home.Name} v {match.Away.Name} {AppState.Clock.GetLocalNow():yyyy-MM-dd HHmmss}"
        );
        name = string.Concat(name.Where(letter => !Path.GetInvalidFileNameChars().Contains(letter)));
        (match.Recording, match.Frames) = (new MatchRecording(), new ScreenRecorder(Path.Combine(Folder, name)));
    }

    /// <returns>The name under which the recording is listed.</returns>
    public static string Keep(WatchedMatch match)
    {
        var (recording, frames) = (match.Recording!, match.Frames!);
        frames.StopRecording();
        (match.Recording, match.Frames) = (null, null);
        using var file = File.Create(frames.Folder + Ending);
        recording.Save(file);
        return Path.GetFileName(frames.Folder);
    }
}
