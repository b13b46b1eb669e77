using System.Security.Cryptography;

namespace Zor.Desktop;

/// <summary>
/// The runtime's list of what a start has compiled, which the next start has compiled early. The runtime believes what it reads there and
/// ends with the first wrong name, so a list is read only if it is as it was written, and only once until a start has gone well.
/// </summary>
public sealed class StartList(string path)
{
    /// <summary>Of the file that holds the list's check sum. While it is missing, nobody reads the list.</summary>
    private const string SumEnding = ".sum";

    /// <summary>Leaves the list in its place only if it may be read now.</summary>
    /// <returns>False when it cannot be seen to, and nobody may read or write it.</returns>
    public bool Take()
    {
        try
        {
            bool isSound = IsSound();
            GameFiles.Delete(path + SumEnding);
            if (!isSound)
                GameFiles.Delete(path);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"This start does without {path}: {fault.Message}");
            return false;
        }
    }

    /// <summary>The start has gone well, and its list is written.</summary>
    public void Keep()
    {
        try
        {
            byte[] sum = SHA256.HashData(SmallFile.Read(path));
            WholeFile.Write(path + SumEnding, file => file.Write(sum));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"The next start does without {path}: {fault.Message}");
        }
    }

    private bool IsSound()
    {
        try
        {
            return SmallFile.Read(path + SumEnding).AsSpan().SequenceEqual(SHA256.HashData(SmallFile.Read(path)));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
