namespace Zor.World;

/// <summary>
/// Checks at the end of each month whether players are content with their performances. The user's players are checked after each match.
/// </summary>
public sealed class ConcernsTriggerPlayerForm() : ConcernsTrigger(typeof(PlayerConcernPlayerForm))
{
    protected override List<short> GetClubs() => ClubList.BuildSelectedCountriesClubList().FindAll(club => !Game.IsUserClub(club));

    protected override List<PlayerData> GetPlayers(short clubID) => PlayersOf(clubID);
}
