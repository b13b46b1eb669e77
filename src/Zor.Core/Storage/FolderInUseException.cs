namespace Zor.Core;

/// <summary>Another program of the game works in the data folder; the message is the line that people are shown.</summary>
public sealed class FolderInUseException(string folder) : Exception(Translation.GetText("start-folder-in-use", ("Folder", folder)));
