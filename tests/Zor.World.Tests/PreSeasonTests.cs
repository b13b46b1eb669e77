namespace Zor.World.Tests;

/// <summary>The weeks before a season, in which the user's club may enter a competition.</summary>
[Collection(ProcessWide.Name)]
public sealed class PreSeasonTests : IClassFixture<FewCountries>
{
    private readonly Game game;

    public PreSeasonTests(FewCountries world)
    {
        Assert.NotNull(world);
        game = FewCountries.NewCareer();
    }

    private static Schedule Schedule => Game.GetInstance().g_season.Schedule;

    private short Own => game.CurrentManagedClubId;

    [Fact]
    public void EveryClubPlaysFriendliesAndNobodyTwiceADay()
    {
        var start = new DateTime(2023, 7, 8, 15, 0, 0);
        int[] days = [0, 4, 7, 11, 14, 18];
        foreach (int country in game.ChosenCountries)
        foreach (short club in Association.GetClubList(country))
        {
            var friendlies = Friendlies(club);
            Assert.InRange(friendlies.Count, 2, days.Length);
            Assert.All(friendlies, match => Assert.Contains(match.Time, days.Select(day => start.AddDays(day))));
            Assert.Equal(friendlies.Count, friendlies.DistinctBy(match => match.Time).Count());
        }
        Assert.All(Friendlies(Own), match => Assert.Equal(DayOfWeek.Saturday, match.Time.DayOfWeek));
    }

    [Fact]
    public void AMatchThatCountsTakesOneFriendlyOutOfItsWayAndTheUserHearsOfIt()
    {
        List<string> heard = [];
        var shell = new HeadlessShell();
        shell.ToastShown += heard.Add;
        Shell.Current = shell;
        var before = Friendlies(Own);
        PreSeason.CancelFriendliesNearCompetitiveMatches([Own], before[1].Time.AddDays(2));
        Assert.Equal(before.Where((_, place) => place != 1), Friendlies(Own));
        Assert.Contains(Club.GetName(before[1].OpponentId(Own), false, false), Assert.Single(heard));

        // While his country begins a season, the friendlies are only being planned.
        game.UnfinishedRollOvers.Add(new SeasonRollOver { Countries = [Game.CurrentUserClubAssociationID] });
        PreSeason.CancelFriendliesNearCompetitiveMatches([Own], before[0].Time.AddDays(2));
        Assert.DoesNotContain(before[0], Friendlies(Own));
        Assert.Single(heard);
    }

    [Fact]
    public void TheUserIsAskedOnceInTheFirstWeek()
    {
        PreSeason.GeneratePreSeasonCompetitionOptions();
        Assert.NotEmpty(PreSeason.preSeasonCompetitionList);
        // A manager without a club gets no invitations.
        game.CurrentDate = new DateTime(2023, 7, 9);
        Game.LastUserClub!.sacked = true;
        GameLoopController.Instance.Reset();
        PreSeason.LaunchPreSeasonIfRequired();
        Assert.False(GameLoopController.Instance.IsPaused);
        Game.LastUserClub!.sacked = false;
        var asked = 0;
        foreach (double day in new[] { 1, 1.1, 6, 6.1 })
        {
            game.CurrentDate = new DateTime(2023, 7, 8).AddDays(day);
            GameLoopController.Instance.Reset();
            PreSeason.LaunchPreSeasonIfRequired();
            asked += GameLoopController.Instance.IsPaused ? 1 : 0;
        }
        Assert.Equal(2, asked);
        PreSeason.Decline();
        GameLoopController.Instance.Reset();
        game.CurrentDate = new DateTime(2023, 7, 10);
        PreSeason.LaunchPreSeasonIfRequired();
        Assert.False(GameLoopController.Instance.IsPaused);
        Assert.Empty(PreSeason.preSeasonCompetitionList);
    }

    /// <summary>A cup match leaves him time for another tour, but for no other tournament.</summary>
    [Fact]
    public void WhoAsksForOtherInvitationsDoesNotLoseThoseThatHeHas()
    {
        PreSeason.GeneratePreSeasonCompetitionOptions();
        var known = PreSeason.preSeasonCompetitionList.ToList();
        Schedule.AddFixture(
            new Fixture { competitiontype = (int)CompetitionType.Cup, TeamIDs = [Own, known[0].tournamentTeamsList[1]] },
            known[0].finalMatchDateTime
        );
        PreSeason.AskForOthers();
        Assert.Equal([true, false, true], known.Zip(PreSeason.preSeasonCompetitionList, ReferenceEquals));
    }

