namespace ME;

/// <summary>How far to knock the ball in a direction, and how safe that is.</summary>
/// <param name="defaultScore">the room that a knock has with nobody about</param>
public struct DribbleKickOption(float defaultScore, DribbleKickDistance kickDistance, float distance)
{
    public readonly DribbleKickDistance kickDistance = kickDistance;
    public readonly float distance = distance;
    public v3d destination;

    /// <summary>Whether the ball would leave the pitch.</summary>
    public bool goesOut;

    /// <summary>The room that the opponents looked at so far leave the knock.</summary>
    public float score = defaultScore;

    /// <summary>The room that the opponent now looked at leaves.</summary>
    public float kickScore;

    /// <summary>Whether the ball goes towards the opponent: 0 is away from him, 1 straight at him.</summary>
    public float kickTowardsOpponent;

    /// <summary>Takes the worse of this opponent and those before. Towards an opponent, a far knock is not much safer than the shorter ones.</summary>
    public void AssessKickRisk(ReadOnlySpan<DribbleKickOption> shorter)
    {
        if (shorter.Length > 0)
        {
            ref readonly var reference = ref shorter[0];
            foreach (ref readonly var other in shorter)
            {
                if (other.score < reference.score)
                    reference = ref other;
            }
            if (reference.score < kickScore)
            {
                float share = Math.Clamp(reference.distance / distance, 0f, 1f);
                kickScore += Math.Clamp(kickTowardsOpponent, 0f, 1f) * (reference.score * cGameutil.FourthRoot(share) - kickScore);
            }
        }
        score = MathF.Min(score, kickScore);
    }
}
