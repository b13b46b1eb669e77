namespace Zor.World;

/// <summary>A saved list of texts.</summary>
public sealed class ListString : SavedList<string>;
