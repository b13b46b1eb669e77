using System.IO.Hashing;

namespace Zor.World;

/// <summary>What a slot's history holds on the disk, so that a save writes only what has changed since.</summary>
/// <remarks>
/// The changes wait in a file beside the history until the game file of the same save is in its place. Only then do they go into the
/// history. If the game ends before that is done, it happens when the slot is next read.
/// </remarks>
internal sealed class StoredHistory
{
    /// <summary>The size of a page of the database, which always changes as a whole.</summary>
    public const int PieceSize = 4096;

    private const string WaitingEnding = ".new";
    private const string ChangesTag = "changes";

    private readonly string path;
    private readonly UInt128[] sums;
    private readonly long length;
    private readonly DateTime written;

    /// <summary>The history that is there now.</summary>
    /// <param name="sums">The checksum of each piece, as <see cref="Sum"/> makes it; none if all has to be written anew.</param>
    public StoredHistory(string path, UInt128[] sums)
    {
        (this.path, this.sums) = (path, sums);
        var file = new FileInfo(path);
        (length, written) = (file.Exists ? file.Length : 0, file.LastWriteTimeUtc);
    }

    /// <summary>An array for the checksums of so many bytes.</summary>
    public static UInt128[] SumsFor(long length) => new UInt128[(length + PieceSize - 1) / PieceSize];

    /// <summary>The checksum of a piece. Opening and saving a career take one of every piece.</summary>
    public static UInt128 Sum(ReadOnlySpan<byte> piece) => XxHash128.HashToUInt128(piece);

    /// <summary>Writes a file with all changes that lead from the history on the disk to the next one.</summary>
    /// <param name="last">The history on the disk; null when it is unknown, and everything has to be written.</param>
    /// <param name="save">The moment of the save, which is in its game file too.</param>
    /// <param name="read">Copies so many bytes from a place of the next history.</param>
    /// <returns>The checksums of all its pieces.</returns>
    public static UInt128[] Prepare(string path, StoredHistory? last, DateTime save, long length, Action<long, byte[], int> read)
    {
        var known = last?.IsStillAt(path) == true ? last.sums : [];
        var sums = SumsFor(length);
        SaveFile.Write(
            WaitingPath(path, save),
            (
                ChangesTag,
                writer =>
                {
                    writer.Write(length);
                    byte[] piece = new byte[PieceSize];
                    for (int i = 0; i < sums.Length; i++)
                    {
                        long start = (long)i * PieceSize;
                        int size = (int)Math.Min(PieceSize, length - start);
                        read(start, piece, size);
                        sums[i] = Sum(piece.AsSpan(0, size));
                        if (i < known.Length && known[i] == sums[i])
                            continue;
                        writer.Write(start);
                        writer.WriteBytes(piece.AsSpan(0, size));
                    }
                }
            )
        );
        return sums;
    }

    /// <summary>
    /// Brings the changes of a save into the history once its game file is in place, and removes the files of other saves beside it.
    /// </summary>
    /// <exception cref="IOException">The disk is full, or another program holds the history. The changes stay in their file.</exception>
    /// <exception cref="UnauthorizedAccessException">The history may not be written.</exception>
    /// <returns>False when there are no changes, or damaged ones. Then no file is touched.</returns>
    public static bool Finish(string path, DateTime save)
    {
        string waiting = WaitingPath(path, save);
        if (!File.Exists(waiting) || ReadChanges(waiting) is not { } changes)
            return false;
        // First, since each may be as large as the history, and another program may hold that for long.
        foreach (string file in LeftBeside(path).Where(file => file != waiting))
            GameFiles.Drop(file);
        Change(path, changes);
        GameFiles.Drop(waiting);
        return true;
    }

    /// <summary>The files of saves that were not finished.</summary>
    public static string[] LeftBeside(string path) =>
        Directory.GetFiles(Path.GetDirectoryName(path)!, Path.GetFileName(path) + "*" + WaitingEnding + "*");

    /// <summary>Removes the changes of a save that has failed.</summary>
    public static void Drop(string path, DateTime save) => GameFiles.Drop(WaitingPath(path, save));

    private static string WaitingPath(string path, DateTime save) =>
        path + "." + save.Ticks.ToString(CultureInfo.InvariantCulture) + WaitingEnding;

    /// <returns>Null for a file that the disk has damaged.</returns>
    private static SaveReader? ReadChanges(string waiting)
    {
        try
        {
            return SaveFile.Read(waiting, ChangesTag);
        }
        catch (SaveFileException fault)
        {
            Debug.LogError($"{Path.GetFileName(waiting)} cannot be brought into its history: {fault.Message}");
            return null;
        }
    }

    /// <summary>Writes the changes into the history. If it is interrupted, it can be done again from the beginning.</summary>
    private static void Change(string path, SaveReader changes)
    {
        using var file = OpenWrite(path);
        long length = changes.Read<long>();
        file.SetLength(length);
        Span<byte> room = stackalloc byte[PieceSize];
        while (!changes.IsAtEnd)
        {
            file.Position = changes.Read<long>();
            var piece = room[..(int)Math.Min(PieceSize, length - file.Position)];
            changes.ReadBytes(piece);
            file.Write(piece);
        }
        GameFiles.FlushToDisk(file);
    }

    private static FileStream OpenWrite(string path)
    {
        try
        {
            return GameFiles.OpenWrite(path);
        }
        // It comes from a disc, or belongs to another user. A copy of it is ours.
        catch (UnauthorizedAccessException)
        {
            GameFiles.Copy(path, path);
            return GameFiles.OpenWrite(path);
        }
    }

    /// <summary>
    /// Whether the history on the disk is still the one that the game wrote. Another file may have taken its place, or the disk may be
    /// gone.
    /// </summary>
    public bool IsStillAt(string place) =>
        place == path && new FileInfo(path) is { Exists: true } file && file.Length == length && file.LastWriteTimeUtc == written;
}
