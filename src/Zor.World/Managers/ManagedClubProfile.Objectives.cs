namespace Zor.World;

/// <remarks>What the board asks of the user, and how it trusts him.</remarks>
public sealed partial class ManagedClubProfile
{
    private const int MonthsBeforeReview = 3;
    private const int MidSeasonGames = 19;

    /// <summary>A board that keeps its manager for another season begins it anew with him.</summary>
    private const int TrustOfWhoStays = 50;

    public ClubConfidence CurrentClubConfidence { get; set; } = new();

    /// <summary>What the backer of a club of the user's own asks besides.</summary>
    public InvestorObjective CurInvestorObjective { get; set; } = new();

    public SeasonObjective SeasonObjective { get; set; }

    public ClubObjectivesList ObjectivesList { get; set; } = new();

    /// <summary>What the backer asks, if there is one, and then what the board does.</summary>
    public IEnumerable<ClubObjectivesData> AllObjectives => CurInvestorObjective.Objectives.ClubObjectives.Concat(Objectives);

    /// <summary>Set until the user has looked at them.</summary>
    public bool HasNewObjectives { get; set; }

    public double ManagerRating => CurrentClubConfidence.GetManagerRating();

    private static bool WasPromoted =>
        Season
            .GetSeasonLog(Game.CurrentUserClubData!.AssociationID, Season.GetPreviousSeasonID(Season.GetCurrentSeasonID()))
            ?.Leagues.Exists(league => league.PromotedClubs.Contains(Game.CurrentUserClubData!.ID)) == true;

    private List<ClubObjectivesData> Objectives => ObjectivesList.ClubObjectives;

    /// <summary>The board watches for three months before it judges.</summary>
    public void SetBoardConfidenceDate(DateTime date) => CurrentClubConfidence.BoardConfidenceMonth = date.AddMonths(MonthsBeforeReview);

    /// <summary>A club of the user's own has a backer instead of a board, until two seasons are over.</summary>
    public static bool CanCreateObjectives() => !Game.GetInstance().IsCreateClubSave || Game.GetInstance().NumSeasonsPlayedThisSave > 1;

    /// <summary>A new season: what is done or out of time goes, and the board asks for more.</summary>
    public void ResetObjectives()
    {
        if (!CanCreateObjectives())
            return;
        int year = Season.GetStartYear(Season.GetCurrentSeasonID());
        var hopes = Objectives.Count > 0 ? SeasonObjective : SeasonObjective.BattleRelegation;
        CurrentClubConfidence.ForgetSeason(Objectives);
        CurrentClubConfidence.BoardConfidence = Math.Max(CurrentClubConfidence.BoardConfidence, TrustOfWhoStays);
        Objectives.RemoveAll(objective => objective.Completed || objective.Failed || objective.EndSeasonID <= year);
        SetObjectives();
        if (SeasonObjective > hopes && !WasPromoted)
            CurrentClubConfidence.HopeForLess(SeasonObjective - hopes);
    }

    public void UpdateCurrentObjectiveProgress()
    {
        foreach (var objective in AllObjectives)
            objective.UpdateObjectiveProgress(false);
    }

    public void CheckAllObjectives()
    {
        foreach (var objective in AllObjectives)
            objective.CheckObjectiveComplete();
    }

    /// <summary>What an investor has had built he sees at once.</summary>
    public void CheckInvestorsBuilding()
    {
        if (CurInvestorObjective.Objective is FinancialObjective)
            CurInvestorObjective.Judge(isSeasonOver: false);
    }

    /// <summary>A side he judges when its season is over, and before anybody leaves it.</summary>
    public void CheckInvestorObjective() => CurInvestorObjective.Judge(isSeasonOver: true);

    public void CheckObjectiveProgress(ClubObjectiveSubType subtype) => Find(subtype)?.CheckObjectiveComplete();

    public void CheckFinancialSeasonEndObjectives()
    {
        CheckObjectiveProgress(ClubObjectiveSubType.ReduceWage);
        CheckObjectiveProgress(ClubObjectiveSubType.MaintainWage);
        CheckObjectiveProgress(ClubObjectiveSubType.Profit);
        CheckObjectiveProgress(ClubObjectiveSubType.ProfitMaintain);
    }

    public void CheckClubZoneObjectives()
    {
        CheckObjectiveProgress(ClubObjectiveSubType.ClubZoneUpgrade);
        CheckObjectiveProgress(ClubObjectiveSubType.ClubZoneUpgradeLong);
        CheckObjectiveProgress(ClubObjectiveSubType.MaxClubZoneLong);
    }

    /// <summary>Somebody young has signed.</summary>
    public void CheckSignPlayersObjectives()
    {
        CheckSignPlayersObjective(ClubObjectiveSubType.SignYoungPlayersShort);
        CheckSignPlayersObjective(ClubObjectiveSubType.SignYoungPlayersLong);
    }

    public void CheckSignPlayersObjective(ClubObjectiveSubType subType) => Advance(subType, 1);

    public void CheckFacilityObjectives(ClubObjectiveSubType subType) => Advance(subType, 1);

    public void CheckPlayerRatingObjective(ClubObjectiveSubType subType, int increase) => Advance(subType, increase);

    public bool HasLongTermCompObjective() => HasLongTerm(ClubObjectiveType.Comp);

    public bool HasLongTermFinanceObjective() => HasLongTerm(ClubObjectiveType.Financial);

    public bool HasLongTermGrowthObjective() => HasLongTerm(ClubObjectiveType.Growth);

    /// <summary>In the middle of a season the board asks only for a place, and towards its end for nothing.</summary>
    private void SetObjectivesOfNewJob()
    {
        var game = Game.GetInstance();
        var club = Game.CurrentUserClubData!;
        Objectives.Clear();
        if (game.CurrentDate.Month == Association.GetTopDivision(club.AssociationID)?.SeasonOneStart)
        {
            SetObjectives();
            return;
        }
        SeasonObjective = ClubObjectives.SetSeasonObjective();
        if (club.NumberOfLeagueGamesPlayed <= MidSeasonGames)
            Objectives.AddRange(ClubObjectives.PopulateMidSeasonObjectives(SeasonObjective).ClubObjectives);
    }

    private void SetObjectives()
    {
        SeasonObjective = ClubObjectives.SetSeasonObjective();
        // Who is to go up, or has gone, need not stay where he is.
        Objectives.RemoveAll(objective =>
            objective is CompClubObjective { SubType: ClubObjectiveSubType.MaintainLeagueStatus } stay
            && (stay.CompID != Game.CurrentUserClubData!.LeagueID || SeasonObjective <= SeasonObjective.Playoffs)
        );
        Objectives.AddRange(ClubObjectives.PopulateClubObjectives(SeasonObjective).ClubObjectives);
    }

    private ClubObjectivesData? Find(ClubObjectiveSubType subType) => Objectives.Find(objective => objective.SubType == subType);

    private bool HasLongTerm(ClubObjectiveType type) =>
        Objectives.Exists(objective => objective.Length == ClubObjectiveLength.Long && objective.ObjType == type);

    private void Advance(ClubObjectiveSubType subType, int amount)
    {
        if (Find(subType) is not GrowthObjective objective)
            return;
        objective.CurrentAmount += amount;
        objective.CheckObjectiveComplete();
    }
}
