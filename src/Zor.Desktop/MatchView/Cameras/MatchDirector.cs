using System.Numerics;
using ME;
using ShownEvent = ME.MatchEvent;

namespace Zor.Desktop;

/// <summary>Chooses the camera for what happens in the match, and what the camera looks at.</summary>
sealed class MatchDirector
{
    /// <summary>Cameras that film a celebration stand on this rectangle around the pitch.</summary>
    private const float BorderX = 57.8f,
        BorderZ = 45f,
        InFront = 10f;

    private const float Soon = .5f,
        FurthestToGoal = 10f;

    private readonly MatchCameraController cameras = new();

    /// <summary>The order in which this match films half-time and the final whistle.</summary>
    private readonly int track = Random.Shared.Next(Shot.Tracks);
    private ShownEvent shown = ShownEvent.NONE;
    private CameraMode mode;
    private int bookedFrom;
    private float bookedAt = -1;

    /// <summary>A camera that stays on whatever happens; null for none.</summary>
    public CameraTypes? Fixed { get; set; }

    /// <summary>Whether the camera is on from which a match is seen that runs by quickly.</summary>
    public bool IsQuick => cameras.currentCamType == CameraTypes.QUICK_MATCH;

    /// <param name="replay">The replay of goals; null if there is none.</param>
    public Camera Advance(in MatchMoment now, IReadOnlyList<MatchMan> men, GoalReplay? replay, float seconds)
    {
        if (Fixed is { } wanted)
        {
            cameras.SetCameraBehaviour(wanted, now.Ball.X < 0 && MatchCamera.ShowsGoal(wanted));
            return cameras.Advance(cameras.Behaviour == CameraBehaviour.TV ? TargetOf(now, men) : now.Ball, seconds);
        }
        if (now.Scene == eCutScene.PenaltyShootout)
            return FollowShootoutWinners(now, men, seconds);
        if (now.Scene != eCutScene.None)
            return Film(now, men);
        if (replay is { currentReplayPhase: not eMatchReplayPhase.NONE })
        {
            cameras.SetCameraBehaviour(CameraOf(replay.Camera), !replay.replayGoalLocation);
            shown = ShownEvent.REPLAY_PART_1;
            // What leads to a goal often begins far from the place where the goal is seen best, so the camera must keep the ball in sight.
            return cameras.Advance(now.Ball, seconds, ball: now.Ball);
        }
        var match = now.Match;
        var picture = match.soccerEngine.host.picture;
        if (now.IsBooking && !match.IsFastForwarding())
            return FilmBooking(now, men);
        if (IsPenalty(now) && !match.IsFastForwarding())
        {
            cameras.SetCameraBehaviour(CameraTypes.PENALTY_RIGHT, now.Ball.X < 0);
            shown = ShownEvent.NONE;
            return cameras.Advance(now.Ball, seconds);
        }
        if (match.currentEvent != shown || picture.currentCameraMode != mode)
        {
            mode = picture.currentCameraMode;
            Switch(now, shown, match.currentEvent, men);
            match.lastEvent = shown = match.currentEvent;
        }
        return cameras.Advance(
            TargetOf(now, men),
            seconds,
            now.State.engineState is engineStates.GOAL or engineStates.SUB_START || now.IsCard || now.IsInjury,
            now.InPlay && now.State.engineState != engineStates.GOAL || IsAboutToBegin(now) ? now.Ball : null,
            isNearCorner: now.State.engineState is engineStates.CORNER or engineStates.CORNER_PREPARE && now.Ball.Z < 0
        );
    }

    /// <summary>Whether a penalty is being taken. Until a moment after the kick, the camera shows the taker and the goalkeeper.</summary>
    private static bool IsPenalty(in MatchMoment now)
    {
        const float seen = 1.8f,
            spot = 41;
        return now.State.engineState switch
        {
            // The last step includes the kick.
            engineStates.PENALTY_PREPARE => now.State.nextEngineState != engineStates.PENALTY_PREPARE
                || MathF.Abs(MathF.Abs(now.Ball.X) - spot) < .5f && MathF.Abs(now.Ball.Z) < .5f,
            engineStates.PENALTY or engineStates.SHOOTOUT_RUN_UP or engineStates.SHOOTOUT_PENALTY => true,
            engineStates.SHOOTOUT_IN_PLAY => now.Age < seen + 1,
            _ => now.State.prevEngineState is engineStates.PENALTY or engineStates.PENALTY_PREPARE && now.Age < seen,
        };
    }

