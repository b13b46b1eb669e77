using System.Numerics;
using Avalonia.Headless.XUnit;
using ME;

namespace Zor.Desktop.Tests;

/// <summary>The referee and the others beside the players are shown as the match has them.</summary>
public class OfficialsTests
{
    private const float Frame = 1 / 30f,
        FlagIsUp = .5f;

    [AvaloniaFact]
    public void InTwentyMatchesNothingIsShownThatTheMatchDoesNotKnow()
    {
        int offsides = 0,
            throwIns = 0;
        for (int seed = 1; seed <= 20; seed++)
        {
            var play = Play(seed);
            var scene = SceneOf(play);
            var kits = new FixtureKitHelper(play.Match.fixtureInfo);
            AssertShirts(scene, kits);
            play.Speed = 12;
            int[] raised = new int[2],
                wanted = new int[2];
            while (!play.Match.finished)
            {
                play.Advance(Frame);
                scene.Advance(Frame * play.Speed);
                var state = play.Match.findStateAt(play.Live) ?? play.Match.Shown;
                var shown = scene.Officials;
                Assert.Equal(play.Match.GetSignal(play.Match.physio, state) != physioStates.NONE, shown.HasPhysio);
                Assert.True(shown.HasMedics || play.Match.GetSignal(play.Match.medics, state) == medicsStates.NONE);
                int card = play.Match.GetSignal(play.Match.referee, state);
                Assert.True(!shown.ShowsYellow || card is refStates.YELLOW_CARD or refStates.SECOND_YELLOW_CARD);
                Assert.True(!shown.ShowsRed || card is refStates.RED_CARD or refStates.SECOND_YELLOW_CARD);
                for (int i = 0; i < 2; i++)
                {
                    int signal = play.Match.GetSignal(play.Match.linesmen[i], state);
                    // An arm needs a moment to go up and down.
                    (raised[i], wanted[i]) = signal == wanted[i] ? (raised[i] + 1, signal) : (0, signal);
                    if (raised[i] < 5)
                        continue;
                    Assert.Equal(signal == linesmanStates.OFFSIDE, shown.FlagOf(i) > FlagIsUp);
                    offsides += signal == linesmanStates.OFFSIDE ? 1 : 0;
                    throwIns += signal == linesmanStates.THROW_IN ? 1 : 0;
                }
            }
        }
        Assert.True(offsides > 0 && throwIns > 0, $"{offsides} and {throwIns} flags seen");
    }

    [AvaloniaTheory]
    [InlineData(engineStates.YELLOW_CARD, true, false)]
    [InlineData(engineStates.RED_CARD, false, true)]
    [InlineData(engineStates.SECOND_YELLOW_CARD, true, true)]
    [InlineData(engineStates.NO_CARD, false, false)]
    public void TheRefereeShowsTheCardToTheManWhoGetsIt(int engineState, bool isYellow, bool isRed)
    {
        var (play, scene) = Pause();
        var booked = play
            .Match.teams[1]
            .players.Values.MaxBy(man => v3d.dist(man.newRun.positionAbs(play.Live), play.Match.ball.getPositionAbs(play.Live)))!;
        var state = Stage(play, engineState, booked);
        bool yellow = false,
            red = false;
        for (float age = 0; age < 2.6f; age += Frame)
        {
            Advance(play, scene, state, age);
            (yellow, red) = (yellow | scene.Officials.ShowsYellow, red | scene.Officials.ShowsRed);
        }
        Assert.Equal((isYellow, isRed), (yellow, red));
        var way = booked.newRun.positionAbs(state.time + 2.6f).ToScene() - scene.Officials.Referee.Place;
        Assert.Equal(0, MathF.IEEERemainder(MathF.Atan2(way.X, way.Z) - scene.Officials.Referee.Heading, MathF.Tau), .1f);
    }

