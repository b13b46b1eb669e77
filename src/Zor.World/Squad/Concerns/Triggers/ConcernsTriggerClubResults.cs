namespace Zor.World;

/// <summary>Once a week, as long as there are matches, players think about the table.</summary>
public sealed class ConcernsTriggerClubResults : ConcernsTrigger
{
    private const int RunEveryNDays = 7;

    protected override bool IsTriggerPoint => IsDue(RunEveryNDays) && Season.HasRemainingFixturesThisSeason();

    public override void RunConcernChecks(short clubID)
    {
        var data = new ClubResultsConcernData(clubID);
        foreach (var player in PlayersOf(clubID))
            player.Concerns.ClubResults.Process(player, data);
    }

    protected override void ProcessTriggerPoint() => AddToQueue(ClubList.BuildSelectedCountriesClubList(), RunEveryNDays);
}
