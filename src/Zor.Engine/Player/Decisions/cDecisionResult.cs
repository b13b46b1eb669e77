namespace ME;

/// <summary>One option of a set: how it scored, and the plan that would carry it out.</summary>
public sealed class cDecisionResult(cPlayerDecisions parent, int type)
{
    private readonly cPlayerDecisions parent = parent;

    /// <summary>The option's value in the enumeration of its set.</summary>
    public readonly int type = type;
    public cDecisionScoreData scoreData = new();
    public cPlan? plan;
    public cDecisionPositions? positionData;

    /// <summary>How long the decision holds.</summary>
    public float duration;

    public eDecisionSet decisionSet => parent.decisionSet;

    public eDecisionState State { get; private set; }

    public string Name =>
        decisionSet switch
        {
            eDecisionSet.ON_BALL => cDecisionConstants.GetOnBallDecisionName((eOnBallDecisions)type),
            eDecisionSet.ATTACKING => cDecisionConstants.GetAttackingDecisionName((eAttackingDecisions)type),
            _ => cDecisionConstants.GetDefendingDecisionName((eDefensiveDecisions)type),
        };

    public void Reset()
    {
        State = eDecisionState.IGNORED;
        scoreData = new();
        plan = null;
    }

    public void SetAsConsidered() => Enter(eDecisionState.CONSIDERED);

    public void SetAsCompleted() => Enter(eDecisionState.COMPLETED);

    /// <summary>Completes the option with its plan and its score.</summary>
    public void Complete(cPlan plan, float score)
    {
        this.plan = plan;
        scoreData.score = score;
        SetAsCompleted();
    }

    /// <summary>Completes the option as a run to a place on the pitch.</summary>
    /// <param name="duration">how long the decision holds</param>
    public void CompleteRun(float score, float duration, v3d target)
    {
        positionData ??= new();
        positionData.runTarget = new v2d(target.vx, target.vy);
        positionData.pitchSpace = true;
        scoreData.score = score;
        this.duration = duration;
        SetAsCompleted();
    }

    /// <summary>Rules the option out. The reason is for someone who follows the scoring in a debugger.</summary>
    public void Reject(string reason)
    {
        _ = reason;
        Enter(eDecisionState.REJECTED);
    }

    private void Enter(eDecisionState state)
    {
        State = state;
        parent.NoteWeighed(this);
    }
}
