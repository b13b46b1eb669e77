// This class is the only one that may use the system's file methods directly.
#pragma warning disable RS0030

using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Zor.Core;

/// <summary>
/// Reads, moves, copies and deletes the game's files. Other programs, such as virus scanners and backups, often open files that have just
/// changed and block them for a moment. So everything is tried again for some seconds.
/// </summary>
public static class GameFiles
{
    private const int Attempts = 40;

    /// <summary>Windows error numbers: another program uses the file, has locked a part of it, or has mapped it into memory.</summary>
    private const int SharingViolation = unchecked((int)0x80070020),
        LockViolation = unchecked((int)0x80070021),
        MappedElsewhere = unchecked((int)0x800704C8);

    /// <summary>With these numbers, Linux and macOS say that a disk cannot be waited for at all.</summary>
    private const int InvalidArgument = 22,
        NotSupportedOnMacs = 45,
        NotSupportedOnLinux = 95;

    /// <summary>With this number, both say that something came between, and that they want to be asked again.</summary>
    private const int Interrupted = 4;

    private static readonly TimeSpan betweenAttempts = TimeSpan.FromMilliseconds(75);

    /// <summary>The error number with which Linux and macOS say that another program uses a file.</summary>
    private static int WouldBlock => OperatingSystem.IsLinux() ? 11 : 35;

    /// <summary>Whether an error only means that another program is using the file, which itself is fine.</summary>
    public static bool IsInUse(Exception fault) =>
        fault is IOException
        && (
            OperatingSystem.IsWindows()
                ? fault.HResult is SharingViolation or LockViolation or MappedElsewhere
                : fault.HResult == WouldBlock
        );

    public static byte[] ReadAllBytes(string path) => Try(() => File.ReadAllBytes(path));

    /// <summary>Opens a file for reading. Other programs can still read, change and delete it.</summary>
    public static FileStream OpenRead(string path) =>
        Try(() => new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));

    /// <summary>Opens a file to change parts of it. A missing file is created.</summary>
    public static FileStream OpenWrite(string path) =>
        Try(() => new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read));

    /// <summary>Moves a file. An existing file at the target is replaced.</summary>
    // Allowed to overwrite, the system only changes the name, which works for files that are not ours to read.
    public static void Move(string path, string target) =>
        TryChange(() =>
        {
            Unprotect(target);
            File.Move(path, target, overwrite: true);
        });

    public static void MoveFolder(string path, string target) => TryChange(() => Directory.Move(path, target));

    /// <summary>Copies a file. An existing file at the target stays until the copy is complete on the disk.</summary>
    public static void Copy(string path, string target) =>
        WholeFile.Write(
            target,
            copy =>
            {
                using var source = OpenRead(path);
                source.CopyTo(copy);
            }
        );

    /// <summary>Waits until a file is on the disk. Some disks tell only now that they are full or broken.</summary>
    /// <exception cref="IOException">The disk has not taken all of it.</exception>
    public static void FlushToDisk(FileStream file)
    {
        file.Flush();
        // On Linux and macOS, .NET's own call keeps errors to itself.
        if (!OperatingSystem.IsWindows())
        {
            int error;
            do
            {
                error = Synchronize(file.SafeFileHandle) == 0 ? 0 : Marshal.GetLastPInvokeError();
            } while (error == Interrupted);
            if (error is not (0 or InvalidArgument or NotSupportedOnMacs or NotSupportedOnLinux))
                throw new IOException($"{file.Name} does not get onto the disk: {Marshal.GetPInvokeErrorMessage(error)}", error);
        }
        // On macOS, only this reaches beyond the disk's cache.
        if (!OperatingSystem.IsLinux())
            file.Flush(flushToDisk: true);
    }

    public static void Delete(string path) =>
        TryChange(() =>
        {
            Unprotect(path);
            File.Delete(path);
        });

    /// <summary>Deletes a file that is no longer needed. If that fails, it is left there.</summary>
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

    /// <summary>Runs something, and tries it again if it fails because another program uses a file.</summary>
    public static T Try<T>(Func<T> work) => Try(work, IsInUse);

    [DllImport("libc", EntryPoint = "fsync", SetLastError = true)]
    private static extern int Synchronize(SafeFileHandle file);

    /// <summary>Windows neither replaces nor deletes a write-protected file, such as one from a disc.</summary>
    private static void Unprotect(string path)
    {
        if (OperatingSystem.IsWindows() && File.Exists(path))
            File.SetAttributes(path, FileAttributes.Normal);
    }

    private static void TryChange(Action work) =>
        Try(
            () =>
            {
                work();
                return true;
            },
            // If a file is in use, Windows may also say that the user has no right to change it.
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
