namespace Zor.World.Tests;

/// <summary>Every kind of objective can be reached and missed.</summary>
[Collection(ProcessWide.Name)]
public sealed class ObjectiveTests : IDisposable
{
    private const short Own = 1;
    private const short Other = 2;
    private const short League = 1;
    private const int Ground = 5;
    private const int Cup = 3;

    private static readonly DateTime Start = new(2023, 7, 20);

    /// <summary>For each objective, a season in which it is missed, and one in which it is reached.</summary>
    private static readonly Dictionary<ClubObjectiveSubType, (Action<ObjectiveTests> Miss, Action<ObjectiveTests> Reach)> Seasons = new()
    {
        [ClubObjectiveSubType.WinLeagueShort] = (t => t.Title(Other), t => t.Title(Own)),
        [ClubObjectiveSubType.WinLeagueLong] = (t => t.Title(Other), t => t.Title(Own)),
        [ClubObjectiveSubType.FinishTopPercent] = (t => t.Table(Other, Own), t => t.Table(Own, Other)),
        [ClubObjectiveSubType.PlayOffsShort] = (t => t.Table(Other, Own), t => t.Table(Own, Other)),
        [ClubObjectiveSubType.PlayOffsLong] = (t => t.Table(Other, Own), t => t.Table(Own, Other)),
        [ClubObjectiveSubType.PromotedShort] = (t => t.Table(Other, Own), t => t.Table(Own, Other).PromotedClubs[0] = Own),
        [ClubObjectiveSubType.PromotedLong] = (t => t.Table(Other, Own), t => t.Table(Own, Other).PromotedClubs[0] = Own),
        [ClubObjectiveSubType.WinContComp] = (t => t.ContinentalTitle(Other), t => t.ContinentalTitle(Own)),
        [ClubObjectiveSubType.QualifyCont] = (_ => { }, t => t.Game.g_competitions[Cup].ClubIDs.Add(Own)),
        [ClubObjectiveSubType.AvoidRelegation] = (t => t.Table(Other, Own).RelegatedClubs[0] = Own, t => t.Table(Other, Own)),
        [ClubObjectiveSubType.MaintainLeagueStatus] = (t => t.Table(Other, Own).RelegatedClubs[0] = Own, t => t.Table(Other, Own)),
        [ClubObjectiveSubType.ReduceWage] = (_ => { }, t => t.Wages(80)),
        [ClubObjectiveSubType.MaintainWage] = (t => t.Wages(1_000_000), t => t.Wages(0)),
        [ClubObjectiveSubType.Profit] = (t => t.Books(109, 100), t => t.Books(110, 100)),
        [ClubObjectiveSubType.ProfitMaintain] = (t => t.Books(0, 100), t => t.Books(300, 100)),
        [ClubObjectiveSubType.UpgradeStadiumCapacity] = (t => t.Seats(21_999), t => t.Seats(22_000)),
        [ClubObjectiveSubType.UpgradeStadiumLong] = (t => t.Seats(29_999), t => t.Seats(30_000)),
        [ClubObjectiveSubType.MaxStadiumCapacityShort] = (t => t.Seats(127_999), t => t.Seats(128_000)),
        [ClubObjectiveSubType.MaxStadiumCapacityLong] = (t => t.Seats(127_999), t => t.Seats(128_000)),
        [ClubObjectiveSubType.ClubZoneUpgrade] = (_ => { }, t => t.Ask(3)),
        [ClubObjectiveSubType.ClubZoneUpgradeLong] = (_ => { }, t => t.Ask(3)),
        [ClubObjectiveSubType.MaxClubZoneLong] = (_ => { }, t => t.Ask(3)),
        [ClubObjectiveSubType.MaintainSquadValue] = (t => t.Rate(66), t => t.Rate(90)),
        [ClubObjectiveSubType.YoungPlayerMinsShort] = (t => t.Play(2499), t => t.Play(2500)),
        [ClubObjectiveSubType.YoungPlayerMinsLong] = (t => t.Play(5999), t => t.Play(6000)),
        [ClubObjectiveSubType.YoungPlayerDevelopment] = (t => t.Train(4), t => t.Train(5)),
        [ClubObjectiveSubType.SignYoungPlayersShort] = (t => t.Sign(1), t => t.Sign(2)),
        [ClubObjectiveSubType.SignYoungPlayersLong] = (t => t.Sign(4), t => t.Sign(5)),
        [ClubObjectiveSubType.FacilityUpgradeShort] = (t => t.Build(0), t => t.Build(1)),
        [ClubObjectiveSubType.FacilityUpgradeLong] = (t => t.Build(2), t => t.Build(3)),
        [ClubObjectiveSubType.IncreaseClubValueShort] = (_ => { }, t => t.Rate(90)),
        [ClubObjectiveSubType.IncreaseClubValueLong] = (_ => { }, t => t.Rate(90)),
        [ClubObjectiveSubType.ReduceAverageSquadAge] = (t => t.Grow(28), t => t.Grow(25)),
        [ClubObjectiveSubType.InvestorIncreaseClubRating] = (_ => { }, t => t.Rate(99)),
        [ClubObjectiveSubType.InvestorTrainingUpgrade] = (_ => { }, t => t.Ask(3)),
        [ClubObjectiveSubType.InvestorYouthUpgrade] = (_ => { }, t => t.Ask(3)),
        [ClubObjectiveSubType.InvestorScoutingUpgrade] = (_ => { }, t => t.Ask(3)),
        [ClubObjectiveSubType.InvestorClubZoneUpgrade] = (_ => { }, t => t.Ask(3)),
    };

