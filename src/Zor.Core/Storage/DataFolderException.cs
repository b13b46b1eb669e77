namespace Zor.Core;

/// <summary>The data folder cannot be used; the message is the line that people are shown.</summary>
public sealed class DataFolderException(string folder, string reason, Exception? inner = null)
    : Exception(Translation.GetText("start-folder-refused", ("Folder", folder), ("Reason", reason)), inner)
{
    public string Folder { get; } = folder;

    public string Reason { get; } = reason;
}
