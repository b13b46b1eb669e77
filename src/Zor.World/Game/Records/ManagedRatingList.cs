namespace Zor.World;

/// <summary>The rating history of one of the user's players.</summary>
public sealed class ManagedRatingList : SavedList<ManagedRating>;
