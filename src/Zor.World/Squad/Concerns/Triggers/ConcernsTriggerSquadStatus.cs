namespace Zor.World;

/// <summary>Checks whether players accept their squad status, also at the beginning of a season.</summary>
public sealed class ConcernsTriggerSquadStatus() : ConcernsTrigger(typeof(PlayerConcernSquadStatus))
{
    private const int DaysBeforeManagedClubValid = 21;
    private const int MaxManagedClubIncreases = 2;

    protected override bool IsTriggerPoint => base.IsTriggerPoint || Season.IsFirstDayOfNewSeason();

    protected override int DaysToProcess => 0;

    public override void RunConcernChecks(short clubID)
    {
        if (!Game.IsUserClub(clubID))
            base.RunConcernChecks(clubID);
        else if (Today >= Game.GetInstance().StartDate.AddDays(DaysBeforeManagedClubValid))
            Ask(GetPlayers(clubID), MaxManagedClubIncreases);
    }
}
