using System.Security.Cryptography;

namespace Zor.Desktop;

/// <summary>
/// The runtime's list of the methods that the last start compiled, which the next start compiles early. A single wrong name in it ends the
/// game. So the list is read only if its check sum is right, and only once until a start has gone well.
/// </summary>
public sealed class StartList(string path)
{
    /// <summary>The ending of the file that holds the list's check sum. While that file is missing, the list is not read.</summary>
    private const string SumEnding = ".sum";

    /// <summary>Prepares the list for this start, and deletes it if it must not be read.</summary>
    /// <returns>False when the files cannot be changed. The list must then be neither read nor written.</returns>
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

    /// <summary>Marks the list as sound, once the start has gone well and the list is written.</summary>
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