    /// <summary>Whether the ball is back from the stands and will soon be brought into play.</summary>
    private static bool IsAboutToBegin(in MatchMoment now) =>
        now.State.engineState
            is engineStates.CORNER_PREPARE
                or engineStates.THROW_IN_PREPARE
                or engineStates.FREE_KICK_PREPARE
                or engineStates.GOAL_KICK_PREPARE
                or engineStates.PENALTY_PREPARE
        && MathF.Abs(now.Ball.X) < 53
        && MathF.Abs(now.Ball.Z) < 40;

    // Films a booking over the shoulder of the booked player, from the side with the better view.
    private Camera FilmBooking(in MatchMoment now, IReadOnlyList<MatchMan> men)
    {
        const float eyes = 1.8f;
        var referee = now.Focus;
        var booked =
            now.Info is { team: { } side, playerNum: { } number } && PlaceOf(men, side, number) is { } place
                ? place
                : referee - Vector3.UnitZ;
        var way = booked - referee;
        way = way.LengthSquared() > .01f ? Vector3.Normalize(way with { Y = 0 }) : -Vector3.UnitZ;
        var across = new Vector3(way.Z, 0, -way.X) * 2.1f;
        var from = referee + way * 4.2f + new Vector3(0, eyes, 0);
        if (bookedAt != now.State.time)
            (bookedAt, bookedFrom) = (now.State.time, RoomAt(from + across) >= RoomAt(from - across) ? 1 : -1);
        shown = ShownEvent.NONE;
        return new(from + across * bookedFrom, referee + way * .4f + new Vector3(0, eyes, 0), 36) { Near = .4f };

        float RoomAt(Vector3 eye)
        {
            float least = float.PositiveInfinity;
            for (int i = 0; i < men.Count; i++)
                if (men[i].IsShown && Vector3.DistanceSquared(men[i].Place, booked) > .1f)
                    least = MathF.Min(
                        least,
                        Vector3.DistanceSquared(men[i].Place with { Y = eyes }, Vector3.Lerp(eye, referee, .3f) with { Y = eyes })
                    );
            return least;
        }
    }

    private Camera Film(in MatchMoment now, IReadOnlyList<MatchMan> men)
    {
        var (shot, part) = Shot.At(
            now.IsBreather ? HalfTimeShots.Breather
                : now.Scene == eCutScene.HalfTime ? HalfTimeShots.All
                : now.IsOver ? FinalWhistle.ShotsOf(now.Scene)
                : Ceremony.ShotsOf(now.Scene),
            now.SceneAge,
            now.IsOver || now.Scene == eCutScene.HalfTime ? track : 0
        );
        var winner = now.Winner == TeamID.AWAY ? TeamID.AWAY : TeamID.HOME;
        var from = shot.Of switch
        {
            ShotOf.Winner => PlaceOfCaptain(now.Match, men, winner),
            ShotOf.Loser => PlaceOfCaptain(now.Match, men, cSoccerEngine.otherTeam(winner)),
            _ => default,
        };
        return shot.Film(part, from, now.Scene == eCutScene.PostMatchWin ? FinalWhistle.EndOf(winner) : 1);
    }

    private static Vector3 PlaceOfCaptain(cMatch match, IReadOnlyList<MatchMan> men, TeamID side) =>
        PlaceOf(men, side, match.teams[(int)side].GetCaptain()?.playerNum ?? 1) ?? default;

    // Shows the hero of the shoot-out first, then everybody who runs to him.
    private Camera FollowShootoutWinners(in MatchMoment now, IReadOnlyList<MatchMan> men, float seconds)
    {
        const float alone = 3.5f;
        if (now.SceneAge > alone)
            cameras.SetCameraBehaviour(CameraTypes.TV_CAM);
        else if (shown != ShownEvent.GOAL_CELEBRATION)
            SwitchToCelebration(now);
        shown = ShownEvent.GOAL_CELEBRATION;
        return cameras.Advance(now.Focus, seconds, isClose: true);
    }

