namespace Zor.Core;

/// <summary>Reads small files of the game. A large file cannot be one of them, and is refused.</summary>
public static class SmallFile
{
    private const int Most = 64 << 20;

    /// <exception cref="IOException">The file is too large, or cannot be read.</exception>
    /// <exception cref="UnauthorizedAccessException">The user has no right to it, or it is a folder.</exception>
    public static byte[] Read(string path) =>
        new FileInfo(path) is { Exists: true, Length: > Most } file
            ? throw new IOException($"{file.Length} bytes are too many.")
            : GameFiles.ReadAllBytes(path);
}
