namespace ME;

/// <summary>How a kick begins: the touch or the turn that comes first, how long that takes and where the ball is struck from.</summary>
public sealed record KickStart(cActionControl? Control, cActionPositionBall? Position, cFootTurnRes? Turn, float Time, v3d KickPos)
{
    /// <summary>Puts what has to be done first into the plan for the kick.</summary>
    public void AddTo(cPlan plan)
    {
        if (Control is not null)
            plan.actions.Add(Control);
        if (Position is not null)
            plan.actions.Add(Position);
        if (Turns)
            plan.actions.Add(new cActionTurn(Turn!));
    }

    /// <summary>Whether he turns for long enough to make it an action of its own.</summary>
    public bool Turns => Turn?.turn.time >= cActionTurn.Shortest;

    /// <summary>Where he strikes the ball from, when a turn moves him.</summary>
    public v3d? PlayerKickPos => Turns ? Turn!.playerPos : null;
}
