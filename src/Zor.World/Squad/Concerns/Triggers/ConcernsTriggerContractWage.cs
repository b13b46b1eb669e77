namespace Zor.World;

/// <summary>Once a year players think about their wages.</summary>
public sealed class ConcernsTriggerContractWage : ConcernsTrigger
{
    private const int RunEveryNDays = 365;

    protected override bool IsTriggerPoint => IsDue(RunEveryNDays);

    public override void RunConcernChecks(short clubID)
    {
        foreach (var player in PlayersWithoutLoans(clubID))
            player.Concerns.ContractWage.Process(player);
    }

    protected override void ProcessTriggerPoint() => AddToQueue(ClubList.BuildGlobalPlayableClubList(), RunEveryNDays);
}
