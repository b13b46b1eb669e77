namespace Zor.World;

/// <summary>Everybody thinks about whether he fits his club, also who is only on loan there.</summary>
public sealed class ConcernsTriggerColourCode() : ConcernsTrigger(typeof(PlayerConcernColourCode))
{
    protected override List<PlayerData> GetPlayers(short clubID) => PlayersOf(clubID);
}
