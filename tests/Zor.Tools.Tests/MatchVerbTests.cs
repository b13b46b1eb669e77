using ME;
using Zor.Core;

namespace Zor.Tools.Tests;

public sealed class MatchVerbTests
{
    [Fact]
    public void AMatchThatBreaksOffTakesNoOtherWithIt()
    {
        var batch = new MatchBatch(
            seed => seed == 13 ? throw new InvalidOperationException("Nobody has the ball.") : new MatchReport { seed = seed, states = 1 },
            seed => $"match --seed {seed}"
        );
        var reports = batch.Play(11, 5);
        Assert.Equal([11, 12, 13, 14, 15], reports.Select(report => report.seed));
        Assert.StartsWith("seed 13 broke off: Nobody has the ball. Repeat it with: match --seed 13", Assert.Single(reports[2].findings));
        Assert.All(reports.Where(report => report.seed != 13), report => Assert.Empty(report.findings));
    }

    [Theory]
    [InlineData("match --home-formation 99", "The home side's formation 99 is unknown.")]
    [InlineData("match --clips nowhere.json", "There is no clip table nowhere.json.")]
    [InlineData("match --home Nowhere --away Elsewhere", "There is no club Nowhere.")]
    [InlineData("match --band 98-99 --gap 40", "No two clubs of 98-99 are 40 points apart.")]
    [InlineData("match --season Nowhere", "There is no club Nowhere.")]
    [InlineData("match --set SHOOT=1", "SHOOT=1 is no tuning value: SHOOT_WEIGHT=3000 would be.")]
    [InlineData(
        "match --sweep speed=1,2",
        "speed=1,2 is no sweep: mentality=1,3,5, \"strategy=High Press,Park Bus\" or SHOOT_WEIGHT=2000,3000 would be."
    )]
    [InlineData(
        "match --away-set speed=3",
        "speed=3 is no instruction: backline=3, counterattack=true or \"strategy=High Press\" would be."
    )]
    public void AMatchThatCannotStartIsRefusedInOneLine(string line, string fault)
    {
        var (code, output, errors) = Command.Run(line);
        Assert.Equal(ExitCodes.WrongUse, code);
        Assert.Empty(output);
        Assert.Equal([fault], errors);
    }

    [Fact]
    public void SweepsAreTriedInAllCombinationsOnBothSides()
    {
        List<string> faults = [];
        var sweeps = new[]
        {
            MatchSweep.Read("strategy=None,park-bus", TeamID.HOME, TestFormations.All, null, faults)!,
            MatchSweep.Read("mentality=1,5", TeamID.AWAY, TestFormations.All, null, faults)!,
            MatchSweep.Read("THROUGH_BALL_DIST_WEIGHT=2", TeamID.HOME, TestFormations.All, null, faults)!,
        };
        Assert.Empty(faults);

        var tried = MatchSweep
            .Combine(sweeps)
            .Select(one =>
            {
                var input = TestMatch.Create(1, ClipTable.BuiltIn);
                one.Change(input);
                var (home, away) = (input.fixture.home.inst, input.fixture.away.inst);
                return (one.Value, home.backline.value, away.mentality.value, input.setup.spaceball.THROUGH_BALL_DIST_WEIGHT.Value);
            });

        Assert.Equal(
            [("None, 1, 2", 2, 1, 2f), ("None, 5, 2", 2, 5, 2f), ("park-bus, 1, 2", 1, 1, 2f), ("park-bus, 5, 2", 1, 5, 2f)],
            tried
        );
    }

    [Fact]
    public void OneSideParksTheBusAndTheOtherThrowsEverybodyForward()
    {
        var bus = MatchSweep.Read("strategy=park-bus", TeamID.HOME, TestFormations.All, null, [])!.Values[0];
        var attack = MatchSweep.Read("strategy=all-out-attack", TeamID.AWAY, TestFormations.All, null, [])!.Values[0];
        var matches = new MatchBatch(
            seed =>
            {
                var input = TestMatch.Create(seed, ClipTable.BuiltIn);
                bus.Change(input);
                attack.Change(input);
                return new MatchRunner().Play(input);
            },
            _ => ""
        ).Play(1, 30);

        Assert.InRange(AttackHasMore((match, side) => match.shots[side]), 1, 20);
        Assert.InRange(AttackHasMore((match, side) => match.play.behindBall[side]), -5, -1.2);
        Assert.InRange(AttackHasMore((match, side) => match.play.blockHeight[side]), 4, 25);

        double AttackHasMore(Func<MatchReport, int, double> figure) => matches.Average(match => figure(match, 1) - figure(match, 0));
    }

