namespace Zor.World;

/// <summary>Sends a player with a worry to the user.</summary>
[Pending("Decision events: players keep their worries to themselves.")]
public static class PlayerConcernEventFactory
{
    public static void CreateConcernEvent(PlayerConcern concern, int playerID) => DebugZor.Log($"Player {playerID} is concerned: {concern.PlayerConcernType}.");
}
