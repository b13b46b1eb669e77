/*
 * Leads the user's club through its days and compares its money with its books. The constructor
 * puts club and profile into the game; the caller then runs the methods named after the hours, and
 * HealthCheck, day by day. Problems are not thrown but gathered as dated findings until
 * TakeFindings hands them over.
 */
namespace Zor.World;

/// <summary>The user's club in a career without matches: its days, its seasons, and whether its books add up.</summary>
[Pending("The calendar: the user's club is led through the year at the usual hours, and nobody renews its contracts.")]
public sealed class UserClubCalendar
{
    private const int DaysOfWeek = 7;
    private const int ObjectiveReward = 1000;
    private const double SmallestCoin = 1;

    private readonly Game game;
    private readonly List<string> findings = [];
    /// <summary>
    /// Rewards for these belong to the books of the season that has just begun, so CheckBooks adds
    /// them a year later.
    /// </summary>
    private int objectivesPaidAtStart;

    /// <summary>Puts the user in charge of a club on the first day of the career.</summary>
    public UserClubCalendar(Game game, short clubId)
    {
        this.game = game;
        var first = Association.GetFirstSeasonDetails(Club.GetAssociationID(clubId));
        game.g_season.SeasonID = first.SeasonID;
        game.g_season.seasonIdStringManager.AddEntry(first.SeasonID);
        // User reads the game's managed club, so this has to stand before User.Init.
        game.managedClub = [new ManagedClub()];
        User.Init(clubId, null, false);
        game.ManagedClubProfile = new ManagedClubProfile(clubId);
        game.ManagedClubProfile.Begin();
    }


    private ManagedClub User => game.CurrentManagedClub;

    private ManagedClubProfile Profile => game.ManagedClubProfile;

    /// <summary>What was wrong since the last call.</summary>
    public List<string> TakeFindings()
    {
        // Copied before the clearing, or the caller would get an emptied list.
        List<string> found = [.. findings];
        findings.Clear();
        return found;
    }

    public void Midnight()
    {
        User.UpdateBalanceLog();
        if (!User.ShouldPaySponsorMoney())
            return;
        User.PaySponsorMoney();
        if (User.CurrentSponsor.PaymentMethod == Sponsor.PaymentType.Annual)
            MessageManager.SponsorDealSecondSeason(User.CurrentSponsor.ID, User.GetAnnualSponsorMoney());
    }

    public void AfterMidnight()
    {
        var today = game.CurrentDate;
        // The season turns before the weekly sheet is written, so CheckBooks sees no week of the
        // new season.
        if (today.Day == 1 && today.Month == Association.GetTopDivision(User.AssociationID)!.SeasonOneStart)
            BeginSeason();
        if (today.Day == 1)
            Profile.CurrentClubConfidence.CalculateBoardConfidenceMonthly();
        // Needs a Saturday and seven full days: after a sheet on a Wednesday, the Saturday three
        // days later is passed over, and the next comes after ten.
        if (today.DayOfWeek != DayOfWeek.Saturday || (today - game.BalanceSheetTime).Days < DaysOfWeek)
            return;
        game.BalanceSheetTime = today;
        User.WeeklyBalanceSheetUpdate();
    }

    public void Morning()
    {
        User.CreatePlayerContractWarnings();
        User.SendPlayerRetirementWarningMessages();
    }

    public void HealthCheck()
    {
        var squad = Game.CurrentUserClubData!.squad;
        squad.HealthCheck();
        // Counted after the squad's own check, so a finding shows what that left short.
        var own = squad.playerData.FindAll(player => !player.IsOnLoan);
        int keepers = own.Count(player => player.IsGoalKeeper);
        if (own.Count < PlayerSquad.MinSquadSize || keepers < PlayerSquad.RequiredMinKeepers)
            Find($"the user's squad has {own.Count} players of its own and {keepers} keepers");
    }

    private void BeginSeason()
    {
        // Has to come first, before NewSeason and before objectivesPaidAtStart is overwritten.
        CheckBooks();
        string season = Season.GetCurrentSeasonID();
        game.g_season.SeasonID = season;
        game.g_season.seasonIdStringManager.AddEntry(season);
        User.NewSeason();
        int before = CompletedObjectives();
        Profile.CheckAllObjectives();
        // With 2 completed before the check and 5 after it, 3 are kept.
        objectivesPaidAtStart = CompletedObjectives() - before;
        Profile.InitNewSeason();
    }

    /// <summary>Whatever is in the till has to stand in the books, but for what the rules pay or enter only there.</summary>
    private void CheckBooks()
    {
        // Hospitality is in the books but not in the till, and rewards the other way round. A
        // start of 1,000,000, income of 300,000 with 20,000 hospitality, outgoings of 250,000 and
        // 4 objectives make 1,034,000 due.
        double income = User.BalanceSheet.Sum(week => week.TotalIncome - week.Hospitality);
        double due = User.StartBalance + income - User.BalanceSheet.Sum(week => week.TotalOutgoings)
            + ObjectiveReward * (objectivesPaidAtStart + CompletedObjectives());
        if (Math.Abs(User.Balance - due) > SmallestCoin)
            Find($"the user's club has {User.Balance:n0}, and by its books {due:n0}");
    }

    private int CompletedObjectives() => Profile.ObjectivesList.ClubObjectives.Count(objective => objective.Completed);

    private void Find(string finding) => findings.Add($"{game.CurrentDate:yyyy-MM-dd}: {finding}");
}
