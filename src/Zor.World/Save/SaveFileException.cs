namespace Zor.World;

/// <summary>A save file is damaged or incomplete, or is not a save file.</summary>
public sealed class SaveFileException(string message, Exception? cause = null) : Exception(message, cause);
