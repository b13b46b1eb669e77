using ME;

namespace Zor.World.Tests;

/// <summary>The events that are stored for a match of the engine.</summary>
public sealed class MatchEventTests
{
    private static readonly TeamID[] sides = [TeamID.HOME, TeamID.AWAY];
    private static readonly Lazy<PlayedMatch> played = new(() => new PlayedMatch(seed: 8));

    private static cMatch Match => played.Value.Match;

    private static MatchEventManager Events => played.Value.Events;

    [Fact]
    public void FiguresAgreeWithTheMatch()
    {
        var record = Match.matchStats.teams;
        foreach (var side in sides)
        {
            var own = Events.GetEventData(side);
            var other = Events.GetEventData(cSoccerEngine.otherTeam(side));
            Assert.Equal(
                record[(int)side].score,
                own.GetTotalOfType(MatchEventType.Goal) + other.GetStatsFromMatch.Sum(player => player.ownGoals)
            );
            Assert.Equal(record[(int)side].score, other.GetStatsFromMatch.Sum(player => player.goalsConceded));
            Assert.Equal(record[(int)side].shot, own.GetTotalOfType(MatchEventType.Shot));
            Assert.Equal(record[(int)side].shotot, own.GetStatsFromMatch.Sum(player => player.shotsOnTarget));
            Assert.Equal(record[(int)side].yc, own.GetStatsFromMatch.Sum(player => player.yellowCards));
            Assert.True(own.GetTotalOfType(MatchEventType.Tackle) > 0 && record[(int)side].playerStats.Sum(player => player.tackles) > 0);
            int lostPasses = Events.GetAllEventsOfType(MatchEventType.Intercept).Count(known => known.Team == side);
            Assert.Equal(lostPasses, other.GetStatsFromMatch.Sum(player => player.failedPasses));
            Assert.InRange(own.GetTotalOfType(MatchEventType.Intercept), 1, lostPasses - 1);
            Assert.All(
                own.GetStatsFromMatch,
                player => Assert.Equal(player.shotsOnGoal, player.shotsOnTarget + player.shotsOffTarget + player.shotsBlocked)
            );
        }
        Assert.True(Events.GetAllEventsOfType(MatchEventType.Pass).Count > 500);
    }

    /// <summary>Some go in off a defender.</summary>
    [Fact]
    public void EveryGoalWasAShotOnTarget()
    {
        int goals = 0;
        for (int seed = 1; seed <= 12; seed++)
        {
            var played = new PlayedMatch(seed);
            foreach (var side in KEY.teams)
            foreach (var (number, record) in played.Match.matchStats.teams[(int)side].playerStats.Index())
            {
                var events = played.Events.GetEventData(side)[number];
                Assert.InRange(record?.goalsScored ?? 0, 0, record?.shotsOnTarget ?? 0);
                Assert.InRange(events.goalsScored, 0, events.shotsOnTarget);
                goals += events.goalsScored;
            }
        }
        Assert.True(goals > 12);
    }

    [Fact]
    public void NothingIsToldBeforeItIsSeen()
    {
        var watched = new PlayedMatch(seed: 7, until: 900f);
        Assert.NotEmpty(watched.Events.AllEvents);
        Assert.All(watched.Events.AllEvents, known => Assert.True(known.Time <= watched.Match.liveMatchTime));
    }

    [Fact]
    public void WhatIsMadeAnewCountsOnce() =>
        Assert.Equal(Events.AllEvents.Select(Describe), new PlayedMatch(seed: 8, rollBacks: 40).Events.AllEvents.Select(Describe));

    [Fact]
    public void TheSeasonTakesTheFiguresOnce()
    {
        var stats = new GlobalStats();
        stats.OnMatchEnd(Events);
        Assert.True(stats.hasFromCurrentMatch);
        Assert.Equal(sides.Sum(side => Events.GetEventData(side).GetTeamPlayers.Count()), stats.statsFromMatch.Count);
        Assert.Equal(
            sides.Sum(side => Events.GetEventData(side).GetTotalOfType(MatchEventType.Pass)),
            stats.statsFromMatch.Values.Sum(player => player.passesMade)
        );
    }

    [Fact]
    public void PagesDrawWhatASideHasDone()
    {
        foreach (var side in sides)
        {
            var figures = Events.GetEventData(side);
            var shots = StatsOverview.MarksOf(Events, OverviewMenuOptions.Shot, side);
            Assert.Equal(figures.GetTotalOfType(MatchEventType.Shot), shots.Count);
            Assert.Equal(figures.GetTotalOfType(MatchEventType.Goal), shots.Count(mark => mark.kind == StatsKind.Goal));
            var defending = StatsOverview.MarksOf(Events, OverviewMenuOptions.Tackle, side);
            Assert.Equal(figures.GetTotalOfType(MatchEventType.Tackle), defending.Count(mark => mark.kind == StatsKind.Tackle));
            Assert.Equal(figures.GetTotalOfType(MatchEventType.Intercept), defending.Count(mark => mark.kind == StatsKind.Intercept));
            // Each side's shots point the same way in both halves.
            Assert.All(shots, mark => Assert.True(mark.to!.Value.vx * (side == TeamID.HOME ? 1 : -1) > 0f));
            Assert.Equal(
                figures.GetStatsFromMatch.Sum(player => player.dribbleCount),
                StatsOverview.MarksOf(Events, OverviewMenuOptions.Dribbles, side).Count
            );
        }
    }

