namespace Zor.Core;

/// <summary>Another program of the game is using the data folder; the message is the one that the user sees.</summary>
public sealed class FolderInUseException(string folder) : Exception(Translation.GetText("start-folder-in-use", ("Folder", folder)));
