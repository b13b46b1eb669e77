namespace Zor.World;

/// <remarks>What a season does to a manager: he rises or falls, grows tired of his club or too old for any.</remarks>
public partial class ManagerData
{
    private const int ManagerRetireAge = 67;
    private const int ManagerRetireBaseChance = 50;
    private const int ManagerRetireChanceIncrement = 10;
    private const int ManagerResignYears = 3;
    private const int ManagerResignBaseChance = 10;
    private const int ManagerResignBaseIncrement = 5;
    private const int RatingPositionChange = 2;
    private const int RatingChangeAmount = 1;
    private const int PlacesThatShine = 4;

    /// <summary>In percent, how many of those without work find another trade within a year.</summary>
    private const int GivesUp = 15;

    private const int Worst = 1;
    private const int Best = 10;
    private const int Percent = 100;
    private const int DaysOfSeason = 180;

    private static Game Game => World.Game.GetInstance();

    /// <summary>In calendar years, whatever the day.</summary>
    private int YearsInJob => Game.CurrentDate.Year - CareerHistory.CareerEntries[^1].StartDate.Year;

    /// <summary>The season that ends is his work, not that of the man before him.</summary>
    private bool HasLedSeason => (Game.CurrentDate - CareerHistory.CareerEntries[^1].StartDate).Days > DaysOfSeason;

    /// <param name="expectedPos">Where his club was expected to end.</param>
    /// <param name="finishedPos">Where it has ended.</param>
    public void ProcessSeason(int expectedPos, int finishedPos)
    {
        AdjustRating(expectedPos - finishedPos, finishedPos);
        // The user makes his name as all others do, but decides himself when he goes.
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

    /// <param name="better">By how many rounds his country has come further than expected.</param>
    public void MakeName(int better) => Rating = (byte)Math.Clamp(Rating + Math.Sign(better) * RatingChangeAmount, Worst, Best);

    /// <summary>The year of a manager who leads a country and no club.</summary>
    public void GrowOlder()
    {
        if (CheckRetireNextSeason())
            Retire();
    }

    /// <summary>A year without work. Who gives up leaves no post behind, so that nobody has to follow him.</summary>
    public void WaitForWork()
    {
        if (Age >= ManagerRetireAge || IsDrawn(GivesUp))
            Status = ManagerStatus.Retired;
    }

    /// <summary>When the season nears its end, the papers wonder about those who have been at their club for long.</summary>
    public void EndOfSeasonRumourCheck()
    {
        if (Status == ManagerStatus.EmployedSafe)
            CheckResignRumour();
    }

    /// <param name="better">By how many places his club has done better than expected.</param>
    /// <param name="place">Where it has ended.</param>
    private void AdjustRating(int better, int place)
    {
        if (Math.Abs(better) < RatingPositionChange)
            return;
        Rating = (byte)Math.Clamp(Rating + Math.Sign(better) * RatingChangeAmount, Worst, Best);
        if (ShouldCreateMessage && HasLedSeason && IsFineSeason(better, place))
            MessageManager.ManagerImproved(Id, ClubID);
    }

    /// <summary>A title, or so many places more that everybody has noticed; never a season that sends the club down.</summary>
    private bool IsFineSeason(int better, int place) =>
        better > 0
        && (place == 1 || better >= PlacesThatShine)
        && World.Game.clubData(ClubID) is { } club
        && place <= club.LeagueNumTeams - club.League.NumRelegated;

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
        // Who has retired in the same hour has said goodbye already.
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

    /// <summary>His club needs somebody else.</summary>
    private void LeaveForGood()
    {
        short club = ClubID;
        LeaveClub();
        if (club != 0)
            Game.g_ManagerController.HiringScheduler.AddClubLookingForManager(club);
    }

    private static bool IsDrawn(int chance) => Game.Random.GetRand(0, Percent) < chance;
}
