using System.Numerics;
using ME;

namespace Zor.Desktop.Tests;

/// <summary>Checks everybody on the pitch in each frame, whether the ball is in play or not.</summary>
sealed class PitchWatch
{
    private const float Frame = 1 / 30f,
        Boards = 47.3f,
        Stand = 50,
        Still = .1f,
        InEachOther = .4f,
        OnTheHead = .25f;

    private readonly MatchPlayback play;
    private readonly MatchScene scene;
    private readonly Dictionary<Footballer, (Vector3 Place, float Seconds)> onTheSpot = [];
    private int looks,
        closeLooks,
        headers,
        missedHeaders;

    public PitchWatch(MatchInput input)
    {
        play = new(input);
        scene = new MatchScene(play.Match, SampleClubs.League[0], SampleClubs.League[1]) { Moment = () => play.Live };
    }

    /// <summary>How far the referee or an assistant was behind a line at most, in metres, and when.</summary>
    public (float Metres, string When) FurthestOut { get; private set; }

    /// <summary>The longest time for which somebody's legs ran while he stayed where he was, and when.</summary>
    public (float Seconds, string When) LongestOnTheSpot { get; private set; }

    /// <summary>How often somebody left the pitch through the boards instead of the tunnel.</summary>
    public int ThroughTheBoards { get; private set; }

    /// <summary>The share of open play in which two players overlap.</summary>
    public float InOneAnother => (float)closeLooks / looks;

    /// <summary>The share of headers in which the ball misses the head.</summary>
    public float MissedHeaders => (float)missedHeaders / headers;

    public override string ToString() =>
        $"{FurthestOut.Metres:0.0} m out {FurthestOut.When}, {LongestOnTheSpot.Seconds:0.00} s on the spot {LongestOnTheSpot.When}, "
        + $"{ThroughTheBoards} looks through the boards, {InOneAnother:0.00%} in one another, {MissedHeaders:0%} of {headers} headers missed";

    public void Watch()
    {
        while (!play.Match.finished)
        {
            play.Advance(Frame);
            scene.Advance(Frame);
            var state = play.Match.findStateAt(play.Live) ?? play.Match.Shown;
            // The way to the tunnel and back crosses the line.
            bool isLeaving = state.engineState is >= engineStates.MATCH_END_DEPART and <= engineStates.KICKOFF_LINEUP_SHAKE;
            string when = $"after {play.Live:0} s in state {state.engineState}";
            foreach (var official in scene.Officials.OnThePitch)
            {
                var place = official.Place;
                float metres = MathF.Max(
                    MathF.Abs(place.X) - cSoccerEngine.pitchHalfLength,
                    MathF.Abs(place.Z) - cSoccerEngine.pitchHalfWidth
                );
                if (!isLeaving && metres > FurthestOut.Metres)
                    FurthestOut = (metres, when);
                LookAtLegs(official.Figure, place, when);
            }
            var men = scene.Men.Where(man => man.IsShown).ToList();
            foreach (var man in men)
            {
                LookAtLegs(man.Figure, man.Place, when);
                LookAtHeader(man);
            }
            if (state.engineState is engineStates.HALF_END_DEPART or engineStates.MATCH_END_DEPART)
                ThroughTheBoards += men.Count(man => man.Place.Z is > Boards and < Stand && MathF.Abs(man.Place.X) > Tunnel.HalfWidth);
            if (state.engineState >= engineStates.MATCH_END)
                continue;
            looks++;
            closeLooks += AreTwoInEachOther(men) ? 1 : 0;
        }
    }

    private void LookAtLegs(Footballer man, Vector3 place, string when)
    {
        var (before, seconds) = onTheSpot.GetValueOrDefault(man);
        bool runs = !man.Gait.IsStanding && Vector3.Distance(place, before) < Still * Frame;
        seconds = runs ? seconds + Frame : 0;
        onTheSpot[man] = (place, seconds);
        if (seconds > LongestOnTheSpot.Seconds)
            LongestOnTheSpot = (seconds, when);
    }

    private void LookAtHeader(MatchMan man)
    {
        foreach (var entry in man.Player.animationList)
        {
            if (
                entry.clipData is not { } clip
                || entry.animationID is not (PlayerAnimation.HEADER or PlayerAnimation.SHOOT_HEADER or PlayerAnimation.JUMPING_HEADER)
            )
                continue;
            float late = play.Live - entry.time - clip.contactTime * clip.Duration;
            if (late is < 0 or >= Frame)
                continue;
            headers++;
            float head = Vector3.Transform(new(0, .2f, .2f), man.Figure.PlaceOf(Bone.Head)).Y;
            missedHeaders += MathF.Abs(play.Match.ball.getPositionAbs(play.Live).vz - head) > OnTheHead ? 1 : 0;
        }
    }

    private static bool AreTwoInEachOther(List<MatchMan> men)
    {
        for (int i = 0; i < men.Count; i++)
        for (int j = 0; j < i; j++)
            if (Vector3.Distance(men[i].Place, men[j].Place) < InEachOther)
                return true;
        return false;
    }
}
