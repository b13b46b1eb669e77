namespace Zor.Core;

/// <summary>The data folder cannot be used; the message is the one that the user sees.</summary>
public sealed class DataFolderException(string folder, string reason, Exception? inner = null)
    : Exception(
        Translation.GetText(IsHeldBy(inner) ? "start-file-held" : "start-folder-refused", ("Folder", folder), ("Reason", reason)),
        inner
    )
{
    public string Folder { get; } = folder;

    public string Reason { get; } = reason;

    /// <summary>Whether the only problem is that another program is using a file.</summary>
    public bool IsHeld => IsHeldBy(InnerException);

    private static bool IsHeldBy(Exception? fault) => fault != null && GameFiles.IsInUse(fault);
}
