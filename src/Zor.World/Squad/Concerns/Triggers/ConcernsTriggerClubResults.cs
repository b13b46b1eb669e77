namespace Zor.World;

/// <summary>Checks players' concerns about results as long as their league is played.</summary>
public sealed class ConcernsTriggerClubResults() : ConcernsTrigger(typeof(PlayerConcernClubResults))
{
    protected override bool IsTriggerPoint => base.IsTriggerPoint && Season.HasRemainingFixturesThisSeason();

    protected override int DaysToProcess => RunEveryNDays;

    public override void RunConcernChecks(short clubID)
    {
        var data = new ClubResultsConcernData(clubID);
        foreach (var player in PlayersOf(clubID))
            player.Concerns.ClubResults.Process(player, data);
    }

    protected override List<short> GetClubs() => ClubList.BuildSelectedCountriesClubList();
}
