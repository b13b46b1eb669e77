using Zor.Core;

namespace ME;

/// <summary>Injuries are treated, but nobody is seen to do it.</summary>
[Pending("The linesmen and the physio as persons on the pitch.")]
internal static class MissingOfficials
{
    private const float PhysioSpeed = 9f;

    /// <summary>How long the physio would run to a man who is down, from the bench.</summary>
    public static float PhysioRunsOn(cPlayer injured) => v3d.dist(injured.soccerEngine.places.bench[0], injured.getPosition(0f)) / PhysioSpeed;

    /// <summary>How long he would take from there to the tunnel.</summary>
    public static float PhysioWithdraws(cPlayer injured, float speed) => v3d.dist(injured.soccerEngine.places.tunnel, injured.getPosition(0f)) / speed;
}
