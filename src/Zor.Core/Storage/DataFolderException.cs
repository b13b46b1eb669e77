namespace Zor.Core;

/// <summary>The data folder cannot be used; the message is the line that people are shown.</summary>
public sealed class DataFolderException(string folder, string reason, Exception? inner = null)
    : Exception($"The game cannot write its files to {folder}: {reason}", inner)
{
    public string Folder { get; } = folder;

    public string Reason { get; } = reason;
}
