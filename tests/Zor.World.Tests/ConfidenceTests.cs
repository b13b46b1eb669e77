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
    [InlineData(6, 4, 2, 0)]
    [InlineData(1, 3, 1, -1)]
    [InlineData(0, 2, 0, -2)]
    [InlineData(-1, 2, 0, -2)]
    [InlineData(-2, 1, -1, -3)]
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

    /// <summary>The board judges the table on the morning on which it decides, when it is too late for a warning.</summary>
    [Fact]
    public void WhomTheTableWillCostHisJobIsWarnedBefore()
    {
        world.Game.ManagedClubProfile.SeasonObjective = SeasonObjective.ChallengeForTitle;
        world.Game.g_season.Leagues[0].GamesPld[0] = 11;
        world.Game.CurrentDate = new DateTime(2023, 12, 20);
        Stand(20);
        confidence.BoardConfidence = 24;
        Assert.Equal((false, new DateTime(2024, 1, 1)), (ClubSacking.IsUserInDanger, ClubSacking.DayOfDecision));
        confidence.CalculateBoardConfidenceMonthly();
        Assert.True(ClubSacking.IsUserInDanger);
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
