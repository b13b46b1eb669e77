using System.Numerics;
using Avalonia.Headless.XUnit;
using ME;

namespace Zor.Desktop.Tests;

public class MatchSceneTests
{
    private const float Frame = 1 / 30f,
        Wide = 16 / 9f,
        Narrow = 4 / 3f;

    // The visitors are so weak that the match has goals.
    private readonly MatchPlayback play = new(TestMatch.Create(7, ClipTable.BuiltIn, away: mmTeamSkill.Terrible));
    private readonly MatchScene scene;

    public MatchSceneTests()
    {
        play.RunTo(sample => sample.State.engineState == engineStates.KICK_OFF);
        scene = new MatchScene(play.Match, SampleClubs.League[0], SampleClubs.League[1]) { Moment = () => play.Live };
    }

    [AvaloniaFact]
    public void TheTelevisionCameraNeverLosesTheBall()
    {
        int lost = 0;
        for (int frame = 0; frame < 6000; frame++)
        {
            play.Advance(Frame);
            scene.Advance(Frame);
            // After a goal the camera follows the scorer.
            if (play.Match.Shown.engineState is engineStates.GOAL or >= engineStates.OUT_OF_PLAY)
                continue;
            var ball = play.Match.ball.getPositionAbs(play.Live);
            var seen = OnPicture(new(ball.vx, ball.vz, -ball.vy));
            if (MathF.Abs(seen.X) > 1 || seen.Y is < -1 or > 1.3f)
                lost++;
        }
        // A long ball may leave the picture for a moment.
        Assert.InRange(lost, 0, 60);
    }

    /// <summary>Otherwise nobody sees a penalty that is saved.</summary>
    [AvaloniaFact]
    public void TheCameraStaysBehindTheTakerOfAPenaltyUntilItIsDecided()
    {
        play.debug.debugForceFouls = [DebugFouls.Foul, DebugFouls.Foul];
        play.RunTo(sample =>
            sample.State is { engineState: engineStates.PENALTY_PREPARE, nextEngineState: not engineStates.PENALTY_PREPARE }
        );
        play.Advance(Frame);
        scene.Advance(Frame);
        var eye = scene.Camera.Eye;
        for (float after = 0; after < 1; after += Frame)
        {
            Assert.InRange(Vector3.Distance(eye, scene.Camera.Eye), 0, 1);
            play.Advance(Frame);
            scene.Advance(Frame);
            if (play.Match.Shown.engineState == engineStates.PENALTY_PREPARE)
                after = 0;
        }
    }

    [AvaloniaTheory]
    [
        InlineData(CameraTypes.REPLAY_CROWD),
        InlineData(CameraTypes.REPLAY_CROWD_BEHIND),
        InlineData(CameraTypes.REPLAY_GOAL_LINE),
        InlineData(CameraTypes.REPLAY_ABOVE_GOAL)
    ]
    [
        InlineData(CameraTypes.REPLAY_FAR_WIDE),
        InlineData(CameraTypes.REPLAY_OPPOSITE_END),
        InlineData(CameraTypes.REPLAY_PENALTY_FAR_CENTER),
        InlineData(CameraTypes.REPLAY_CORNER_CLOSE)
    ]
    public void CamerasAtAGoalShowTheGoalThatWasScoredIn(CameraTypes type)
    {
        play.RunTo(sample => sample.State.engineState == engineStates.GOAL);
        scene.FixedCamera = type;
        for (int frame = 0; frame < 60; frame++)
            scene.Advance(Frame);
        float end = MathF.CopySign(52, play.Match.ball.getPositionAbs(play.Live).vx);
        var goal = OnPicture(new(end, 1.2f, 0));
        Assert.True(MathF.Abs(goal.X) < 1 && MathF.Abs(goal.Y) < 1, $"the goal is at {goal}");
    }

    /// <summary>The picture shows the taker's ball and the goal that he aims at.</summary>
    [AvaloniaTheory]
    [InlineData(TeamID.HOME, false)]
    [InlineData(TeamID.AWAY, false)]
    [InlineData(TeamID.HOME, true)]
    public void CornersAndPenaltiesShowTheBallAndTheGoal(TeamID side, bool isPenalty)
    {
        play.debug.debugForcePenalty = isPenalty;
        (play.debug.debugSpot, play.debug.debugSpotSide) = (isPenalty ? DebugSpot.FreeKick : DebugSpot.Corner, side);
        int prepared = isPenalty ? engineStates.PENALTY_PREPARE : engineStates.CORNER_PREPARE;
        bool HasCome() => play.Match.Shown.engineState == prepared;
        for (int frame = 0; frame < 20_000 && !HasCome(); frame++)
            play.Advance(Frame);
        Assert.True(HasCome());
        Vector3 ball = default,
            goal = default;
        // The last picture before the kick counts.
        while (HasCome())
        {
            scene.Advance(Frame);
            var at = play.Match.ball.getPositionAbs(play.Live);
            (ball, goal) = (OnPicture(new(at.vx, at.vz, -at.vy)), OnPicture(new(MathF.CopySign(52, at.vx), 1.2f, 0)));
            play.Advance(Frame);
        }
        Assert.All([ball, goal], seen => Assert.True(MathF.Abs(seen.X) < .95f && MathF.Abs(seen.Y) < .85f, $"{seen}"));
    }

