namespace Zor.World;

/// <summary>A saved list of whole numbers.</summary>
public sealed class ListInt : SavedList<int>;
