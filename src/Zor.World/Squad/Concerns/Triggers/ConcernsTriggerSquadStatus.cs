namespace Zor.World;

/// <summary>Players think about their part in the squad also when a season begins.</summary>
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
