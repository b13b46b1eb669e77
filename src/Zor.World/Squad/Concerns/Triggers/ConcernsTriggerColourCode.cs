namespace Zor.World;

/// <summary>Checks whether players suit their club, including those on loan there.</summary>
public sealed class ConcernsTriggerColourCode() : ConcernsTrigger(typeof(PlayerConcernColourCode))
{
    protected override List<PlayerData> GetPlayers(short clubID) => PlayersOf(clubID);
}
