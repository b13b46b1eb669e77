using Zor.Core;

namespace ME;

/// <summary>Fouls, cards and injuries are judged, but nobody is seen to do it: nobody comes to a booked player or a man who is down.</summary>
[Pending("The referee, the linesmen and the physio as persons on the pitch.")]
internal static class MissingOfficials
{
    private const float PhysioSpeed = 9f;

    public static void Alert(alerts type) => _ = type;

    /// <summary>Where players look for him: at the place of the foul.</summary>
    public static v3d RefereeAt(cMatch match, float time)
    {
        _ = time;
        return match.engineStateInfo?.foulPos ?? default;
    }

    /// <summary>How long the referee takes to the place of a foul.</summary>
    public static float RunToFoul(v3d foulPos)
    {
        _ = foulPos;
        return 0f;
    }

    /// <summary>The booked player stays where he is, as if the referee had come to him.</summary>
    public static float ComeToReferee(cPlayer carded)
    {
        _ = carded;
        return 0f;
    }

    /// <summary>How long the physio would run to a man who is down, from the bench.</summary>
    public static float PhysioRunsOn(cPlayer injured) => v3d.dist(injured.soccerEngine.places.bench[0], injured.getPosition(0f)) / PhysioSpeed;

    /// <summary>How long he would take from there to the tunnel.</summary>
    public static float PhysioWithdraws(cPlayer injured, float speed) => v3d.dist(injured.soccerEngine.places.tunnel, injured.getPosition(0f)) / speed;
}
