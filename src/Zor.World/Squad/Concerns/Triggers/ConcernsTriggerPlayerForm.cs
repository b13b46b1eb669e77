namespace Zor.World;

/// <summary>When a month is over players think about how they have played; the user's do so after each match.</summary>
public sealed class ConcernsTriggerPlayerForm : ConcernsTrigger
{
    protected override bool IsTriggerPoint => false;

    public override void RunConcernChecks(short clubID)
    {
        if (clubID != UserClub)
        {
            foreach (var player in PlayersOf(clubID))
                player.Concerns.PlayerForm.Process(player);
        }
        else if (clubID != 0 && PlayerConcernPlayerFormExtra.GetFixturesForChecks(clubID) is { Count: > 0 } fixtures)
        {
            foreach (var player in PlayersOf(clubID))
                player.ConcernsManagedClub?.PlayerFormExtra.Process(player, fixtures);
        }
    }

    protected override void ProcessTriggerPoint() =>
        AddToQueue(ClubList.BuildSelectedCountriesClubList().FindAll(club => club != UserClub), 0);
}