    [Fact]
    public void RolesAreComparedWhereTheSameMenCanHaveThemAll()
    {
        List<string> faults = [];
        Assert.Null(MatchSweep.Read("role=WINGER,STOPPER", TeamID.HOME, TestFormations.All, null, faults));
        Assert.Null(MatchSweep.Read("role=SUPPORT_STRIKER", TeamID.HOME, TestFormations.All, TestFormations.f442, faults));
        Assert.Equal(["Nobody has a place that offers WINGER, STOPPER.", "Nobody has a place that offers SUPPORT_STRIKER."], faults);

        var sweep = MatchSweep.Read("role=ADV_PLAYMAKER,support_striker", TeamID.HOME, TestFormations.All, null, faults)!;
        var input = TestMatch.Create(1, ClipTable.BuiltIn);
        sweep.Values[1].Change(input);
        var inst = input.fixture.home.inst;
        int attackingMidfielder = 9;
        Assert.Equal([attackingMidfielder], sweep.Places);
        Assert.Equal((TestFormations.f4231, 1), (inst.formationid, inst.playerRoles[attackingMidfielder]!.value));
        Assert.Empty(input.FindFaults());
    }

    [Fact]
    public void WhatDoesNotLookLikeFootballIsNamed()
    {
        var matches = Enumerable.Range(0, 60).Select(seed => new MatchReport { seed = seed, score = [2, 1] }).ToList();
        matches.ForEach(match => (match.shots[0], match.fouls[1], match.penalties[0], match.penaltyGoals[0]) = (20, 27, 1, 1));

        var strict = new FootballTable("clubs", tolerance: 1);
        strict.Add("72-82", matches);
        var patient = new FootballTable("clubs", tolerance: 2);
        patient.Add("72-82", matches);

        Assert.DoesNotContain(strict.Faults, fault => fault.Contains("goals") || fault.Contains("shots"));
        Assert.Contains("72-82: fouls 27.0, wanted 18.0 to 26.0", strict.Faults);
        Assert.Contains("72-82: scored % 100, wanted 72 to 82", strict.Faults);
        Assert.DoesNotContain(patient.Faults, fault => fault.Contains("fouls"));
    }

    [Fact]
    public void TheMatchOfTwoClubsIsTheSameAloneAndAmongOthers()
    {
        string folder = Directory.CreateTempSubdirectory("zor24-").FullName;
        using var cleared = new Cleared(folder);
        using var opened = new Bootstrap(folder, TimeProvider.System);
        var source = MatchSource.Create(new MatchOptions { ClubBand = "60-95", Step = 1 }, [])!;
        var alone = source.Create(5, []);
        for (int seed = 1; seed < 5; seed++)
            source.Create(seed, []);

        var again = source.Create(5, []);

        Assert.Equal(Describe(alone), Describe(again));

        static string Describe(MatchInput input) =>
            string.Join(
                '\n',
                new[] { input.fixture.home, input.fixture.away }.Select(side =>
                    $"{side.name} {side.inst.mentality.value} {side.inst.width.value} {side.inst.captain.value} "
                    + string.Join(' ', side.players.Select(player => $"{player?.id} {player?.passing.value} {player?.fitness.value}"))
                )
            );
    }

    [Fact]
    public void RivalsWhoPlayAnotherSportAreNamedAfterThirtyMatches()
    {
        string folder = Directory.CreateTempSubdirectory("zor24-").FullName;
        using var cleared = new Cleared(folder);
        using var opened = new Bootstrap(folder, TimeProvider.System);
        var meetings = MatchSource
            .Create(
                new MatchOptions
                {
                    Rivals = 4,
                    Number = 8,
                    Seed = 3,
                    Step = 1,
                },
                []
            )!
            .Meetings!;
        Assert.All(meetings.Pairs, pair => Assert.Equal(pair.One.LeagueID, pair.Other.LeagueID));

        // The second pair shoots at will; the third only looks odd in its first matches.
        var table = new RivalsTable(
            meetings,
            8,
            seeds =>
                [
                    .. seeds.Select(seed =>
                    {
                        int pair = meetings.PairOf(seed);
                        var match = new MatchReport
                        {
                            seed = seed,
                            states = 1,
                            score = [pair == 2 && seeds.Count == 4 * 8 ? 4 : 2, 1],
                        };
                        match.shots[1] = pair == 1 ? 40 : 24;
                        return match;
                    }),
                ]
        );

        Assert.Equal([8, 30, 30, 8], table.Played);
        Assert.Equal(
            [$"{meetings.Pairs[1].One.Name} v {meetings.Pairs[1].Other.Name} ({meetings.Pairs[1].One.League.Name}): 40.0 shots a match"],
            table.FindFaults()
        );
    }

    private sealed class Cleared(string folder) : IDisposable
    {
        public void Dispose() => Directory.Delete(folder, recursive: true);
    }
}
