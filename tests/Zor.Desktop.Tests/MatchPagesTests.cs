using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using ME;

namespace Zor.Desktop.Tests;

public sealed class MatchPagesTests : IDisposable
{
    private const int England = 1,
        Spain = 2;

    public void Dispose() => Game.instance = null;

    // The zone of every place, best first: C champions, E and e continental, P promotion, o play-offs, R relegation.
    [Theory]
    [InlineData("CEEEEEe..........RRR", "4 6 7", 0, 0, 3)]
    [InlineData("CEE.....", "3", 0, 0, 0)]
    [InlineData("CPoooo............RR", "", 3, 4, 2)]
    [InlineData("CP..................", "", 2, 0, 0)]
    [InlineData("CEEEEEe........ooR", "4 6 7", 0, 0, 2, true)]
    public void PlacesShowWhatTheyLeadTo(
        string zones,
        string continental,
        int promoted,
        int playOffs,
        int relegated,
        bool canStayUp = false
    )
    {
        int[] bounds = [.. continental.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        const string letters = ".CEePotR";

        var found = Enumerable
            .Range(1, zones.Length)
            .Select(place => letters[(int)TableZones.Of(place, zones.Length, bounds, promoted, playOffs, relegated, canStayUp)]);

        Assert.Equal(zones, string.Concat(found));
    }

    [Fact]
    public void ADayBeginsWithTheUsersLeagueAndLeavesOutForeignOnes()
    {
        Fixture[] day =
        [
            Match(1, 2, competition: 7),
            Match(3, 4, competition: 5),
            Match(5, 6, competition: 4, country: Spain),
            Match(7, 8, competition: 9, type: CompetitionType.Continental, country: 0),
            Match(9, 10, competition: 7),
            Match(11, 12, competition: 3, type: CompetitionType.Cup, country: Spain),
            Match(13, 14, competition: 8, type: CompetitionType.Cup, country: Spain),
        ];
        Game.instance = new Game();

        var groups = MatchdayGroups.Of(day, England, ownLeague: 7);

        // The foreign cup has the lowest number, but is left out.
        Assert.Equal(
            ["League 7: 2", "League 5: 1", "Cup 8: 1", "Continental 9: 1"],
            groups.Select(group => $"{group.Type} {group.CompetitionID}: {group.Fixtures.Count}")
        );
    }

    [Fact]
    public void AFinalIsCalledOne()
    {
        Game.instance = new Game { g_CupData = { [3] = new CupData { Name = "Crown Cup" } } };
        var match = Match(1, 2, competition: 3, type: CompetitionType.Cup);
        Assert.Equal("Crown Cup", MatchTexts.Occasion(match));
        match.finalCompetitionFixture = true;
        Assert.Equal("Crown Cup, Final", MatchTexts.Occasion(match));
        // A super cup has no other match.
        Game.instance.g_CupData[3].CupOrderIndex = 3;
        Assert.Equal("Crown Cup", MatchTexts.Occasion(match));
    }

    /// <summary>In the first line of a narrow pitch, two men with long names stand beside two with short ones.</summary>
    [AvaloniaFact]
    public void NamesOnAPitchAreWholeWhereThereIsRoomAndCoverNoOther()
    {
        var known = FormationData.Formations;
        var places = Enumerable.Range(0, 8).Select(place => new FormationPosData((byte)(place % 4 * 2), (byte)(place / 4)));
        FormationData.Formations = [new Formation { Name = "4-4", PosData = [.. places] }];
        double[] names = [120, 110, 40, 40, 60, 60, 60, 60];
        var men = names
            .Select(name => new Decorator
            {
                Child = new Border { Width = name, Height = 20 },
            })
            .ToList();
        using var window = new TestWindow(new Decorator { Width = 340, Child = new SidePitch(0, men, 0) });
        FormationData.Formations = known;
        Assert.Equal(names, men.Select(man => man.Bounds.Width));
        foreach (var line in men.Chunk(4))
        {
            var row = line.Select(man => man.Bounds).OrderBy(man => man.X).ToList();
            Assert.All(row.Zip(row.Skip(1)), pair => Assert.True(pair.First.Right <= pair.Second.X));
        }
    }

    [Fact]
    public void HomeAndAwayAreCountedApart()
    {
        var records = LeagueRecord.Of([Played(1, 2, 3, 1, 20_001), Played(2, 1, 2, 2, 9_000), Played(1, 3, 0, 1, 10_000), Match(1, 2)]);

        var first = records[1];
        Assert.Equal(
            (2, 1, 0, 1, 3, 2, 15_000L),
            (
                first.HomeGames,
                first.HomeWins,
                first.HomeDraws,
                first.HomeLosses,
                first.HomeGoalsFor,
                first.HomeGoalsAgainst,
                first.AttendanceAverage
            )
        );
        Assert.Equal((0, 1, 0, 2, 2), (first.AwayWins, first.AwayDraws, first.AwayLosses, first.AwayGoalsFor, first.AwayGoalsAgainst));
        Assert.Null(records[3].AttendanceAverage);
    }

    /// <summary>The report calls an injury what the match called it. 100 is a bruise, 117 a torn muscle.</summary>
    [Theory]
    [InlineData(100, 90, "event-knock")]
    [InlineData(100, 46, "event-injured")]
    [InlineData(117, 90, "event-injured")]
    public void WhoeverPlaysOnHasOnlyTakenAKnock(int type, short finished, string expected)
    {
        var fixture = Match(1, 2);
        fixture.CreateClubs();
        fixture.fixtureClubs![1].playerFixtureData[4].Update(7, 0, finished, 6);
        fixture.addInjury(7, 46, 3, type);
        Assert.Equal(expected, MatchEvent.NameOf(fixture, fixture.injury[0]).ToString());
    }

    /// <summary>Both sides score in the last minute, but only the home side's goal follows a pass.</summary>
    [Fact]
    public void AGoalNamesNoPassOfTheOtherSide()
    {
        const int scorer = 7,
            passer = 8,
            opponent = 9;
        Game.instance = new Game();
        var fixture = Match(1, 2);
        fixture.CreateClubs();
        fixture.fixtureClubs![0].playerFixtureData[3].Update(scorer, 0, 90, 6);
        fixture.fixtureClubs[0].playerFixtureData[4].Update(passer, 0, 90, 6);
        fixture.fixtureClubs[1].playerFixtureData[4].Update(opponent, 0, 90, 6);
        fixture.addGoal(scorer, 90, Constants.CONST_GOALTYPE_OPENPLAY);
        fixture.addAssist(passer, 90, 0);
        fixture.addGoal(opponent, 90, Constants.CONST_GOALTYPE_OPENPLAY);

        var goals = MatchEvent.Of(fixture);

        Assert.Equal([(scorer, true), (opponent, false)], goals.Select(goal => (goal.PlayerID, goal.Detail != "")));
    }

    private static Fixture Played(short home, short away, byte scored, byte conceded, int attendance)
    {
        var fixture = Match(home, away);
        (fixture.score, fixture.attendance, fixture.isPlayed) = ([scored, conceded], attendance, true);
        return fixture;
    }

    private static Fixture Match(
        short home,
        short away,
        int day = 1,
        int competition = 1,
        CompetitionType type = CompetitionType.League,
        int country = England
    ) =>
        new()
        {
            TeamIDs = [home, away],
            Time = new DateTime(2026, 8, day),
            CompetitionID = competition,
            competitiontype = (int)type,
            countryid = country,
        };

    /// <summary>Goals are drawn in the net, and misses beside it or over it, though the stored place lies before the line.</summary>
    [Theory]
    [InlineData(StatsKind.Goal, 1, true, true)]
    [InlineData(StatsKind.OffTarget, 1, true, false)]
    [InlineData(StatsKind.OffTarget, 6, false, false)]
    public void AShotEndsWhereItWent(StatsKind kind, float across, bool isBetweenPosts, bool isInNet)
    {
        var shot = new StatsMark(kind, 9, new(-38, 3), new(-50, across));
        var frame = PitchFrame.Around([shot]);
        var (end, net) = (frame.EndOf(shot), frame.GoalNet);
        Assert.Equal((isBetweenPosts, isInNet), (end.X > net.Left && end.X < net.Right, net.Contains(end)));
        Assert.True(end.Y < net.Bottom);
        // A player in the other half is outside the picture, and not in front of this goal.
        Assert.True(frame.At(new(50, 0)).Y > frame.Size.Height);
    }

    [Fact]
    public void EachSideAttacksToTheRight()
    {
        v3d home = new(40, 10),
            away = new(-40, -10);
        Assert.Equal(PitchFrame.Whole(TeamID.HOME).At(home), PitchFrame.Whole(TeamID.AWAY).At(away));
        Assert.True(PitchFrame.Whole(TeamID.AWAY).At(away).X > PitchFrame.Whole(TeamID.AWAY).At(home).X);
    }
}
