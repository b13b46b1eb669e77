namespace Zor.World;

/// <remarks>A manager's way from job to job.</remarks>
public partial class ManagerData
{
    private const int WorthTelling = 7;
    private const int TierWorthTelling = 5;
    private const byte FreshConfidence = 50;

    /// <summary>Whether the world hears about him: only good managers of good clubs are news.</summary>
    public bool ShouldCreateMessage => Rating > WorthTelling && (ClubID == 0 || Game.clubData(ClubID)!.transferTier < TierWorthTelling);

    public void AdjustConfindence(int amount) => BoardConfidence = (byte)Math.Clamp(BoardConfidence + amount, 0, 100);

    /// <summary>Nobody but the user leads a club and a country. What he has announced at his last club, and his trouble there, are over.</summary>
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