    private void Switch(in MatchMoment now, ShownEvent last, ShownEvent next, IReadOnlyList<MatchMan> men)
    {
        switch (next)
        {
            case >= ShownEvent.FREE_PLAY_TV and <= ShownEvent.FREE_PLAY_STAND or ShownEvent.NONE or ShownEvent.PREMATCH_LINEUP:
                SwitchToFreePlay();
                break;
            case ShownEvent.FAST_FORWARD when now.Match.soccerEngine.host.InFastMode:
                cameras.SetCameraBehaviour(CameraTypes.QUICK_MATCH);
                break;
            case ShownEvent.FAST_FORWARD:
                cameras.SetCameraBehaviour(CameraTypes.FAST_FORWARD_CLOSE_TO_GOAL + Random.Shared.Next(4));
                break;
            case ShownEvent.FAST_FORWARD_2D or ShownEvent.NORMAL_2D:
                cameras.SetCameraBehaviour(CameraTypes.MODE_2D);
                break;
            case ShownEvent.GOAL_CELEBRATION or ShownEvent.GOAL_CELEBRATION_END when last != ShownEvent.GOAL_CELEBRATION:
                if (now.Match.Shown.nextEngineState == engineStates.SHOOTOUT_CELEBRATE || Random.Shared.NextDouble() <= .5)
                    SwitchToCelebration(now);
                else
                    SwitchToFreePlay();
                break;
        }
    }

    private void SwitchToFreePlay() => cameras.Switch(PlayCamera.All[(int)mode]);

    // Places the camera where the scorer runs towards it.
    private void SwitchToCelebration(in MatchMoment now)
    {
        var info = now.Match.Shown.nextEngineStateInfo ?? now.State.engineStateInfo;
        Vector3 point = info?.celebPoint?.ToScene() ?? now.Ball,
            from = info?.runStartPoint?.ToScene() ?? point;
        var way = point - from;
        if (way.Length() > .00001f)
            way = Vector3.Normalize(way);
        var place = GetClosestPosToPointOnRect(point + way * InFront, new(BorderX, 0, BorderZ));
        cameras.SetCameraBehaviour(CameraTypes.GOAL_CUTSCENE, at: place with { Y = 2.2f });
    }

    /// <summary>The nearest place on the border of a rectangle.</summary>
    /// <param name="bounds">The distances from its middle to its sides.</param>
    internal static Vector3 GetClosestPosToPointOnRect(Vector3 point, Vector3 bounds)
    {
        if (MathF.Abs(point.X) >= bounds.X || MathF.Abs(point.Z) >= bounds.Z)
            return new(Math.Clamp(point.X, -bounds.X, bounds.X), 0, Math.Clamp(point.Z, -bounds.Z, bounds.Z));
        float right = bounds.X - point.X,
            left = point.X + bounds.X,
            far = bounds.Z - point.Z,
            near = point.Z + bounds.Z;
        float least = MathF.Min(MathF.Min(right, left), MathF.Min(far, near));
        return least == right ? new(bounds.X, 0, point.Z)
            : least == left ? new(-bounds.X, 0, point.Z)
            : new(point.X, 0, least == far ? bounds.Z : -bounds.Z);
    }

    private static CameraTypes CameraOf(eReplayCameraID camera) =>
        camera switch
        {
            eReplayCameraID.REPLAY_FOLLOW_BALL => CameraTypes.REPLAY_FOLLOW_BALL,
            eReplayCameraID.REPLAY_CROWD => CameraTypes.REPLAY_CROWD,
            eReplayCameraID.REPLAY_CROWD_BEHIND => CameraTypes.REPLAY_CROWD_BEHIND,
            eReplayCameraID.REPLAY_BEHIND_GOAL => CameraTypes.REPLAY_BEHIND_GOAL,
            eReplayCameraID.REPLAY_OPPOSITE_END => CameraTypes.REPLAY_OPPOSITE_END,
            eReplayCameraID.REPLAY_GOAL_LINE => CameraTypes.REPLAY_GOAL_LINE,
            // The line of the penalty area is seen best from above the goal.
            eReplayCameraID.REPLAY_AREA_LINE or eReplayCameraID.REPLAY_ABOVE_GOAL => CameraTypes.REPLAY_ABOVE_GOAL,
            eReplayCameraID.REPLAY_FAR_WIDE => CameraTypes.REPLAY_FAR_WIDE,
            eReplayCameraID.REPLAY_PENALTY_FAR_BEHIND => CameraTypes.REPLAY_PENALTY_FAR_CENTER,
            eReplayCameraID.REPLAY_CORNER_CLOSE => CameraTypes.REPLAY_CORNER_CLOSE,
            _ => CameraTypes.REPLAY_CORNER_FAR,
        };

