namespace Zor.World;

/// <summary>
/// Leads the user's club like a careful player who knows the game: buys players where the squad needs them, renews contracts in time, sells
/// spare players, signs a sponsor and builds.
/// </summary>
/// <remarks>Does only what the pages allow, but knows the true attributes of players, which a human user learns from scouts.</remarks>
public sealed partial class SensibleUser(Game game)
{
    private const double ShareForWorks = 0.4;
    private const double FullGround = 0.88;
    private const int BoysBelowTeam = 4;
    private const int MostPlayers = 34;

    /// <summary>The largest squad with players from the academy. It leaves room for players who are needed at once.</summary>
    private const int MostWithBoys = 29;

    private static readonly Facility[] Works = [Facility.ClubZone, Facility.Training, Facility.YouthAcademy, Facility.Scouting];

    private List<PlayerData> leftOut = [];

    public UserPurse Purse { get; } = new();

    public AcademyRecord Academy { get; } = new();

    /// <summary>Called with a description of every deal and building.</summary>
    public Action<string>? Decided { get; set; }

    /// <summary>Whether the user only signs a sponsor, and an investor where one comes, and does nothing else.</summary>
    public bool OnlySigns { get; set; }

    /// <summary>
    /// How many of his best players the user leaves out of the team. This imitates bad choices: results get worse although the squad stays
    /// good.
    /// </summary>
    public int LeftOut { get; set; }

    /// <summary>Cases in which the game was unfair to the user.</summary>
    public List<RunFinding> Findings { get; init; } = [];

    private static Club Club => Game.CurrentUserClubData!;

    private static TransfersController Market => TransfersController.GetInstance();

    /// <summary>How many seats the stadium lacks for the board's wish. Below 0 when it has more than enough.</summary>
    private double SeatsAskedFor =>
        game
            .ManagedClubProfile.ObjectivesList.ClubObjectives.OfType<FinancialObjective>()
            .Where(objective =>
                objective
                    is {
                        Completed: false,
                        Failed: false,
                        SubType: ClubObjectiveSubType.UpgradeStadiumCapacity
                            or ClubObjectiveSubType.UpgradeStadiumLong
                            or ClubObjectiveSubType.MaxStadiumCapacityShort
                            or ClubObjectiveSubType.MaxStadiumCapacityLong
                    }
            )
            .Select(objective => objective.AmountNeeded - Club.GetStadiumSize(Club.ID))
            .DefaultIfEmpty()
            .Max();

    /// <summary>Called at the end of each day; makes the decisions of the day.</summary>
    public void Act()
    {
        if (!OnlySigns)
        {
            LookForClub();
            AnswerBids();
        }
        LeaveOutTheBest();
        if (Game.CurrentUserClub!.CurrentSponsor.ID == 0)
            SignSponsor();
        if (game.IsCreateClubSave && game.ManagedClubProfile.CurInvestorObjective.Objective == null)
            TakeInvestor();
        if (OnlySigns)
            return;
        FillFirstTeam();
        if (Purse.IsEager)
            SpendAll();
        if (game.CurrentDate.DayOfWeek != DayOfWeek.Monday)
            return;
        RenewContracts();
        ListSpareMen();
        SignBoys();
        Academy.Look(new SquadPlan(Club));
        Buy();
        if (!Purse.IsEager)
            Build();
    }

    /// <summary>
    /// The best of the reserves who belongs in the first team: it has room for him, or he is better than the man whom it would miss least.
    /// </summary>
    public static PlayerData? BestOfReserves() =>
        Club
            .squad.playerData.Where(player =>
                !player.IsFirstTeam
                && (
                    Club.CheckMaxFirstTeam()
                    || Game.CurrentUserClub!.LeastNeeded(player.IsGoalKeeper) is { } least && least.DisplayRating < player.DisplayRating
                )
            )
            .MaxBy(player => player.DisplayRating);

    /// <summary>Makes room for those who have signed while the first team was full.</summary>
    private static void FillFirstTeam()
    {
        while (BestOfReserves() is { } best)
        {
            if (!Club.CheckMaxFirstTeam())
                Player.MoveToReserveTeamNewPlayer(Game.CurrentUserClub!.LeastNeeded(best.IsGoalKeeper)!.Id, best.Id);
            if (!best.SetFirstTeam())
                return;
        }
    }

    private void LeaveOutTheBest()
    {
        var best = Club.squad.ByDisplayRating.Select(entry => entry.Player).Where(player => !player.IsGoalKeeper).Take(LeftOut).ToList();
        foreach (var player in leftOut.Except(best))
            player.StatusInfo?.AbsentFromSquad = false;
        foreach (var player in best)
            player.StatusInfo?.AbsentFromSquad = true;
        leftOut = best;
    }

