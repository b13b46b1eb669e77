namespace Zor.World;

/// <remarks>How a manager changes jobs.</remarks>
public partial class ManagerData
{
    private const int WorthTelling = 7;
    private const int TierWorthTelling = 5;
    private const byte FreshConfidence = 50;

    /// <summary>Whether there are messages about the manager: only good managers of good clubs are news.</summary>
    public bool ShouldCreateMessage => Rating > WorthTelling && (ClubID == 0 || Game.clubData(ClubID)!.transferTier < TierWorthTelling);

    public void AdjustConfindence(int amount) => BoardConfidence = (byte)Math.Clamp(BoardConfidence + amount, 0, 100);

    /// <summary>
    /// Begins a job at a club. Plans to resign and trouble at the last club are forgotten. Managers other than the user give up their
    /// national team.
    /// </summary>
    public void StartJob(short clubID)
    {
        ResignThisSeason = false;
        GamesInTrouble = 0;
        if (Id != ManagerController.UserManagerID)
            Game.GetInstance().InternationalController.ManagerController.Release(this);
        Status = ManagerStatus.EmployedSafe;
        ClubID = clubID;
        BoardConfidence = FreshConfidence;
        CareerHistory.CareerEntries.Add(new CareerEntry(clubID, Game.GetInstance().CurrentDate, Game.GetInstance().g_season.SeasonID));
    }

    public void LeaveClub()
    {
        if (ClubID == 0)
            return;
        if (CareerHistory.CareerEntries is { Count: > 0 } jobs)
            jobs[^1].EndDate = Game.GetInstance().CurrentDate;
        Game.clubData(ClubID)!.ManagerID = ManagerList.Vacant;
        ClubID = 0;
    }

    public void Sacked()
    {
        Status = ManagerStatus.Unemployed;
        LeaveClub();
    }
}
