namespace ME;

/// <summary>How far to knock the ball in a direction, and how safe that is.</summary>
public sealed class DribbleKickOption(float defaultScore, DribbleDirectionOption parentOption, DribbleKickDistance kickDistance)
{
    public readonly DribbleDirectionOption parentOption = parentOption;
    public readonly DribbleKickDistance kickDistance = kickDistance;
    public v3d destination;
    public float distance;
    public bool intercepted;

    /// <summary>The room that is left by the worst placed opponent so far.</summary>
    public float score = defaultScore;

    /// <summary>The room that the opponent now looked at leaves.</summary>
    public float kickScore;

    /// <summary>0 away from him, 1 straight at him.</summary>
    public float kickTowardsOpponent;

    /// <summary>Takes the worse of this opponent and those before. Towards an opponent, a far knock is not much safer than the shorter ones.</summary>
    public void AssessKickRisk(ReadOnlySpan<DribbleKickOption> shorter)
    {
        if (shorter.Length > 0)
        {
            var reference = shorter[0];
            foreach (var other in shorter)
            {
                if (other.score < reference.score)
                    reference = other;
            }
            if (reference.score < kickScore)
            {
                float share = Math.Clamp(reference.distance / distance, 0f, 1f);
                kickScore += Math.Clamp(kickTowardsOpponent, 0f, 1f) * (reference.score * Trig.Pow(share, 0.25f) - kickScore);
            }
        }
        score = MathF.Min(score, kickScore);
    }
}