    /// <summary>Takes the investor whose objective is nearest to being met. All investors pay the same.</summary>
    private void TakeInvestor()
    {
        var offers = InvestorObjective.GenerateObjectives();
        var offer = Purse.IsEager ? offers[0] : offers.MaxBy(offer => offer.Objective!.GetPercentageCompletion())!;
        offer.Accept();
        Tell($"takes the money of {offer.InvestorName}: {offer.Objective!.GetTitle()}");
    }

    /// <summary>Signs the sponsor who pays most. Of equal offers, the one that pays at once.</summary>
    private static void SignSponsor()
    {
        Game.CurrentUserClub!.GenerateSponsors();
        if (Game.CurrentUserClub!.AvailableSponsors.MaxBy(offer => offer.PerSeasonAmount) is { } best)
            Game.CurrentUserClub!.SignSponsor(best);
    }

    /// <summary>Signs promising players from the academy, and others too while the board wants young players.</summary>
    private void SignBoys()
    {
        bool isAsked = game.ManagedClubProfile.ObjectivesList.ClubObjectives.Exists(objective =>
            objective
                is {
                    SubType: ClubObjectiveSubType.SignYoungPlayersShort or ClubObjectiveSubType.SignYoungPlayersLong,
                    Completed: false,
                    Failed: false
                }
        );
        foreach (
            var boy in game
                .g_youthManager.CurrentIntakePlayers.OrderByDescending(Promise)
                .TakeWhile(boy => isAsked || Promise(boy) >= Club.AverageRating - BoysBelowTeam)
                .ToList()
        )
        {
            if (Club.NumPlayers >= MostWithBoys || !YouthAcademy.CanSignPlayer())
                return;
            YouthAcademy.TrySignPlayer(boy);
            Academy.Take(boy);
            Tell($"{boy.Name} ({boy.RatingQuick} of {boy.SupposedPotential}, {boy.Age}) comes from the academy");
        }
        int Promise(PlayerData boy) =>
            game.g_youthManager.GetYouthPredictions(boy.Id) is { } range ? (range.LowerPotential + range.UpperPotential) / 2 : 0;
    }

    /// <summary>
    /// Orders one building at a time, the cheapest first, or a stand as large as the money allows when the stadium sells out. Seats that
    /// the board wants come first.
    /// </summary>
    private void Build()
    {
        if (
            SeatsAskedFor is > 0 and var seats
            && StadiumBuilder.FindSeats(seats) is { } asked
            && asked.Cost <= Purse.FreeMoney
            && StadiumBuilder.UpgradePiece(asked.Place, asked.Level)
        )
        {
            Tell($"rebuilds the {asked.Place} stand to level {asked.Level}, as the board wishes");
            return;
        }
        double limit = Purse.ToSpend * ShareForWorks;
        var plans = Works
            .Where(facility => !Facilities.IsFacilityInProgress(facility))
            .Select(facility => (Facility: facility, Next: Facilities.GetNextLevel(facility)))
            .Where(plan => plan.Next != null)
            .Select(plan => (plan.Facility, Next: plan.Next!, Cost: Facilities.GetNextLevelCost(plan.Facility, plan.Next!.Level)))
            .Where(plan => plan.Cost > 0 && plan.Cost < limit)
            .ToList();
        if (plans.Count > 0)
        {
            var (facility, next, cost) = plans.MinBy(plan => plan.Cost);
            Facilities.SetUpgradeInProgress(next, facility, cost);
            Tell($"builds {facility} {next.Level} for {cost:n0}");
        }
        if (game.g_StadiumUpgradeInProgress || StadiumBuilder.GetAverageAttendance(Club.ID) < FullGround * Club.GetStadiumSize(Club.ID))
            return;
        foreach (
            var piece in Stadium
                .yourStadium.Where(piece => piece.pieceLevel < Stadium.MAX_STAND_LEVEL)
                .OrderBy(piece => piece.pieceLevel)
                .ToList()
        )
        {
            int level = Stadium.MAX_STAND_LEVEL;
            while (level > piece.pieceLevel && StadiumBuilder.GetStandCost(piece, level) > Purse.ToSpend * ShareForWorks)
                level--;
            if (StadiumBuilder.UpgradePiece(piece.pieceLocation, level))
            {
                Tell($"rebuilds the {piece.pieceLocation} stand to level {level}");
                return;
            }
        }
    }

    private void Tell(FormattableString deed) =>
        Decided?.Invoke(
            string.Create(CultureInfo.InvariantCulture, $"{game.CurrentDate:yyyy-MM-dd} {Game.CurrentUserClub!.Balance:n0}: ")
                + FormattableString.Invariant(deed)
        );
}
