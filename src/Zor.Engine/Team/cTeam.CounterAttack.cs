using static ME.cFormationConstants;

namespace ME;

/// <content>When a side that is told to counter has won the ball, its men leave their places and run forward at once.</content>
public sealed partial class cTeam
{
    /// <summary>For how many seconds a counter-attack lasts, and how far ahead of their places the men run.</summary>
    private const float BreakTime = 8f;
    private const float BreakLength = 18f;

    /// <summary>How far behind the offside line the men stay until the ball is played.</summary>
    private const float BehindLine = 2.5f;

    /// <summary>A man this near to the ball joins the counter-attack, whatever his place, unless his side defends with everybody.</summary>
    private const float NearBall = 20f;

    /// <summary>When the team last took the ball off the opponents in play.</summary>
    public float ballWonTime = float.NegativeInfinity;

    /// <summary>Notes that this team has just won the ball.</summary>
    public void NoteBallWon() => ballWonTime = match.time;

    /// <summary>Whether the team is told to counter and won the ball only a moment ago.</summary>
    public bool IsBreaking => Inst.counterattack && match.teamInPlay == homeAway && match.time - ballWonTime <= BreakTime;

    /// <summary>Sends a man ahead of his place while his side breaks, as far as the offside line lets him.</summary>
    /// <returns>Whether he goes.</returns>
    public bool JoinsBreak(cPlayer player)
    {
        if (
            !IsBreaking
            || player.currentTacticalPos is TacticalPos.GK or TacticalPos.DC
            || !player.CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FC_FLR)
                && (DefendsWithAll || v3d.dist(player.startPosition, match.ball.startPosition) > NearBall)
        )
            return false;
        float place = player.formationPitchPos.vx * goalDirection,
            line = MathF.Max(otherTeam.findOffsideLine(0f, 0f), match.ball.startPosition.vx * goalDirection) - BehindLine;
        float ahead = MathF.Max(place, MathF.Min(place + BreakLength, line));
        player.formationPitchPos = new v3d(ahead * goalDirection, player.formationPitchPos.vy, player.formationPitchPos.vz);
        return true;
    }
}
