using static ME.cDecisionConstants;

namespace ME;

/// <summary>Runs past the winger on the ball, when the side is told to use its flanks like that.</summary>
public sealed class OverlappingRuns(cPlayer player) : OffBallOption(player)
{
    /// <summary>Scores a run past the winger on the ball, on the outside. A man who makes it is missing when the ball is lost.</summary>
    public void GetOverlappingRunScore(float interval)
    {
        const float wing = 15f,
            fromTouchline = 5f,
            ahead = 14f,
            mostBehind = 25f,
            mostBeyond = 8f,
            goalLine = 47f;
        if (
            Inst.attwingers.value != WingersOverlappingRuns
            || man.currentTacticalPos is not (TacticalPos.DLR or TacticalPos.DMLR)
            || !match.currentlyPlayerWithBall
        )
            return;
        var result = Weigh(eAttackingDecisions.OVERLAPPING_RUN);
        result.SetAsConsidered();
        var data = match.GatherMatchData(match.time + interval);
        int direction = team.goalDirection;
        v3d self = data.Of(man).stateIntervalPos,
            ball = data.Of(match.playerWithBall!).stateIntervalPos;
        float behind = (ball.vx - self.vx) * direction;
        if (MathF.Abs(ball.vy) < wing || ball.vy * self.vy < 0f || ball.vx * direction < 0f || behind is > mostBehind or < -mostBeyond)
        {
            result.Reject(REASON_OVERLAP_NO_WINGER);
            return;
        }
        float line = MathF.Max(OpponentsLastLine(data, false) - 1f, ball.vx * direction);
        v3d target = new(
            MathF.Min(MathF.Min(ball.vx * direction + ahead, line), goalLine) * direction,
            MathF.CopySign(cSoccerEngine.pitchHalfWidth - fromTouchline, ball.vy)
        );
        result.CompleteRun(SCORE_MAX_ATT_OVERLAP, 1.5f, target);
    }
}
