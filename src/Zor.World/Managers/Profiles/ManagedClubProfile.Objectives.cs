namespace Zor.World;

/// <remarks>The board's objectives for the user, and its trust in him.</remarks>
public sealed partial class ManagedClubProfile
{
    private const int MonthsBeforeReview = 3;
    private const int MidSeasonGames = 19;

    /// <summary>For how many seasons a club that the user has founded has an investor instead of a board.</summary>
    private const int SeasonsOfInvestor = 2;

    public ClubConfidence CurrentClubConfidence { get; set; } = new();

    /// <summary>The objective of the investor, if the user has founded his club.</summary>
    public InvestorObjective CurInvestorObjective { get; set; } = new();

    public SeasonObjective SeasonObjective { get; set; }

    public ClubObjectivesList ObjectivesList { get; set; } = new();

    /// <summary>The investor's objectives, if there are any, followed by the board's.</summary>
    public IEnumerable<ClubObjectivesData> AllObjectives => CurInvestorObjective.Objectives.ClubObjectives.Concat(Objectives);

    /// <summary>Whether there are objectives that the user has not looked at yet.</summary>
    public bool HasNewObjectives { get; set; }

    public double ManagerRating => CurrentClubConfidence.GetManagerRating();

    private List<ClubObjectivesData> Objectives => ObjectivesList.ClubObjectives;

    /// <summary>Sets the date from which the board judges the user: three months after the given one.</summary>
    public void SetBoardConfidenceDate(DateTime date) => CurrentClubConfidence.BoardConfidenceMonth = date.AddMonths(MonthsBeforeReview);

    /// <summary>
    /// Whether there is a board, which sets objectives and judges the user. A club that he has founded has an investor instead at first.
    /// </summary>
    public static bool CanCreateObjectives() => HasBoardAfter(Game.GetInstance().NumSeasonsPlayedThisSave);

    /// <summary>Whether a club that the user has founded has had no board until now.</summary>
    public bool IsBoardNew => Game.GetInstance().IsCreateClubSave && CanCreateObjectives() && Objectives.Count == 0;

    /// <param name="seasons">How many seasons of the career are over.</param>
    public static bool HasBoardAfter(int seasons) => !Game.GetInstance().IsCreateClubSave || seasons >= SeasonsOfInvestor;

    /// <summary>Removes the objectives that were met, missed or have run out, and adds those for the new season.</summary>
    public void ResetObjectives()
    {
        if (!CanCreateObjectives())
            return;
        int year = Season.GetStartYear(Season.GetCurrentSeasonID());
        CurrentClubConfidence.ForgetSeason(Objectives);
        Objectives.RemoveAll(objective => objective.Completed || objective.Failed || objective.EndSeasonID <= year);
        SetObjectives();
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

    /// <summary>Checks whether the building that the investor wants is finished. This can happen at any time.</summary>
    public void CheckInvestorsBuilding() => (CurInvestorObjective.Objective as FinancialObjective)?.CheckObjectiveComplete();

    /// <summary>Checks the investor's objective for the team. This happens at the end of the season, before players leave.</summary>
    public void CheckInvestorObjective() => CurInvestorObjective.Objective?.CheckObjectiveComplete();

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

    /// <summary>Checks the objectives for young players after one has signed.</summary>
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

    /// <summary>
    /// Sets the objectives when the user takes over a club. In the middle of a season there is only one for the final place, and near its
    /// end none.
    /// </summary>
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
        // A club that was promoted, or should be, no longer needs the objective of staying in its league.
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
