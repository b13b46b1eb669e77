namespace Zor.Core;

/// <summary>The one folder that everything the game writes goes to.</summary>
public static class DataFolder
{
    private static string? root;

    public static string Root => root ?? throw new InvalidOperationException("The data folder is asked for before it was opened.");

    public static string PathOf(string name) => Path.Combine(Root, name);

    /// <summary>The player's own folder, which need not exist yet; fails where the user has no home.</summary>
    public static string Default()
    {
        string local = Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData,
            Environment.SpecialFolderOption.DoNotVerify
        );
        return local != "" ? Path.Combine(local, "Zor24") : throw new DataFolderException("~", Translation.GetText("start-no-home"));
    }

    /// <summary>Makes the folder and tries it out, so that a full or locked disk shows at the start and not at the first save.</summary>
    public static void Open(string folder)
    {
        try
        {
            string full = Path.GetFullPath(folder);
            Directory.CreateDirectory(full);
            string probe = Path.Combine(full, $".probe-{Environment.ProcessId}");
            File.WriteAllText(probe, "Pitchvane was here");
            File.Delete(probe);
            root = full;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            throw new DataFolderException(folder, fault.Message, fault);
        }
    }
}