    private readonly PlainWorld world = new();
    private readonly Club club;
    private ClubObjectivesData objective = new CompClubObjective();

    public ObjectiveTests()
    {
        Game.CurrentDate = Start;
        Game.g_season.SeasonID = "2023/2024";
        club = world.ClubWithSquad(Own, 24, rating: 75);
        world.ClubWithSquad(Other, 24, rating: 70);
        Game.g_LeagueData[League].NumPromoted = 1;
        Game.g_CountryData[1].ContinentId = 1;
        Game.g_competitions[Cup] = new Competition
        {
            Name = "Cup of the Coasts",
            Continents = [1],
            Associations = [new() { associd = 1, minteams = 1 }],
        };
        Game.g_StadiumData[Ground] = new StadiumData { Size = 20_000 };
        club.StadiumDataID = Ground;
        club.CurrentFanbase = 10_000;
        Wages(100);
        world.ManageClub(Own);
        Facilities.Open(Own);
        Game.CurrentManagedClub.BalanceSheet = [new BalanceSheet()];
    }

    public static TheoryData<ClubObjectiveSubType> Kinds => [.. Enum.GetValues<ClubObjectiveSubType>()];

    private Game Game => world.Game;

    private ManagedClubProfile Profile => Game.ManagedClubProfile;

    public void Dispose() => world.Dispose();