    /// <param name="goals">The goals of the user's club in each match; its opponents score one, and all other matches are draws.</param>
    [Theory]
    [InlineData(3, 2, MessageID.Cup_Final_Won)]
    [InlineData(3, 0, MessageID.Cup_Final_Lost)]
    [InlineData(0, 0, MessageID.Cup_Final_Result)]
    public void ATournamentPaysTheWinnerOfItsFinal(byte goals, byte goalsInFinal, MessageID expected)
    {
        var tournament = Enter(PreSeasonCompType.TournamentTierTwo);
        Assert.Equal(
            3,
            Schedule.Index.OfTeamBetween(Own, GameMode.Club, DateTime.MinValue, tournament.finalMatchDateTime.Date.AddDays(1)).Count()
        );
        Assert.Equal(tournament.startDateTime, Schedule.UnplayedScheduleDateForCustomer);
        double balance = game.CurrentManagedClub.Balance;
        foreach (var match in tournament.tournamentFixtures.ToList())
        {
            if (match.IsForSpecificTeam(Own))
                Assert.StartsWith("msg-scout-group", new NextOpponent(match).Report.Last());
            Play(match, goals);
        }
        var final = tournament.tournamentFixtures[^1];
        Assert.Equal(
            (7, tournament.finalMatchDateTime, goals > 0),
            (tournament.tournamentFixtures.Count, final.Time, final.IsForSpecificTeam(Own))
        );
        Assert.Equal(balance, game.CurrentManagedClub.Balance);
        // Whoever misses the final does not wait for its result to read so.
        Assert.Equal(goals == 0, game.CurrentManagedClub.messages[^1].TemplateID == MessageID.Cup_Knocked_Out);
        if (final.IsForSpecificTeam(Own))
            Assert.StartsWith("msg-scout-cup", new NextOpponent(final).Report.Last());
        Play(final, goalsInFinal);
        Assert.Equal(
            balance + (expected == MessageID.Cup_Final_Won ? (int)tournament.rewardMoneyPrize : 0),
            game.CurrentManagedClub.Balance
        );
        var message = game.CurrentManagedClub.messages[^1];
        Assert.Equal(expected, message.TemplateID);
        Assert.Contains(tournament.competitionName, message.title);
        Assert.DoesNotMatch("[{}]|UNKNOWN", message.title + message.Text);
        Assert.False(PreSeason.isPreseasonTournamentActive);
    }

    [Fact]
    public void ATourPaysAtOnceAndHasNoFinal()
    {
        double balance = game.CurrentManagedClub.Balance;
        var tour = Enter(PreSeasonCompType.Tours);
        Assert.Equal(balance + (int)tour.rewardMoneyPrize, game.CurrentManagedClub.Balance);
        Assert.StartsWith("msg-scout-friendly", new NextOpponent(tour.tournamentFixtures[0]).Report.Last());
        foreach (var match in tour.tournamentFixtures)
        {
            Assert.True(PreSeason.isPreseasonTournamentActive);
            Play(match, 1);
        }
        Assert.False(PreSeason.isPreseasonTournamentActive);
        Assert.Equal(6, tour.tournamentFixtures.Count);
    }

    private static List<Fixture> Friendlies(short club) =>
        Schedule.Index.OfTeam(club, GameMode.Club).Where(match => match.competitiontype == (int)CompetitionType.Friendly).ToList();

    private PreSeasonCompetition Enter(PreSeasonCompType type)
    {
        var clubs = Association.GetClubList(Association.EnglandID).Where(club => club != Own).Take(3);
        var competition = new PreSeasonCompetition([Own, .. clubs], Association.EnglandID, 0, type, isPremium: false);
        PreSeason.Join(competition);
        return competition;
    }

    private void Play(Fixture match, byte goals)
    {
        match.score =
            match.HomeTeamID == Own ? [goals, 1]
            : match.AwayTeamID == Own ? [1, goals]
            : [0, 0];
        match.isPlayed = true;
        PreSeason.preSeasonSelectedEvent!.UpdateTableWithMatchResult(match);
    }
}