    [AvaloniaFact]
    public void AFrameLeavesNothingBehindInMemory()
    {
        play.RunTo(sample => sample.State.engineState == engineStates.PLAYER_IN_CONTROL && sample.Time > 90f);
        long left = 1;
        // Objects that are made once, when first needed, are no garbage.
        for (int round = 0; round < 6 && left > 0; round++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int frame = 0; frame < 300; frame++)
                scene.Advance(Frame);
            left = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Assert.Equal(0, left);
    }

    [AvaloniaFact]
    public void WhileAMatchIsHeldNobodyRunsOnTheSpot()
    {
        play.RunTo(sample => sample.State.engineState == engineStates.PLAYER_IN_CONTROL && sample.Time > 90f);
        // Until everybody has taken up his posture.
        for (int frame = 0; frame < 300; frame++)
            scene.Advance(Frame);
        var runners = scene.Models.Where(model => model.Look == Look.Body && model.IsShown).ToList();
        var before = runners.ConvertAll(runner => runner.Bones[8]);
        scene.Advance(Frame);
        Assert.All(
            runners.Zip(before),
            pair =>
                Assert.True(
                    (pair.First.Bones[8].Translation - pair.Second.Translation).Length() < .001f
                        && MathF.Abs(pair.First.Bones[8].M23 - pair.Second.M23) < .005f
                )
        );
    }

    [AvaloniaFact]
    public void ElevenMenOfEachSideAreOnThePitchWithTheOfficialsAndTheOthersWatch()
    {
        const float touchline = -41;
        scene.Advance(Frame);
        var people = scene.Models.Where(model => model.Look == Look.Body && model.IsShown).ToList();
        Assert.Equal(25, people.Count(man => man.Place.M43 > touchline));
        // Seven substitutes, a coach, his assistant and the physio.
        Assert.Equal(20, people.Count(man => man.Place.M43 < touchline));
    }

    [AvaloniaTheory]
    [InlineData(CameraTypes.PANORAMIC_CAM, Wide)]
    [InlineData(CameraTypes.PANORAMIC_CAM, Narrow)]
    [InlineData(CameraTypes.OVERVIEW, Wide)]
    [InlineData(CameraTypes.OVERVIEW, Narrow)]
    [InlineData(CameraTypes.STAND_CAM, Narrow)]
    public void NoCameraLosesTheBall(CameraTypes type, float aspect)
    {
        play.Match.soccerEngine.host.picture.currentCameraMode = type switch
        {
            CameraTypes.PANORAMIC_CAM => CameraMode.Panoramic,
            CameraTypes.OVERVIEW => CameraMode.Overview,
            _ => CameraMode.Stand,
        };
        for (int frame = 0; frame < 6000; frame++)
        {
            play.Advance(Frame);
            scene.Advance(Frame);
            if (play.Match.Shown.engineState is engineStates.GOAL or >= engineStates.MATCH_END)
                continue;
            var seen = OnPicture(play.Match.ball.getPositionAbs(play.Live).ToScene(), aspect);
            Assert.True(MathF.Abs(seen.X) <= 1 && MathF.Abs(seen.Y) <= 1, $"After {play.Live} s the ball is at {seen}");
        }
    }

    [AvaloniaFact]
    public void TheWinnersCaptainLiftsTheTrophyAndNobodyStandsStill()
    {
        var input = TestMatch.Create(7, ClipTable.BuiltIn);
        (input.setup.periods.halfTime, input.setup.periods.fullTime) = (20, 40);
        var match = new MatchPlayback(input);
        match.RunTo(sample => sample.State.engineState == engineStates.MATCH_END_DEPART);
        var final = new MatchScene(match.Match, SampleClubs.League[0], SampleClubs.League[1])
        {
            Moment = () => match.Live,
            Trophy = TeamID.AWAY,
        };
        var captain = final.Men.First(man => man.Player == match.Match.teams[1].GetCaptain());
        Run(2);
        float before = captain.Figure.Hands.Y;
        Run(4);
        Assert.True(captain.Figure.Hands.Y > before + .6f, "He holds it over his head");

        // Long after the end the men still move.
        Run(40);
        var posture = captain.Figure.Model.Bones[(int)Bone.Hips];
        Run(.5f);
        Assert.NotEqual(posture, captain.Figure.Model.Bones[(int)Bone.Hips]);

        void Run(float seconds)
        {
            for (float time = 0; time < seconds; time += Frame)
            {
                match.Advance(Frame);
                final.Advance(Frame);
            }
        }
    }

    private Vector3 OnPicture(Vector3 place, float aspect = Wide)
    {
        var at = Vector4.Transform(place, scene.Camera.Matrix(aspect));
        return new Vector3(at.X, at.Y, at.Z) / at.W;
    }
}
