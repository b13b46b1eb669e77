namespace Zor.World;

/// <summary>When a month is over players think about how they have played; the user's do so after each match.</summary>
public sealed class ConcernsTriggerPlayerForm() : ConcernsTrigger(typeof(PlayerConcernPlayerForm))
{
    protected override List<short> GetClubs() => ClubList.BuildSelectedCountriesClubList().FindAll(club => !Game.IsUserClub(club));

    protected override List<PlayerData> GetPlayers(short clubID) => PlayersOf(clubID);
}
