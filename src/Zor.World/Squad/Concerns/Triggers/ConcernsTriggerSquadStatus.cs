namespace Zor.World;

/// <summary>Every month and with each season players think about their part in the squad.</summary>
public sealed class ConcernsTriggerSquadStatus : ConcernsTrigger
{
    private const int RunEveryNDays = 30;
    private const int DaysBeforeManagedClubValid = 21;
    private const int MaxManagedClubIncreases = 2;

    protected override bool IsTriggerPoint => IsDue(RunEveryNDays) || Season.IsFirstDayOfNewSeason();

    public override void RunConcernChecks(short clubID)
    {
        if (clubID != UserClub)
        {
            foreach (var player in PlayersWithoutLoans(clubID))
                player.Concerns.ContractSquadStatus.Process(player);
        }
        else if (Today >= Game.GetInstance().StartDate.AddDays(DaysBeforeManagedClubValid))
        {
            ProcessUntilWorse(
                PlayersWithoutLoans(clubID),
                MaxManagedClubIncreases,
                own => own.ContractSquadStatusExtra,
                (concern, player) => concern.Process(player)
            );
        }
    }

    protected override void ProcessTriggerPoint() => AddToQueue(ClubList.BuildGlobalPlayableClubList(), 0);
}
