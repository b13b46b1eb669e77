// Nobody else may call the system itself.
#pragma warning disable RS0030

namespace Zor.Core;

/// <summary>
/// Reads, moves, copies and deletes the game's files. Virus scanners, backups and searches look into files that have just changed, and many
/// systems let nobody else near one meanwhile, so everything is tried again for some seconds.
/// </summary>
public static class GameFiles
{
    private const int Attempts = 40;

    /// <summary>As Windows numbers them: another program holds the file, a part of it, or shows it in its own memory.</summary>
    private const int SharingViolation = unchecked((int)0x80070020),
        LockViolation = unchecked((int)0x80070021),
        MappedElsewhere = unchecked((int)0x800704C8);

    private static readonly TimeSpan betweenAttempts = TimeSpan.FromMilliseconds(75);

    /// <summary>How Linux and macOS say that another program holds a file.</summary>
    private static int WouldBlock => OperatingSystem.IsLinux() ? 11 : 35;

    /// <summary>Whether a file could not be used only because another program does. Nothing is wrong with it.</summary>
    public static bool IsInUse(Exception fault) =>
        fault is IOException
        && (
            OperatingSystem.IsWindows()
                ? fault.HResult is SharingViolation or LockViolation or MappedElsewhere
                : fault.HResult == WouldBlock
        );

    public static byte[] ReadAllBytes(string path) => Try(() => File.ReadAllBytes(path));

    /// <summary>Lets everybody else do with the file what he likes.</summary>
    public static FileStream OpenRead(string path) =>
        Try(() => new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));

    /// <summary>Changes parts of a file, which begins empty where there is none.</summary>
    public static FileStream OpenWrite(string path) =>
        Try(() => new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read));

    /// <summary>Takes the place of a file that is there.</summary>
    // Allowed to overwrite, the system only changes the name, which works for files that are not ours to read.
    public static void Move(string path, string target) => TryChange(() => File.Move(path, target, overwrite: true));

    public static void MoveFolder(string path, string target) => TryChange(() => Directory.Move(path, target));

    /// <summary>A file that is there stays as it is until all of the copy is on the disk.</summary>
    public static void Copy(string path, string target) =>
        WholeFile.Write(
            target,
            copy =>
            {
                using var source = OpenRead(path);
                source.CopyTo(copy);
            }
        );

    public static void Delete(string path) => TryChange(() => File.Delete(path));

    /// <summary>For files that nobody needs, and which may stay when they cannot be deleted.</summary>
    public static void Drop(string path)
    {
        try
        {
            Delete(path);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"{path} cannot be deleted: {fault.Message}");
        }
    }

    /// <summary>Deletes a folder with all that is in it.</summary>
    public static void DeleteFolder(string path) => TryChange(() => Directory.Delete(path, recursive: true));

    /// <summary>Does what fails while another program holds a file, and tries it again in that case.</summary>
    public static T Try<T>(Func<T> work) => Try(work, IsInUse);

    private static void TryChange(Action work) =>
        Try(
            () =>
            {
                work();
                return true;
            },
            // Whoever wants to change a file that is held is told by Windows that he has no right to it.
            fault => IsInUse(fault) || fault is UnauthorizedAccessException && OperatingSystem.IsWindows()
        );

    private static T Try<T>(Func<T> work, Func<Exception, bool> isPassing)
    {
        for (int attempt = 1; ; attempt++)
        {
            try
            {
                return work();
            }
            catch (Exception fault) when (attempt < Attempts && isPassing(fault))
            {
                Thread.Sleep(betweenAttempts);
            }
        }
    }
}
