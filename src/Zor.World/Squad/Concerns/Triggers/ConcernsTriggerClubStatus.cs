namespace Zor.World;

/// <summary>Once a month players think about whether their club is big enough for them.</summary>
public sealed class ConcernsTriggerClubStatus : ConcernsTrigger
{
    private const int RunEveryNDays = 30;

    protected override bool IsTriggerPoint => IsDue(RunEveryNDays);

    public override void RunConcernChecks(short clubID)
    {
        var data = new ClubStatusConcernData(clubID);
        foreach (var player in PlayersWithoutLoans(clubID))
            player.Concerns.ClubStatus.Process(player, data);
    }

    protected override void ProcessTriggerPoint() => AddToQueue(ClubList.BuildGlobalPlayableClubList(), IsFirstTime ? 0 : RunEveryNDays);
}
