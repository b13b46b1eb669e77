using System.Globalization;

namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class ConfidenceTests : IDisposable
{
    private const short Own = 1;

    private readonly PlainWorld world = new();
    private readonly ClubConfidence confidence;

    public ConfidenceTests()
    {
        for (short id = 1; id <= 20; id++)
            world.ClubWithSquad(id, 11, (byte)(id == Own ? 80 : 70));
        world.ManageClub(Own);
        world.PlayLeague(1).GeneratePredictedLeagueStandings();
        world.Game.g_LeagueData[1].NumRelegated = 3;
        confidence = world.Game.ManagedClubProfile.CurrentClubConfidence;
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(6, 4, 2, -1)]
    [InlineData(1, 2, 1, -1)]
    [InlineData(0, 1, 0, -1)]
    [InlineData(-1, 1, 0, -1)]
    [InlineData(-2, 2, -1, -2)]
    [InlineData(-5, 2, -1, -3)]
    public void AResultIsWorthMoreAgainstStrongerClubs(int stronger, int win, int draw, int loss)
    {
        foreach (var player in Game.clubData(2)!.squad.playerData)
            player.CacheRating = (byte)(80 + stronger);
        Game.clubData(2)!.squad.Changed();
        Assert.Equal(
            [win, loss, draw],
            Enum.GetValues<Matchday.MatchResult>().Select(result => ClubConfidence.GetMatchResultClubConfidencePoints(result, Own, 2))
        );
    }

    /// <summary>The opponent is stronger than the squad that is left, but weaker than the one that fans and board remember.</summary>
    [Fact]
    public void NobodyHopesForLessWhenTheSquadIsLetGo()
    {
        Game.clubData(Own)!.OrigAverageRating = 90;
        foreach (var player in Game.clubData(2)!.squad.playerData)
            player.CacheRating = 85;
        Game.clubData(2)!.squad.Changed();
        confidence.ApplyMatchResultFanConfidence(Matchday.MatchResult.Lose, Own, 2);
        confidence.ApplyMatchResultBoardConfidence(Matchday.MatchResult.Lose, Own, 2);
        Assert.Equal((47, 47), (confidence.FanConfidence, confidence.BoardConfidence));
    }

    [Theory]
    // A league of twenty has bands that end at 8, 12 and 16.
    [InlineData(SeasonObjective.ChallengeForTitle, "1:10 2:5 3:0 7:0 8:-2 12:-2 13:-10 20:-10")]
    [InlineData(SeasonObjective.Playoffs, "1:10 2:10 3:10 8:5 9:-2 12:-2 13:-5 16:-5 17:-5")]
    [InlineData(SeasonObjective.TopHalfTable, "1:10 8:10 9:5 12:5 13:-2 16:-2 17:-5")]
    [InlineData(SeasonObjective.MidTable, "8:10 9:5 13:0 16:0 17:-5 20:-5")]
    [InlineData(SeasonObjective.BattleRelegation, "12:10 13:5 16:5 17:0 19:0 20:-2")]
    public void TheBoardComparesTheTableWithItsHopes(SeasonObjective hope, string judgements)
    {
        world.Game.ManagedClubProfile.SeasonObjective = hope;
        var found = judgements
            .Split(' ')
            .Select(judgement => int.Parse(judgement.Split(':')[0], CultureInfo.InvariantCulture))
            .Select(place =>
            {
                Stand(place);
                confidence.BoardConfidence = 50;
                confidence.CalculateBoardConfidenceMonthly();
                return $"{place}:{confidence.BoardConfidence - 50}";
            });
        Assert.Equal(judgements, string.Join(' ', found));
    }

    [Fact]
    public void ATrustedManagerHearsOfDoubtsWhenHisSideIsFarBehind()
    {
        world.Game.ManagedClubProfile.SeasonObjective = SeasonObjective.ChallengeForTitle;
        confidence.BoardConfidence = 90;
        Stand(13);
        confidence.CalculateBoardConfidenceMonthly();
        Assert.Equal([ConfidenceHighlight.NotMeetingExpectations], confidence.BoardHighlights);
        Stand(2);
        confidence.CalculateBoardConfidenceMonthly();
        Assert.Equal([ConfidenceHighlight.MeetingExpectations], confidence.BoardHighlights);
    }

    /// <summary>The table may leave a small club's trust alone, but nobody is content with relegation.</summary>
    [Theory]
    [InlineData(17, ConfidenceHighlight.MeetingExpectations)]
    [InlineData(18, ConfidenceHighlight.NotMeetingExpectations)]
    public void NoBoardIsOnTheSideOfWhoIsGoingDown(int place, ConfidenceHighlight words)
    {
        world.Game.ManagedClubProfile.SeasonObjective = SeasonObjective.BattleRelegation;
        Stand(place);
        confidence.CalculateBoardConfidenceMonthly();
        Assert.Equal((50, words), (confidence.BoardConfidence, Assert.Single(confidence.BoardHighlights)));
    }

    /// <summary>The board of a small club may trust its manager fully until he goes down, so it says before what that would cost.</summary>
    [Theory]
    [InlineData(18, 98, 50)]
    [InlineData(17, 98, null)]
    [InlineData(18, 50, null)]
    public void WhoIsTrustedReadsWhatARelegationCosts(int place, int trust, int? left)
    {
        Stand(place);
        confidence.BoardConfidence = trust;
        Assert.Equal(left, confidence.TrustAtStake);
        confidence.BoardConfidenceMonth = PlainWorld.Start.AddDays(1);
        Assert.Null(confidence.TrustAtStake);
    }

    /// <summary>The board judges the table on the morning on which it decides, when it is too late for a warning.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhomTheTableWillCostHisJobIsWarnedBefore(bool isFirstSeason)
    {
        var profile = world.Game.ManagedClubProfile;
        profile.SeasonObjective = SeasonObjective.ChallengeForTitle;
        if (isFirstSeason)
            profile.AddNewCareerEntry(profile.CurrentClubID);
        world.Game.g_season.Leagues[0].GamesPld[0] = 17;
        world.Game.CurrentDate = new DateTime(2023, 12, 20);
        Stand(20);
        confidence.BoardConfidence = 24;
        Assert.Equal(
            (false, isFirstSeason ? null : new DateTime(2024, 1, 1), isFirstSeason),
            (ClubSacking.IsUserInDanger, ClubSacking.DayOfDecision, ClubSacking.IsSpared)
        );
        confidence.CalculateBoardConfidenceMonthly();
        Assert.Equal(!isFirstSeason, ClubSacking.IsUserInDanger);
    }

    /// <summary>His side is the best of the league by now, but twelfth place was all that he had been asked for.</summary>
    [Theory]
    [InlineData(16, false)]
    [InlineData(17, true)]
    public void WhoStandsWhereTheBoardHasAskedForKeepsHisJob(int place, bool isInDanger)
    {
        Game.CurrentUserClub!.expectedLeaguePos = 12;
        world.Game.g_season.Leagues[0].GamesPld[0] = 17;
        confidence.BoardConfidence = 15;
        Stand(place);
        Assert.Equal(isInDanger, ClubSacking.IsUserInDanger);
    }

    /// <summary>A cup won last year does not excuse eighth place for a club that should win the title.</summary>
    [Theory]
    [InlineData(SeasonObjective.ChallengeForTitle, 5, 100)]
    [InlineData(SeasonObjective.ChallengeForTitle, 6, 60)]
    [InlineData(SeasonObjective.Playoffs, 11, 60)]
    [InlineData(SeasonObjective.TopHalfTable, 14, 98)]
    [InlineData(SeasonObjective.TopHalfTable, 15, 60)]
    [InlineData(SeasonObjective.MidTable, 20, 95)]
    public void WhoStandsFarBelowHisAimIsNotTrustedFully(SeasonObjective hope, int place, int trust)
    {
        world.Game.ManagedClubProfile.SeasonObjective = hope;
        confidence.BoardConfidence = 100;
        Stand(place);
        confidence.CalculateBoardConfidenceMonthly();
        Assert.Equal(trust, confidence.BoardConfidence);
    }

    [Theory]
    // The place last season and now, and the board's confidence before and after.
    [InlineData(5, 6, 100, 60)]
    [InlineData(6, 6, 100, 59)]
    [InlineData(5, 6, 10, 30)]
    [InlineData(6, 6, 10, 9)]
    // The board never forgives relegation.
    [InlineData(5, 17, 10, 0)]
    public void OneSeasonFarBelowTheAimIsForgivenAndASecondCostsPatienceEveryMonth(int lastPlace, int place, int before, int after)
    {
        world.Game.ManagedClubProfile.SeasonObjective = SeasonObjective.ChallengeForTitle;
        var last = Season.CreateOrGetSeasonLog(1, Season.GetPreviousSeasonID(Season.GetCurrentSeasonID())).Leagues[0];
        last.AllLeaguePositions = [.. Enumerable.Range(2, lastPlace - 1).Select(club => (short)club), Own];
        confidence.BoardConfidence = before;
        Stand(place);
        confidence.CalculateBoardConfidenceMonthly();
        Assert.Equal(after, confidence.BoardConfidence);
    }

    [Theory]
    [InlineData(17, 0, 3, 2, -2)]
    [InlineData(17, 0, 4, 0, -5)]
    // Two clubs meet in the play-off, and one of them would be safe by the table.
    [InlineData(16, 2, 4, 0, -5)]
    public void TheLastClubIsJudgedByItsWayToSafety(int safe, int inPlayoff, int wins, int draws, int change)
    {
        world.Game.ManagedClubProfile.SeasonObjective = SeasonObjective.BattleRelegation;
        Stand(20);
        var league = world.Game.g_season.Leagues[0];
        league.LeagueData.NumPlayoffRelegated = (byte)inPlayoff;
        league.GamesWon[league.ClubIX[safe - 1]] = (byte)wins;
        league.GamesDrawn[league.ClubIX[safe - 1]] = (byte)draws;
        confidence.CalculateBoardConfidenceMonthly();
        Assert.Equal(50 + change, confidence.BoardConfidence);
    }

    [Fact]
    public void NobodyIsJudgedBeforeTheFirstReviewOrWithoutABoardOrATable()
    {
        confidence.BoardConfidenceMonth = PlainWorld.Start.AddDays(1);
        confidence.CalculateBoardConfidenceMonthly();
        confidence.BoardConfidenceMonth = default;
        world.Game.IsCreateClubSave = true;
        Stand(20);
        confidence.CalculateBoardConfidenceMonthly();
        world.Game.IsCreateClubSave = false;
        world.Game.g_season.Leagues.Clear();
        confidence.CalculateBoardConfidenceMonthly();
        Assert.Equal(50, confidence.BoardConfidence);
        Assert.Empty(confidence.BoardHighlights);
    }

    [Fact]
    public void ReasonsChangeWithTheMoodAndTheOldestGoes()
    {
        confidence.FanConfidence = 130;
        Assert.Equal(100, confidence.FanConfidence);
        confidence.FanConfidence = 40;
        Assert.Equal([ConfidenceHighlight.NotMeetingExpectations, ConfidenceHighlight.BadResults], confidence.FanHighlights);
        confidence.FanConfidence = 60;
        Assert.Equal([ConfidenceHighlight.MeetingExpectations, ConfidenceHighlight.GoodResults], confidence.FanHighlights);
        confidence.AwardCompetitionWinConfidence((int)CompetitionType.Continental);
        confidence.CalculateObjectivesCompleteBoardConfidence(ClubObjectiveLength.Short);
        confidence.CalculateObjectivesFailedBoardConfidence(ClubObjectiveLength.Long);
        confidence.AddBoardHighlight(ConfidenceHighlight.GoodResults);
        Assert.Equal((65, 80), (confidence.BoardConfidence, confidence.FanConfidence));
        Assert.Equal(
            [ConfidenceHighlight.CompletedObjective, ConfidenceHighlight.FailedObjective, ConfidenceHighlight.GoodResults],
            confidence.BoardHighlights
        );
    }

    /// <summary>Puts the user's club in a certain place of the table.</summary>
    private void Stand(int place)
    {
        var table = Enumerable.Range(1, 19).Select(club => (byte)club).ToList();
        table.Insert(place - 1, 0);
        world.Game.g_season.Leagues[0].ClubIX = [.. table];
    }
}
