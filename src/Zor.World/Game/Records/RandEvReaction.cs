namespace Zor.World;

/// <summary>What follows from a decision event.</summary>
public sealed record RandEvReaction(int type, List<int> playerIDs, RandEvReactionExInfo exInfo1, RandEvReactionExInfo exInfo2);