    [Fact]
    public void ShotsBeginAtTheManWhoShoots()
    {
        foreach (var side in sides)
            Assert.All(
                StatsOverview.MarksOf(Events, OverviewMenuOptions.Shot, side),
                shot => Assert.InRange(v3d.distXY(shot.from, PlaceOf(side, shot)), 0f, 3f)
            );

        static v3d PlaceOf(TeamID side, StatsMark mark) =>
            mark.source!.Men.Single(man => man.Side == side && man.Number == mark.player).Place;
    }

    /// <summary>A saved shot ends where it would have gone, a blocked one where it was stopped.</summary>
    [Fact]
    public void ShotsEndWhereTheyWereGoingOrWereBlocked()
    {
        var shots = sides.SelectMany(side => StatsOverview.MarksOf(Events, OverviewMenuOptions.Shot, side)).ToLookup(shot => shot.kind);
        Assert.All(shots[StatsKind.OnTarget], shot => Assert.InRange(MathF.Abs(shot.to!.Value.vy), 0f, cSoccerEngine.goalY / 2f + .5f));
        Assert.Contains(shots[StatsKind.Blocked], shot => MathF.Abs(shot.to!.Value.vx) < cSoccerEngine.pitchHalfLength - 5f);
    }

    [Fact]
    public void WarmthSpreadsRoundAPlace()
    {
        var heat = new HeatmapData([new v3d(0f, 0f), new v3d(0f, 0f), new v3d(60f, 0f)]);
        Assert.Equal(1f, heat[208, 156]);
        Assert.InRange(heat[218, 156], .5f, .6f);
        Assert.Equal(0f, heat[240, 156]);
        Assert.True(heat[415, 156] > 0f);
    }

    [Theory]
    [InlineData(0f, 0f, 0f, 0f)]
    [InlineData(-53.5f, 0f, -53f, 0f)]
    [InlineData(52f, 0f, 51f, 0f)]
    [InlineData(10.7f, -12.34f, 10f, -12.34f)]
    [InlineData(55.7f, 0f, 54f, 0f)]
    [InlineData(-55.7f, 0f, -54f, 0f)]
    [InlineData(0f, -42f, 0f, -41f)]
    public void PlacesArePacked(float x, float y, float unpackedX, float unpackedY)
    {
        v3d place = StatsPositionConverter.UnconvertPosition(StatsPositionConverter.ConvertPosition(new v3d(x, y, 1f)));
        Assert.Equal((unpackedX, unpackedY, 0f), (place.vx, MathF.Round(place.vy, 2), place.vz));
    }

    /// <summary>Defenders stand at x = 10 and 12, either on both sides of the pass or on the same side.</summary>
    [Theory]
    [InlineData(0f, 11.5f, true, PassType.Short)]
    [InlineData(0f, 20f, true, PassType.Through)]
    [InlineData(0f, 20f, false, PassType.Normal)]
    [InlineData(20f, 0f, true, PassType.Normal)]
    [InlineData(0f, 45f, true, PassType.Through)]
    [InlineData(0f, 40f, false, PassType.Long)]
    public void PassesAreToldApart(float from, float to, bool splitsDefence, PassType expected) =>
        Assert.Equal(
            expected,
            PassEvent.CalculatePassType(new v3d(from, 0f), new v3d(to, 0f), 1, [new v3d(10f, 4f), new v3d(12f, splitsDefence ? -4f : 6f)])
        );

    [Theory]
    [InlineData(40f, 30f, 44f, 2f, 1, true)]
    [InlineData(40f, 30f, 30f, 2f, 1, false)]
    [InlineData(40f, 5f, 44f, 2f, 1, false)]
    [InlineData(40f, 30f, 44f, 2f, -1, false)]
    [InlineData(-40f, -30f, -44f, 2f, -1, true)]
    public void ACrossComesFromTheWingBeforeTheGoal(float fromX, float fromY, float toX, float toY, int direction, bool expected) =>
        Assert.Equal(expected, CrossEvent.IsCrossEvent(new v3d(fromX, fromY), new v3d(toX, toY), direction));

    private static (MatchEventType, TeamID, int, float) Describe(MatchEvent known) =>
        (known.EventType, known.Team, known.PlayerOnBall, known.Time);
}
