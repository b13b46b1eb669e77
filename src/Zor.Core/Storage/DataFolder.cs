using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>The one folder that everything the game writes goes to.</summary>
public static partial class DataFolder
{
    /// <summary>
    /// The file that locks the folder. It is never deleted: a program that deleted it could unlock a folder that another one has just
    /// opened.
    /// </summary>
    public const string LockName = ".lock";

    /// <summary>
    /// How often locking is tried. A game that is closed and opened again at once may still meet the end of its last run.
    /// </summary>
    private const int Attempts = 10;

    private static readonly TimeSpan betweenAttempts = TimeSpan.FromMilliseconds(100);

    private static string? root;

    /// <summary>Whether the disk supports locks, which keep a second program out. Some network disks don't.</summary>
    public static bool KnowsLocks { get; private set; } = true;

    public static string Root => root ?? throw new InvalidOperationException("The data folder is asked for before it was opened.");

    public static string PathOf(string name) => Path.Combine(Root, name);

    /// <summary>Whether a name can be used for a file on every system, and does not lead out of its folder.</summary>
    public static bool IsPlainName(string name) =>
        name.Length is > 0 and < 200
        && name.AsSpan().IndexOfAny("/\\:*?\"<>|") < 0
        && !name.Any(char.IsControl)
        // Windows removes these at the end of a name, and reserves some names for devices.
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

    /// <summary>
    /// Creates the folder and writes a test file, so that a full or read-only disk is noticed at the start and not at the first save.
    /// </summary>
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

    /// <summary>
    /// Waits until these files can be read. If another program is only looking into one, the game must not take it for damaged and begin a
    /// new one.
    /// </summary>
    /// <exception cref="DataFolderException">Another program keeps using one of them.</exception>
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
                // Damaged files are put aside when they are read.
            }
    }

    /// <summary>Tests whether the lock works, by opening the file again. On a disk without locks that succeeds.</summary>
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

    /// <summary>
    /// Locks the folder against other programs of the game until the result is disposed of. The system also ends the lock when the process
    /// ends.
    /// </summary>
    /// <returns>The lock; null on a disk where the file cannot be locked.</returns>
    /// <exception cref="FolderInUseException">Another program of the game is using the folder.</exception>
    public static IDisposable? Claim()
    {
        for (int attempt = 1; ; attempt++)
        {
            try
            {
                var claim = new FileStream(PathOf(LockName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
                KnowsLocks = !CanOpenLock();
                // Without locks another game may be writing these files at the moment.
                if (KnowsLocks)
                    WholeFile.DeleteParts(Root);
                return claim;
            }
            catch (UnauthorizedAccessException fault)
            {
                Debug.LogWarning($"The data folder cannot be locked: {fault.Message}");
                return null;
            }
            // The test file could be written, so the only possible reason is another program's lock.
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
