namespace Zor.World;

/// <summary>The seasons that an association has finished.</summary>
public sealed class AssociationSeasonLogList : SavedList<SeasonLog>;
