namespace Zor.World;

/// <summary>Once a year players think about whether they fit their club.</summary>
public sealed class ConcernsTriggerColourCode : ConcernsTrigger
{
    private const int RunEveryNDays = 365;

    protected override bool IsTriggerPoint => IsDue(RunEveryNDays);

    public override void RunConcernChecks(short clubID)
    {
        foreach (var player in PlayersOf(clubID))
            player.Concerns.ColourCode.Process(player);
    }

    protected override void ProcessTriggerPoint() => AddToQueue(ClubList.BuildGlobalPlayableClubList(), IsFirstTime ? 0 : RunEveryNDays);
}