    [AvaloniaFact]
    public void ThePhysioAndHisHelpersComeToAManWhoIsBadlyHurt()
    {
        var (play, scene) = Pause();
        var hurt = play.Match.teams[0].players.Values.First(man => man.teamPos == 7);
        var state = Stage(play, engineStates.INJURY_PHYSIO_RUN_ON, hurt);
        Advance(play, scene, state, 0);
        Assert.False(scene.Officials.HasPhysio);

        state.signals[play.Match.officials.IndexOf(play.Match.physio)] = physioStates.ASSESS;
        Advance(play, scene, state, 0);
        Assert.Equal((true, false), (scene.Officials.HasPhysio, scene.Officials.HasMedics));
        state.infoThen!.injID = cInjuries.data.First(injury => cInjuries.needsMedics(injury.Value)).Key;
        Advance(play, scene, state, 0);
        Assert.True(scene.Officials.HasMedics);
    }

    private static void AssertShirts(MatchScene scene, FixtureKitHelper kits)
    {
        foreach (var man in scene.Men)
        {
            var sheet = man.Figure.Kit!;
            bool isHome = man.Player.team.homeAway == TeamID.HOME,
                isKeeper = sheet.Outfit.Gloves;
            var colour = (isHome, isKeeper) switch
            {
                (true, true) => kits.homeKeeperColour,
                (true, false) => kits.homeColour1,
                (false, true) => kits.awayKeeperColour,
                _ => kits.awayColour1,
            };
            Assert.Equal(colour.ToSkia(), sheet.Outfit.Shirt);
            Assert.Equal(isHome ? kits.homeSponsor : kits.awaySponsor, sheet.Outfit.Sponsor);
        }
        // The bars have the colours of the shirts, except those too dark to see; visitors who look like their hosts get their second
        // colour.
        var (home, away) = ClubPaint.Pair(kits);
        Assert.InRange(Distance(home, kits.homeColour1), 0, 25);
        Assert.InRange(Math.Min(Distance(away, kits.awayColour1), Distance(away, kits.awayColour2)), 0, 25);

        static double Distance(ClubPaint paint, Colour shirt) =>
            ColourSight.Difference(new(paint.Fill.Color.R / 255f, paint.Fill.Color.G / 255f, paint.Fill.Color.B / 255f), shirt);
    }

    /// <summary>A short match, in which as much happens in a minute as in any other.</summary>
    private static MatchPlayback Play(int seed)
    {
        var input = TestMatch.Create(seed, ClipTable.BuiltIn);
        (input.setup.periods.halfTime, input.setup.periods.fullTime) = (400, 800);
        var (home, away) = (SampleClubs.League[seed % 20], SampleClubs.League[(seed + 7) % 20]);
        (input.fixture.home.colour, input.fixture.home.numberColour) = (home.Colour1, home.Colour2);
        (input.fixture.away.colour, input.fixture.away.numberColour) = (away.Colour1, away.Colour2);
        (input.fixture.away.colourAway, input.fixture.away.numberColourAway) = (away.Colour2, away.Colour1);
        return new(input);
    }

    private static MatchScene SceneOf(MatchPlayback play) =>
        new(play.Match, SampleClubs.League[0], SampleClubs.League[1]) { Moment = () => play.Live };

    private static (MatchPlayback, MatchScene) Pause()
    {
        var play = Play(3);
        play.RunTo(sample => sample.State.engineState == engineStates.PLAYER_IN_CONTROL && sample.Time > 90f);
        return (play, SceneOf(play));
    }

    /// <summary>Writes an event about a player into the current state of the match.</summary>
    private static cState Stage(MatchPlayback play, int engineState, cPlayer man)
    {
        var state = play.Match.findStateAt(play.Live)!;
        state.engineState = engineState;
        state.infoThen = new StateInfo { team = man.team.homeAway, playerNum = man.playerNum };
        return state;
    }

    private static void Advance(MatchPlayback play, MatchScene scene, cState state, float age)
    {
        var ball = play.Match.ball.getPositionAbs(play.Live).ToScene();
        scene.Officials.Advance(new MatchMoment(play.Match, state, state.time + age, Frame, Frame, ball, ball));
    }
}
