namespace ME;

/// <summary>A ball into space that is worth playing.</summary>
public sealed class cSpaceBallResult(
    float score, v3d target, float error, bool alongGround, cFootTurnRes? footTurn,
    cActionControl? actionControl, cActionPositionBall? actionPositionBall, cRange speedRange, cPlayer targetPlayer)
{
    public readonly float score = score;
    public readonly v3d target = target;

    /// <summary>How far the ball may miss the target.</summary>
    public readonly float error = error;
    public readonly bool alongGround = alongGround;

    /// <summary>What the kicker has to do first: turn, take the ball under control or lay it ready.</summary>
    public readonly cFootTurnRes? footTurn = footTurn;
    public readonly cActionControl? actionControl = actionControl;
    public readonly cActionPositionBall? actionPositionBall = actionPositionBall;
    public readonly cRange speedRange = speedRange;
    public readonly cPlayer targetPlayer = targetPlayer;
    public string debugSelectedAction = "";
}
