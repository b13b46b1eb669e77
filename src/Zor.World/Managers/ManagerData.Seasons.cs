namespace Zor.World;

/// <remarks>What happens to a manager at the end of a season: his reputation changes, and he may resign or retire.</remarks>
public partial class ManagerData
{
    private const int ManagerRetireAge = 70;
    private const int ManagerRetireBaseChance = 50;
    private const int ManagerRetireChanceIncrement = 10;
    private const int ManagerResignYears = 3;
    private const int ManagerResignBaseChance = 10;
    private const int ManagerResignBaseIncrement = 5;
    private const int RatingPositionChange = 2;
    private const int RatingChangeAmount = 1;

    /// <summary>The chance that a manager without a job gives up the profession within a year, in percent.</summary>
    private const int GivesUp = 15;

    private const int Worst = 1;
    private const int Best = 10;
    private const int Percent = 100;
    private const int DaysOfSeason = 180;

    private static Game Game => World.Game.GetInstance();

    /// <summary>The difference between the calendar years; the day does not count.</summary>
    private int YearsInJob => Game.CurrentDate.Year - CareerHistory.CareerEntries[^1].StartDate.Year;

    /// <summary>
    /// Whether the manager was there for most of the season, so that its result is his and not that of the one before him.
    /// </summary>
    private bool HasLedSeason => (Game.CurrentDate - CareerHistory.CareerEntries[^1].StartDate).Days > DaysOfSeason;

    /// <param name="expectedPos">The place that was expected of his club.</param>
    /// <param name="finishedPos">The final place of his club.</param>
    public void ProcessSeason(int expectedPos, int finishedPos)
    {
        AdjustRating(expectedPos - finishedPos);
        // The user's reputation changes like that of other managers, but he decides himself when he leaves.
        if (Id == ManagerController.UserManagerID)
            return;
        if (RetireThisSeason)
            Retire();
        else if (CheckRetireNextSeason())
            SetRetire();
        if (ResignThisSeason)
            Resign();
        else if (ClubID != 0 && CheckResignNextSeason())
            SetResign();
        HasMediaSpeculation = false;
        HasBoardMessage = false;
    }

    /// <summary>Ends the year of a manager who leads a national team and no club.</summary>
    public void GrowOlder()
    {
        if (CheckRetireNextSeason())
            Retire();
    }

    /// <summary>Ends the year of a manager without a job, who may retire. No club has to replace him.</summary>
    public void WaitForWork()
    {
        if (Age >= ManagerRetireAge || IsDrawn(GivesUp))
            Status = ManagerStatus.Retired;
    }

    /// <summary>Near the end of a season there may be rumours that a manager who has been at his club for long will resign.</summary>
    public void EndOfSeasonRumourCheck()
    {
        if (Status == ManagerStatus.EmployedSafe)
            CheckResignRumour();
    }

    /// <param name="better">How many places better than expected his club has finished.</param>
    private void AdjustRating(int better)
    {
        if (Math.Abs(better) < RatingPositionChange)
            return;
        Rating = (byte)Math.Clamp(Rating + Math.Sign(better) * RatingChangeAmount, Worst, Best);
        if (better > 0 && ShouldCreateMessage && HasLedSeason)
            MessageManager.ManagerImproved(Id, ClubID);
    }

    private bool CheckRetireNextSeason() =>
        Age >= ManagerRetireAge && IsDrawn(ManagerRetireBaseChance + ManagerRetireChanceIncrement * (Age - ManagerRetireAge));

    private void SetRetire()
    {
        RetireThisSeason = true;
        if (ClubID != 0 && ShouldCreateMessage)
            MessageManager.ManagerRetireAnnouncement(Id, ClubID);
    }

    private void Retire()
    {
        if (ClubID != 0 && ShouldCreateMessage)
            MessageManager.ManagerRetireFinal(Id, ClubID);
        Status = ManagerStatus.Retired;
        Game.InternationalController.ManagerController.Release(this);
        LeaveForGood();
        Game.g_ManagerController.RespawnManager(this);
    }

    private bool CheckResignNextSeason()
    {
        int years = YearsInJob;
        if (years < ManagerResignYears)
            return false;
        if (IsDrawn(ManagerResignBaseChance + ManagerResignBaseIncrement * (years - ManagerResignYears)))
            return true;
        if (HasMediaSpeculation && ShouldCreateMessage)
        {
            MessageManager.ManagerResignDenyRumour(Id, ClubID);
            HasMediaSpeculation = false;
        }
        return false;
    }

    private void SetResign()
    {
        ResignThisSeason = true;
        if (ShouldCreateMessage)
            MessageManager.ManagerResignAnnouncement(Id, ClubID);
    }

    private void Resign()
    {
        // If the manager has retired in the same hour, there was a message about it already.
        if (ClubID != 0 && ShouldCreateMessage)
            MessageManager.ManagerResignFinal(Id, ClubID);
        Status = ManagerStatus.Unemployed;
        LeaveForGood();
    }

    private void CheckResignRumour()
    {
        if (YearsInJob < ManagerResignYears || !ShouldCreateMessage)
            return;
        HasMediaSpeculation = true;
        MessageManager.ManagerResignRumour(Id, ClubID);
    }

    /// <summary>Leaves the club, which then looks for another manager.</summary>
    private void LeaveForGood()
    {
        short club = ClubID;
        LeaveClub();
        if (club != 0)
            Game.g_ManagerController.HiringScheduler.AddClubLookingForManager(club);
    }

    private static bool IsDrawn(int chance) => Game.Random.GetRand(0, Percent) < chance;
}
