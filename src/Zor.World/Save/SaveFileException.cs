namespace Zor.World;

/// <summary>A file of a save is damaged, cut or none at all.</summary>
public sealed class SaveFileException(string message, Exception? cause = null) : Exception(message, cause);
