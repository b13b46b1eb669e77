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

    /// <summary>Stores the recording and tells its name. If it cannot be stored, it stays, so that the developer can make room for it.</summary>
    public static void Keep(WatchedMatch match)
    {
        var (recording, frames) = (match.Recording!, match.Frames!);
        frames.StopRecording();
        try
        {
            using var file = File.Create(frames.Folder + Ending);
            recording.Save(file);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Helpers.ShowToast(fault.Message, ToastKind.Bad);
            return;
        }
        (match.Recording, match.Frames) = (null, null);
        Helpers.ShowToast(Path.GetFileName(frames.Folder), ToastKind.Good);
    }
}
