namespace Zor.World;

/// <summary>A saved list of club or league ids.</summary>
public sealed class ListShort : SavedList<short>;