    [Theory]
    [MemberData(nameof(Kinds))]
    public void EveryKindIsLostWhenItsTimeIsOver(ClubObjectiveSubType kind)
    {
        Set(kind);
        double balance = Game.CurrentManagedClub.Balance;
        Pass(Seasons[kind].Miss);
        Assert.Equal((false, true), (objective.Completed, objective.Failed));
        Assert.Equal(50 - Weight, Profile.CurrentClubConfidence.BoardConfidence);
        Assert.Equal(balance, Game.CurrentManagedClub.Balance);
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void EveryKindCanBeReached(ClubObjectiveSubType kind)
    {
        Set(kind);
        Assert.DoesNotContain("###", objective.GetTitle() + objective.GetCurrentAmountDisplayText());
        Assert.DoesNotContain("{", objective.GetTitle());
        Assert.NotEqual("", objective.GetTitle());
        double balance = Game.CurrentManagedClub.Balance;
        Pass(Seasons[kind].Reach);
        Assert.Equal((true, false), (objective.Completed, objective.Failed));
        Assert.Equal(50 + Weight, Profile.CurrentClubConfidence.BoardConfidence);
        Assert.Equal(balance + 1000, Game.CurrentManagedClub.Balance);
    }

    /// <summary>Two competitions of one continent, each for clubs of other countries.</summary>
    [Fact]
    public void BoardsAskForACompetitionThatIsOpenToTheirClubs()
    {
        Game.g_competitions.Insert(0, Cup - 1, new Competition { Continents = [1], Associations = [new() { associd = 2, minteams = 1 }] });
        Set(ClubObjectiveSubType.WinContComp);
        Assert.Equal(Cup, ((CompClubObjective)objective).CompID);
    }

    [Fact]
    public void ALongObjectiveRunsOnAfterAnEmptySeason()
    {
        Set(ClubObjectiveSubType.WinLeagueLong);
        Assert.Equal((2023, 2026), (objective.StartSeasonID, objective.EndSeasonID));
        Game.CurrentDate = Start.AddYears(1);
        Title(Other);
        Profile.CheckAllObjectives();
        Assert.Equal((false, false), (objective.Completed, objective.Failed));
    }

    [Theory]
    [InlineData(ClubObjectiveSubType.PromotedLong)]
    [InlineData(ClubObjectiveSubType.PlayOffsLong)]
    public void ABoardThatGivesThreeSeasonsWaitsForAllOfThem(ClubObjectiveSubType kind)
    {
        Set(kind);
        for (int year = 1; year <= 3; year++)
        {
            Assert.False(objective.Failed);
            Game.CurrentDate = Start.AddYears(year);
            Seasons[kind].Miss(this);
            Profile.CheckAllObjectives();
        }
        Assert.True(objective.Failed);
    }

    /// <summary>The accounts of a season are closed before those of the next one are opened.</summary>
    [Theory]
    [InlineData(110, true)]
    [InlineData(109, false)]
    public void AProfitIsJudgedByTheBooksOfItsSeason(double income, bool isMet)
    {
        Set(ClubObjectiveSubType.Profit);
        Books(income, 100);
        Profile.UpdateCurrentObjectiveProgress();
        Profile.CheckFinancialSeasonEndObjectives();
        Game.CurrentDate = Start.AddYears(1);
        Books(0, 0);
        Profile.CheckAllObjectives();
        Assert.Equal((isMet, !isMet, income - 100), (objective.Completed, objective.Failed, ((AmountObjective)objective).CurrentAmount));
    }

    [Fact]
    public void WhoTakesOverDuringASeasonHasTheRestOfItForAPlaceThatThereIs()
    {
        var asked = (CompClubObjective)Assert.Single(ClubObjectives.PopulateMidSeasonObjectives(SeasonObjective.MidTable).ClubObjectives);
        Assert.Equal((2023, 2024, League), (asked.StartSeasonID, asked.EndSeasonID, asked.CompID));
        Assert.InRange(asked.PositionRequired, 1, 2);
    }

    [Fact]
    public void ASeasonWithinOneYearHasItsChampionToo()
    {
        (Game.g_LeagueData[League].SeasonOneStart, Game.g_LeagueData[League].SeasonOneEnd) = (3, 11);
        Set(ClubObjectiveSubType.WinLeagueShort);
        Game.CurrentDate = new DateTime(2024, 3, 20);
        Game.g_LeagueData[League].Honours[2023] = Own;
        Profile.CheckAllObjectives();
        Assert.True(objective.Completed);
    }

    [Theory]
    [InlineData(SeasonObjective.ChallengeForTitle, 1, ClubObjectiveSubType.PromotedShort)]
    [InlineData(SeasonObjective.MidTable, 0, ClubObjectiveSubType.FinishTopPercent)]
    [InlineData(SeasonObjective.Playoffs, 0, ClubObjectiveSubType.FinishTopPercent, ClubObjectiveSubType.QualifyCont)]
    [InlineData(SeasonObjective.BattleRelegation, 0, ClubObjectiveSubType.AvoidRelegation, ClubObjectiveSubType.MaintainLeagueStatus)]
    [InlineData(SeasonObjective.BattleRelegation, 1, ClubObjectiveSubType.AvoidRelegation, ClubObjectiveSubType.MaintainLeagueStatus)]
    public void TheBoardAsksWhatFitsTheDivision(SeasonObjective season, int division, params ClubObjectiveSubType[] kinds)
    {
        Game.g_LeagueData[League].Division = (byte)(division + 1);
        Game.g_LeagueData[League].NumRelegated = 1;
        Assert.Equal(kinds, ClubObjectives.PopulateCompObjectives(season, false).ClubObjectives.Select(entry => entry.SubType));
        Assert.Equal(kinds.Take(1), ClubObjectives.PopulateCompObjectives(season, true).ClubObjectives.Select(entry => entry.SubType));
    }

    /// <summary>In many countries, even the first place leads only there.</summary>
    [Fact]
    public void WhoeverPlaysTheQualifiersOfACompetitionHasQualified()
    {
        Set(ClubObjectiveSubType.QualifyCont);
        Pass(_ => Game.g_competitions[Cup].Qualifiers.InCup.Add(Own));
        Assert.True(objective.Completed);
    }

    /// <summary>Two clubs meet in the play-off, and one of them would be safe by the table.</summary>
    [Fact]
    public void APlaceFromWhichAPlayOffCanStillLeadDownIsNotEnough()
    {
        var league = Game.g_LeagueData[League];
        (league.NumTeams, league.NumRelegated, league.NumPlayoffRelegated) = (18, 2, 2);
        Set(ClubObjectiveSubType.AvoidRelegation);
        Assert.Equal(15, ((CompClubObjective)objective).GetWantedPlace());
    }

    /// <summary>The board asks in the night of the first of July, and contracts end in the morning.</summary>
    [Fact]
    public void WhoLeavesTodayIsNoPartOfWhatTheSquadIsToBeWorth()
    {
        Game.CurrentDate = new DateTime(2024, 7, 1, 1, 0, 0);
        foreach (var (place, player) in club.squad.playerData.Index())
            player.Contract.ExpiryDate = new DateTime(place < 6 ? 2024 : 2026, 7, 1);
        Set(ClubObjectiveSubType.MaintainSquadValue);
        var asked = (AmountObjective)objective;
        Assert.Equal(club.squad.playerData.Skip(6).Sum(player => (double)player.Value), asked.CurrentAmount);
        // For the season that is over he counts.
        asked.UpdateObjectiveProgress(endSeason: true);
        Assert.Equal(club.SquadValue, asked.CurrentAmount);
    }

    [Theory]
    [InlineData(ClubObjectiveSubType.MaintainSquadValue)]
    [InlineData(ClubObjectiveSubType.IncreaseClubValueShort)]
    public void BorrowedPlayersAddNothingToWhatTheSquadIsWorth(ClubObjectiveSubType kind)
    {
        Set(kind);
        foreach (var player in club.squad.playerData.Take(6))
            player.LoanParentClubId = Other;
        objective.UpdateObjectiveProgress(endSeason: false);
        Assert.Equal(club.squad.playerData.Skip(6).Sum(player => (double)player.Value), ((AmountObjective)objective).CurrentAmount);
    }

    [Fact]
    public void TheBoardAsksToKeepOnlyAValueThatTheSquadHas()
    {
        Set(ClubObjectiveSubType.MaintainSquadValue);
        var asked = (AmountObjective)objective;
        (asked.CurrentAmount, asked.AmountNeeded) = (108_660_000, 110_830_000);
        Assert.StartsWith("Raise", asked.GetTitle(), StringComparison.Ordinal);
        asked.CurrentAmount = asked.AmountNeeded;
        Assert.StartsWith("Keep", asked.GetTitle(), StringComparison.Ordinal);
    }

    [Fact]
    public void TheBoardAsksToKeepOnlyWagesThatTheClubHas()
    {
        Set(ClubObjectiveSubType.MaintainWage);
        var asked = (AmountObjective)objective;
        (asked.CurrentAmount, asked.AmountNeeded) = (232_630_000, 169_060_000);
        Assert.StartsWith("Get", asked.GetTitle(), StringComparison.Ordinal);
        asked.CurrentAmount = asked.AmountNeeded;
        Assert.StartsWith("Keep", asked.GetTitle(), StringComparison.Ordinal);
    }

    [Fact]
    public void WagesThatHaveToSinkAreNotWrittenLikeTheirTarget()
    {
        Set(ClubObjectiveSubType.ReduceWage);
        var asked = (AmountObjective)objective;
        (asked.CurrentAmount, asked.AmountNeeded) = (2_050_000, 1_950_000);
        Assert.DoesNotContain(asked.GetCurrentAmountDisplayText(), asked.GetTitle());
    }

    /// <summary>Some countries belong to a competition without a place in it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhereNoPlaceLeadsAbroadNobodyAsksForOne(bool belongs)
    {
        Game.g_competitions[Cup].Associations = [new() { associd = 1 }];
        if (!belongs)
            Game.g_competitions.Clear();
        Assert.DoesNotContain(
            ClubObjectives.PopulateCompObjectives(SeasonObjective.Playoffs, false).ClubObjectives,
            asked => asked.SubType == ClubObjectiveSubType.QualifyCont
        );
    }

    [Fact]
    public void WhereNobodyGoesDownTheBoardAsksForAPlaceThatCanBeMissed()
    {
        Game.g_LeagueData[League].Division = 2;
        var asked = ClubObjectives.PopulateCompObjectives(SeasonObjective.BattleRelegation, false).ClubObjectives;
        Assert.Equal(ClubObjectiveSubType.FinishTopPercent, Assert.Single(asked).SubType);
    }

    /// <summary>Most leagues have no play-offs.</summary>
    [Theory]
    [InlineData(4, "PlayOffsShort, PromotedShort")]
    [InlineData(0, "PromotedShort")]
    public void PlayOffsAreAskedForWhereThereAreSome(byte playOffs, string kinds)
    {
        var league = Game.g_LeagueData[League];
        (league.Division, league.NumPromoted, league.NumPlayoffPromoted) = (2, 2, playOffs);
        var asked = Enumerable
            .Range(0, 60)
            .SelectMany(_ => ClubObjectives.PopulateCompObjectives(SeasonObjective.Playoffs, false).ClubObjectives)
            .Select(wish => $"{wish.SubType}");
        Assert.Equal(kinds, string.Join(", ", asked.Distinct().Order()));
    }

    /// <summary>The task that sends the user to the board goes when the board has nothing to say.</summary>
    [Fact]
    public void AtANewSeasonTheBoardStillKnowsWhichWishesWereMet()
    {
        Profile.ResetObjectives();
        Profile.ObjectivesList.ClubObjectives[0].FailObjective();
        TasklistManager.CreateTask(TaskType.BoardConfidenceChange, true, Constants.BOARD_SCREEN);
        Profile.ResetObjectives();
        Assert.Equal([ConfidenceHighlight.FailedObjective], Profile.CurrentClubConfidence.BoardHighlights);
        Assert.True(TasklistManager.ContainsType(TaskType.BoardConfidenceChange));
        // The review of the season that begins will not count them again.
        Assert.Empty(Profile.CurrentClubConfidence.Copy(Profile.ObjectivesList.ClubObjectives).BoardHighlights);
        Profile.ResetObjectives();
        Assert.Empty(Profile.CurrentClubConfidence.BoardHighlights);
        Assert.False(TasklistManager.ContainsType(TaskType.BoardConfidenceChange));
    }

    /// <summary>It remembers it until the next season has ended without one.</summary>
    [Fact]
    public void AtANewSeasonTheBoardStillKnowsOfATrophy()
    {
        string last = Season.GetPreviousSeasonID(Season.GetCurrentSeasonID());
        Profile.AddOrUpdateTrophy(new Trophy(Trophy.TrophyType.League, 1, "league", "", last), Profile.CurrentClubID);
        Profile.ResetObjectives();
        Assert.Equal([ConfidenceHighlight.WonComp], Profile.CurrentClubConfidence.BoardHighlights);
        Profile.WonTrophies.Clear();
        Assert.Empty(Profile.CurrentClubConfidence.Copy([]).BoardHighlights);
        Profile.ResetObjectives();
        Assert.Empty(Profile.CurrentClubConfidence.BoardHighlights);
    }

    [Fact]
    public void ANewSeasonKeepsWhatIsStillRunning()
    {
        Profile.ResetObjectives();
        var first = Profile.ObjectivesList.ClubObjectives.ToList();
        Assert.Equal(3, first.Count(entry => entry.Length == ClubObjectiveLength.Short));
        var running = first.FindAll(entry => entry.Length == ClubObjectiveLength.Long);
        Game.CurrentDate = Start.AddYears(1);
        Profile.ResetObjectives();
        var second = Profile.ObjectivesList.ClubObjectives;
        Assert.Equal(running, second.Take(running.Count));
        Assert.Equal(3, second.Count(entry => entry.Length == ClubObjectiveLength.Short && entry.StartSeasonID == 2024));
    }

    private int Weight => objective.Length == ClubObjectiveLength.Short ? 5 : 10;

    /// <summary>Repeats an action on the first day of the running season.</summary>
    private void Repeat(int times, Action action)
    {
        var end = Game.CurrentDate;
        Game.CurrentDate = Start;
        for (int i = 0; i < times; i++)
            action();
        Game.CurrentDate = end;
    }

    private void Set(ClubObjectiveSubType kind)
    {
        objective = ClubObjectives.StaticClubObjectives.Find(template => template.SubType == kind)!.Copy();
        objective.SetObjectiveTimeSpan();
        objective.SetUniqueProperties();
        Profile.ObjectivesList.ClubObjectives = [objective];
    }

    private void Pass(Action<ObjectiveTests> season)
    {
        Game.CurrentDate = Start.AddYears(objective.EndSeasonID - objective.StartSeasonID);
        season(this);
        Profile.CheckAllObjectives();
    }

    private void Title(short winner) => Game.g_LeagueData[League].Honours[(short)Game.CurrentDate.Year] = winner;

    private void ContinentalTitle(short winner) => Game.g_competitions[Cup].Honours[(short)Game.CurrentDate.Year] = winner;

    private PromotionLog Table(params short[] clubs)
    {
        var league = Season.CreateOrGetSeasonLog(1, Season.GetPreviousSeasonID(Season.GetCurrentSeasonID())).Leagues[0];
        league.AllLeaguePositions = [.. clubs];
        return league;
    }

    private void Wages(int each)
    {
        foreach (var player in club.squad.playerData)
            player.Contract.Wage = each;
        club.squad.Changed();
    }

    private void Books(double income, double outgoings) =>
        Game.CurrentManagedClub.BalanceSheet = [new BalanceSheet { GateReceipts = income, PlayerWages = outgoings }];

    private void Seats(int seats) => Game.g_StadiumData[Ground].Size = seats;

    private void Ask(double level) => ((AmountObjective)objective).AmountNeeded = level;

    private void Train(int points) => Repeat(points, () => Profile.CheckPlayerRatingObjective(objective.SubType, 1));

    private void Build(int levels) => Repeat(levels, () => Profile.CheckFacilityObjectives(objective.SubType));

    private void Sign(int players) => Repeat(players, Profile.CheckSignPlayersObjectives);

    private void Rate(byte rating)
    {
        foreach (var player in club.squad.playerData)
        {
            player.StartRating = player.CacheRating = player.SupposedPotential = player.GeneratedPotential = rating;
            player.DateOfBirth = Game.CurrentDate.AddYears(-25);
        }
        club.squad.Changed();
    }

    private void Grow(int age)
    {
        foreach (var player in club.squad.playerData)
            player.DateOfBirth = Game.CurrentDate.AddYears(-age).AddDays(-100);
        club.squad.Changed();
    }

    private void Play(int minutes)
    {
        var boy = club.squad.playerData[^1];
        boy.DateOfBirth = Game.CurrentDate.AddYears(-18);
        boy.CareerStats.AddToStats(7, minutes, Own, new CompetitionStatsInfo(), false);
    }
}