    // The place that the camera looks at. Usually that is where the ball will soon be, but sometimes a player matters more.
    private Vector3 TargetOf(in MatchMoment now, IReadOnlyList<MatchMan> men)
    {
        var state = now.State;
        var info = state.engineStateInfo;
        switch (state.engineState)
        {
            case engineStates.GOAL when now.Credited is { } scorer && PlaceOf(men, scorer.team, scorer.playerNum) is { } place:
                return place;
            case var _ when now.IsCard:
                return now.Focus;
            case engineStates.KICK_OFF or engineStates.KICK_OFF_DECISION or engineStates.KICK_OFF_PREPARE:
                return default;
            case var _ when now.IsInjury && now.Info is { team: { } side, playerNum: { } hurt } && PlaceOf(men, side, hurt) is { } place:
                return place;
            case engineStates.SENDING_OFF when info is { team: { } team, playerNum: { } number } && PlaceOf(men, team, number) is { } place:
                return place;
            case engineStates.SUB_START when info?.team is { } team:
                return MiddleOfChange(men, team, info);
        }
        v3d ahead = now.Match.ball.getPositionAbs(now.Time + Soon);
        if (
            state.engineState
            is engineStates.FREE_KICK
                or engineStates.FREE_KICK_PREPARE
                or engineStates.CORNER
                or engineStates.CORNER_PREPARE
        )
        {
            v3d way = new v3d(52f * state.teams[Math.Max((int)state.teamInPlay, 0)].goalDirection, 0f) - v3d.flattenZ(ahead);
            float length = v3d.length(way);
            if (length > 0f)
                ahead += way * (MathF.Min(length / 2f, FurthestToGoal) / length);
        }
        else if (IsFetched(state.engineState) || IsFetched(state.nextEngineState))
            ahead = info?.pPos ?? state.nextEngineStateInfo?.pPos ?? ahead;
        var ball = new Vector3(Math.Clamp(ahead.vx, -52, 52), 0, Math.Clamp(-ahead.vy, -39, 39));
        return now.InPlay && cameras.Behaviour == CameraBehaviour.TV ? TVTargetPicker.Pick(now, ball, men) : ball;
    }

    private static bool IsFetched(int state) =>
        state
            is engineStates.OUT_OF_PLAY
                or engineStates.KICKOFF_RETURN
                or engineStates.GOAL_KICK_PREPARE
                or engineStates.THROW_IN_PREPARE
                or engineStates.PENALTY_PREPARE
                or engineStates.SHOOTOUT_BALL_RETURN;

    private static Vector3 MiddleOfChange(IReadOnlyList<MatchMan> men, TeamID team, StateInfo info)
    {
        var sum = Vector3.Zero;
        int count = 0;
        for (int i = 0; i < men.Count; i++)
        {
            var man = men[i];
            if (
                !man.IsShown
                || man.Player.team.homeAway != team
                || man.Speed < .1f
                || info.playersOff?.Contains(man.Player.playerNum) != true && info.playersOn?.Contains(man.Player.playerNum) != true
            )
                continue;
            sum += man.Place;
            count++;
        }
        return count == 0 ? default : sum / count;
    }

    private static Vector3? PlaceOf(IReadOnlyList<MatchMan> men, TeamID team, int number)
    {
        for (int i = 0; i < men.Count; i++)
            if (men[i].Player.team.homeAway == team && men[i].Player.playerNum == number)
                return men[i].Place;
        return null;
    }
}
