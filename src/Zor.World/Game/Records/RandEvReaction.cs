namespace Zor.World;

/// <summary>A consequence of the user's answer to an event.</summary>
public sealed record RandEvReaction(int type, List<int> playerIDs, RandEvReactionExInfo exInfo1, RandEvReactionExInfo exInfo2);
