using Avalonia.Headless.XUnit;
using ME;
using Zor.Tools;

namespace Zor.Desktop.Tests;

/// <summary>Everybody on the pitch has to move as people do, whatever happens in the match.</summary>
public class PeopleOnThePitchTests(ITestOutputHelper output)
{
    [AvaloniaTheory]
    [InlineData(mmTeamSkill.Excellent, false)]
    [InlineData(mmTeamSkill.Good, true)]
    [InlineData(mmTeamSkill.Terrible, false)]
    public void NobodyLeavesThePitchRunsOnTheSpotOrStandsInAnother(mmTeamSkill skill, bool hasShootout)
    {
        var input = TestMatch.Create(5, ClipTable.BuiltIn, skill, skill);
        input.fixture.penalties = hasShootout;
        (input.setup.periods.halfTime, input.setup.periods.fullTime) = (400, 800);
        var watch = new PitchWatch(input);
        watch.Watch();
        Check(watch);
    }

    /// <summary>The same check in whole matches between clubs of three strengths, which takes minutes.</summary>
    [AvaloniaFact(Explicit = true)]
    public void NorInTwentyWholeMatches()
    {
        (int Lowest, int Highest)[] bands = [(76, 90), (66, 75), (50, 65)];
        using var career = new CareerWindow();
        var sides = new CareerSides();
        var watches = Enumerable
            .Range(0, 20)
            .Select(seed =>
            {
                var (lowest, highest) = bands[seed % bands.Length];
                var (home, away) = sides.Draw(lowest, highest, gap: 0, seed)!.Value;
                return new PitchWatch(sides.Create(home, away, seed, new(), ClipTable.BuiltIn));
            })
            .ToList();
        Parallel.ForEach(watches, new ParallelOptions { MaxDegreeOfParallelism = 4 }, watch => watch.Watch());
        Assert.All(watches, Check);
    }

    [AvaloniaTheory]
    [InlineData(false, engineStates.PENALTY_PREPARE)]
    [InlineData(true, engineStates.SHOOTOUT_RUN_UP)]
    public void AGoalkeeperWaitsForAPenaltyWithHisArmsSpread(bool isShootout, int engineState)
    {
        const float frame = 1 / 30f,
            hanging = .55f;
        var input = TestMatch.Create(7, ClipTable.BuiltIn);
        if (isShootout)
            (input.fixture.penalties, input.setup.periods.halfTime, input.setup.periods.fullTime) = (true, 20, 40);
        var play = new MatchPlayback(input);
        var scene = new MatchScene(play.Match, SampleClubs.League[0], SampleClubs.League[1]) { Moment = () => play.Live };
        if (!isShootout)
        {
            play.debug.debugForcePenalty = true;
            (play.debug.debugSpot, play.debug.debugSpotSide) = (DebugSpot.FreeKick, TeamID.HOME);
        }
        cState Shown() => play.Match.findStateAt(play.Live)!;
        play.RunTo(sample => sample.State.engineState == (isShootout ? engineStates.SHOOTOUT_RUN_DOWN : engineState));
        // The second before the goalkeeper goes for the ball counts.
        List<float> apart = [];
        for (bool hasCome = false; !hasCome || Shown().engineState == engineState; hasCome |= Shown().engineState == engineState)
        {
            scene.Advance(frame);
            var keeper = scene.Men.First(man => man.IsShown && man.Player.IsGoalkeeper && man.Player.team.homeAway != Shown().teamInPlay);
            apart.Add((keeper.Figure.PlaceOf(Bone.HandLeft).Translation - keeper.Figure.PlaceOf(Bone.HandRight).Translation).Length());
            play.Advance(frame);
        }
        float waiting = apart[^45..^15].Max();
        Assert.True(waiting > hanging, $"his hands are {waiting} m apart");
    }

    private void Check(PitchWatch watch)
    {
        output.WriteLine($"{watch}");
        Assert.True(watch.FurthestOut.Metres <= 3, $"{watch}");
        Assert.True(watch.LongestOnTheSpot.Seconds <= .5f, $"{watch}");
        Assert.True(watch.ThroughTheBoards == 0, $"{watch}");
        Assert.True(watch.InOneAnother < .005f, $"{watch}");
        Assert.True(watch.MissedHeaders < .2f, $"{watch}");
    }
}
