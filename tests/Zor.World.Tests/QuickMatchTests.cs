using System.Globalization;

namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class QuickMatchTests : IDisposable
{
    private readonly PlainWorld world = new();
    private readonly Team[] sides;

    public QuickMatchTests()
    {
        world.ClubWithSquad(1, 25, rating: 72);
        world.ClubWithSquad(2, 25, rating: 70);
        world.Game.ManagedClubCountryID = 1;
        sides = world.Game.g_tm;
        for (short id = 1; id <= 2; id++)
            Team.LoadTeam(sides[id - 1], id - 1, id, true, Team.PickStrongest, Team.AimWin, (int)CompetitionType.League, 1, 0);
    }

    public void Dispose() => world.Dispose();

    /// <summary>If a text changes, the results of all simulated matches change.</summary>
    [Theory]
    [InlineData(
        9,
        "2-1 (-1--1) 53:11/0 119:29/0 66:77/0 a53:15 a119:19 a66:71 y4:71 s49:17>29 s82:77>89 s54:57>81 i35:13/2/100 i80:9/59/139 44%15/8/3 56%13/12/8 *11 1068736667"
    )]
    [InlineData(
        5767,
        "5-1 (-1--1) 19:11/1 73:23/0 38:11/0 49:11/1 75:11/1 55:61/0 a73:21 a38:19 a55:77 y44:15 y6:69 s76:7>37 s79:25>31 s66:17>23 s81:57>81 s83:63>87 s54:69>83 i57:65/5/308 i81:57/4/102 65%13/5/6 35%9/5/8 *11 2068944287"
    )]
    public void OneSeedOneMatch(int seed, string expected)
    {
        var match = Play(seed, CompetitionType.PreSeasonComp);
        var events = match
            .goal.Select(goal => $"{goal.time}:{goal.playerid}/{goal.type}")
            .Concat(match.assist.Select(assist => $"a{assist.time}:{assist.playerid}"))
            .Concat(match.yellow.Select(card => $"y{card.time}:{card.playerid}"))
            .Concat(match.red.Select(card => $"r{card.time}:{card.playerid}"))
            .Concat(match.sub.Select(sub => $"s{sub.time}:{sub.playeroffid}>{sub.playeronid}"))
            .Concat(match.injury.Select(injury => $"i{injury.time}:{injury.playerid}/{injury.length}/{injury.type}"));
        var statistics = match.fixtureClubs!.Select(side => $"{side.possession}%{side.shotsongoal}/{side.shotsontarget}/{side.corners}");
        Assert.Equal(
            expected,
            string.Create(
                CultureInfo.InvariantCulture,
                $"{match.homeScore}-{match.awayScore} ({match.homePenalty}-{match.awayPenalty}) {string.Join(' ', events)} {string.Join(' ', statistics)} *{match.manofmatch} {world.Game.Random.GetSeed()}"
            )
        );
    }

    /// <summary>The club's doctors treat only the user's players.</summary>
    [Theory]
    [InlineData(1, 1, 30)]
    [InlineData(2, 2, 59)]
    public void TheUsersMenComeBackSooner(short managed, params int[] days)
    {
        world.ManageClub(managed);
        Facilities.Open(managed);
        world.Game.CurrentFacilities.FacilityLevels[Facility.ClubZone] = 10;
        Assert.Equal(days, Play(9, CompetitionType.PreSeasonComp).injury.Select(injury => (int)injury.length));
    }

    /// <summary>At home an equal side wins one match of two, one that is two points better 58 %, and a clearly stronger one seven of ten.</summary>
    [Theory]
    [InlineData(70, 0.50)]
    [InlineData(72, 0.58)]
    [InlineData(76, 0.69)]
    [InlineData(90, 0.69)]
    public void TheGreaterTheLeadTheMoreOftenASideWins(byte rating, double wins)
    {
        world.Game.g_ClubData[1].squad.playerData.ForEach(player => player.CacheRating = player.StartRating = rating);
        var matches = Enumerable.Range(1, 3000).Select(seed => Play(seed * 37)).ToList();
        Assert.Equal(wins, matches.Average(match => match.homeScore > match.awayScore ? 1 : 0), 0.025);
    }

    [Fact]
    public void AMatchHasNearlyThreeGoalsAndEachOfItsMinutesOneEvent()
    {
        var matches = Enumerable.Range(1, 4000).Select(seed => Play(seed * 37)).ToList();
        Assert.InRange(matches.Average(match => match.homeScore + match.awayScore), 2.7, 2.9);
        Assert.Contains(matches, match => match is { homeScore: > 5, awayScore: 0 });
        Assert.Contains(matches, match => match is { homeScore: > 3, awayScore: 3 });
        Assert.All(
            matches,
            match =>
            {
                int[] minutes =
                [
                    .. match.goal.Select(goal => goal.time),
                    .. match.sub.Select(sub => sub.time),
                    .. match.yellow.Select(card => card.time),
                ];
                Assert.Equal(minutes.Length, minutes.Distinct().Count());
                Assert.DoesNotContain(match.sub, sub => match.red.Exists(card => card.playerid == sub.playeroffid));
                Assert.DoesNotContain(
                    match.goal,
                    goal => match.sub.Exists(sub => sub.playeroffid == goal.playerid && sub.time < goal.time)
                );
                // An injured player goes off at once, and does nothing afterwards.
                foreach (var hurt in match.injury.Where(hurt => !match.red.Exists(card => card.playerid == hurt.playerid)))
                {
                    Assert.DoesNotContain(match.sub, sub => sub.playeroffid == hurt.playerid && sub.time != hurt.time);
                    Assert.DoesNotContain(match.yellow, card => card.playerid == hurt.playerid && card.time > hurt.time);
                    Assert.DoesNotContain(match.goal, goal => goal.playerid == hurt.playerid && goal.time > hurt.time);
                }
            }
        );
    }

    [Fact]
    public void HalfOfAllLevelTiesAreWonInExtraTimeByMenWhoAreStillThere()
    {
        var level = Enumerable
            .Range(1, 6000)
            .Select(seed => Play(seed * 37, CompetitionType.International))
            .Where(match => match.goal.Exists(IsLate) || HasShootOut(match))
            .ToList();
        Assert.InRange(level.Average(match => HasShootOut(match) ? 1 : 0), 0.42, 0.55);
        Assert.All(
            level,
            match =>
            {
                Assert.Equal(match.homeScore + match.awayScore, match.goal.Count);
                Assert.Equal(match.homeScore == match.awayScore, HasShootOut(match));
                var gone = match.red.Select(card => card.playerid).Concat(match.sub.Select(sub => sub.playeroffid));
                Assert.DoesNotContain(match.goal, goal => IsLate(goal) && gone.Contains(goal.playerid));
                Assert.All(match.tm1, man => Assert.InRange(man.timeFinished, -1, 90));
            }
        );

        static bool IsLate(Goal goal) => goal.time > 90;

        static bool HasShootOut(Fixture match) => match.homePenalty > 0 || match.awayPenalty > 0;
    }

    /// <summary>With one seed for all dates the same match would end alike in every season.</summary>
    [Fact]
    public void AMatchEndsAnotherWayInEverySeason()
    {
        var goals = Enumerable
            .Range(2038, 20)
            .Select(year =>
            {
                var match = new Fixture
                {
                    TeamIDs = [1, 2],
                    competitiontype = (int)CompetitionType.League,
                    CompetitionID = 1,
                    countryid = 1,
                    Time = new DateTime(year, 8, 14, 15, 0, 0),
                };
                world.Game.CurrentDate = match.Time;
                Schedule.Play(match, match.Time);
                return string.Join(' ', match.goal.Select(goal => $"{goal.time}:{goal.playerid}"));
            })
            .ToList();
        Assert.InRange(goals.Distinct().Count(), 15, 20);
    }

    [Fact]
    public void WhoHasScoredIsWatched()
    {
        Play(1);
        var (team, stats) = (sides[0], world.Game.g_eq_tmstats[0]);
        stats.Initialise();
        int[] forwards = Places(ePlayerPosition.Attacker);
        int[] others = [.. Places(ePlayerPosition.Midfielder), .. Places(ePlayerPosition.Defender)];
        double usual = CountGoals();
        stats.goal[forwards[0]] = 1;
        Assert.InRange(CountGoals() / usual, 0.49, 0.63);

        int[] Places(ePlayerPosition role) =>
            Enumerable.Range(0, Team.Starters).Where(place => Game.playerData(team.lineup[place]).PrimaryRole == role).ToArray();

        // The goals of the first forward, for each goal of a player who is no forward.
        double CountGoals()
        {
            var scorers = Enumerable.Range(0, 40_000).Select(_ => EngineQuick.GetGoalScorer(team, 60, 0)).ToList();
            return scorers.Count(place => place == forwards[0]) / (double)scorers.Count(others.Contains);
        }
    }

    [Fact]
    public void NobodyComesFromAnEmptyPlaceAndSomebodyAlwaysScores()
    {
        // Only one substitute; with ratings of 0 no player counts as a scorer.
        foreach (var side in sides)
        {
            Array.Clear(side.lineup, 11, 6);
            Array.Clear(side.plyrating);
        }
        var matches = Enumerable.Range(1, 200).Select(seed => Play(seed)).ToList();
        Assert.All(matches, match => Assert.All(match.sub, sub => Assert.Contains(sub.playeronid, sides.Select(side => side.lineup[17]))));
        Assert.All(matches, match => Assert.Equal(match.homeScore + match.awayScore, match.goal.Count(goal => goal.playerid != 0)));
        Assert.All(
            matches,
            match =>
                Assert.Equal(
                    (0, -1, -1, 0),
                    (match.tm1[12].Id, match.tm1[12].timeStarted, match.tm1[12].timeFinished, match.tm1[12].performance)
                )
        );
    }

    [Fact]
    public void ASideWithoutPlayersLeavesTheMatchOpen()
    {
        Array.Clear(sides[1].lineup);
        Assert.Equal((0, 0, false), Play(1) is var match ? (match.homeScore, match.awayScore, match.isPlayed) : default);
    }

    private Fixture Play(int seed, CompetitionType type = CompetitionType.League)
    {
        var match = new Fixture
        {
            TeamIDs = [1, 2],
            competitiontype = (int)type,
            CompetitionID = 1,
            countryid = 1,
            finalCompetitionFixture = type != CompetitionType.League,
            StageName = "final",
        };
        world.Game.Random.SetSeed(seed);
        EngineQuick.PlayFixture(match, PlainWorld.Start);
        return match;
    }
}
