using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>The one folder that everything the game writes goes to.</summary>
public static partial class DataFolder
{
    /// <summary>Stays in the folder for good: whoever deleted it could take it from the next program that has just opened it.</summary>
    public const string LockName = ".lock";

    /// <summary>How often it is tried. A window that is closed and opened again at once meets the end of the first.</summary>
    private const int Attempts = 10;

    private static readonly TimeSpan betweenAttempts = TimeSpan.FromMilliseconds(100);

    private static string? root;

    /// <summary>Whether the disk keeps a second program out of the folder. Some network disks don't.</summary>
    public static bool KnowsLocks { get; private set; } = true;

    public static string Root => root ?? throw new InvalidOperationException("The data folder is asked for before it was opened.");

    public static string PathOf(string name) => Path.Combine(Root, name);

    /// <summary>A name that stays in the folder it is put into, and is the same on every system.</summary>
    public static bool IsPlainName(string name) =>
        name.Length is > 0 and < 200
        && name.AsSpan().IndexOfAny("/\\:*?\"<>|") < 0
        && !name.Any(char.IsControl)
        // Windows drops these at the end, and has devices in every folder.
        && name[^1] is not ('.' or ' ')
        && !Device.IsMatch(name);

    [GeneratedRegex(
        @"^(CON|PRN|AUX|NUL|CONIN\$|CONOUT\$|(COM|LPT)[0-9¹²³])\s*(\.|$)",
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant
    )]
    private static partial Regex Device { get; }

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
            string probe = WholeFile.PartOf(Path.Combine(full, "probe"));
            File.WriteAllText(probe, "Pitchvane was here");
            GameFiles.Delete(probe);
            root = full;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            throw new DataFolderException(folder, fault.Message, fault);
        }
    }

    /// <summary>Waits for files that must not begin anew only because another program is looking into them.</summary>
    /// <exception cref="DataFolderException">It does not let go of one.</exception>
    public static void Await(params IEnumerable<string> names)
    {
        foreach (string path in names.Select(PathOf).Where(File.Exists))
            try
            {
                GameFiles.OpenRead(path).Dispose();
            }
            catch (IOException fault) when (GameFiles.IsInUse(fault))
            {
                throw new DataFolderException(Root, fault.Message, fault);
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                // It is put aside when its turn comes.
            }
    }

    /// <summary>The runtime hides that a lock was refused, but not that another one is there.</summary>
    private static bool CanOpenLock()
    {
        try
        {
            new FileStream(PathOf(LockName), FileMode.Open, FileAccess.ReadWrite, FileShare.None).Dispose();
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }

    /// <summary>Keeps every other program of the game out of the folder until it is disposed of. The system lets go when the process ends, however it does.</summary>
    /// <returns>Null on a disk that knows no locks: there the game can only hope.</returns>
    /// <exception cref="FolderInUseException">Another one works there.</exception>
    public static IDisposable? Claim()
    {
        for (int attempt = 1; ; attempt++)
        {
            try
            {
                var claim = new FileStream(PathOf(LockName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
                KnowsLocks = !CanOpenLock();
                // Another game may be writing there otherwise.
                if (KnowsLocks)
                    WholeFile.DeleteParts(Root);
                return claim;
            }
            catch (UnauthorizedAccessException fault)
            {
                Debug.LogWarning($"The data folder cannot be locked: {fault.Message}");
                return null;
            }
            // The folder has just been written to, so that nothing else can be the matter.
            catch (IOException) when (attempt == Attempts)
            {
                throw new FolderInUseException(Root);
            }
            catch (IOException)
            {
                Thread.Sleep(betweenAttempts);
            }
        }
    }
}
