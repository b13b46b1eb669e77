namespace Zor.World;

/// <summary>The attribute history of one of the user's players.</summary>
public sealed class ManagedAttributesList : SavedList<ManagedAttributes>;
