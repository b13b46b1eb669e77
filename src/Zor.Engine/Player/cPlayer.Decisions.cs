namespace ME;

/// <content>What he has decided, and what his team asks of him.</content>
public sealed partial class cPlayer
{
    public cPlayerDecisions onBallPlayerDecisions { get; }

    public cPlayerDecisions attackingPlayerDecisions { get; }

    public cPlayerDecisions defendingPlayerDecisions { get; }

    /// <summary>The set of options from which he made the decision in force.</summary>
    public cPlayerDecisions? playerDecisions { get; set; }

    public cDecisionResult? bestDecisionResult { get; set; }

    /// <summary>The option that is being scored now.</summary>
    public cDecisionResult? currentDecisionResult { get; set; }

    /// <summary>Whether he has to decide anew what to do without the ball.</summary>
    public bool makeNewDecision { get; set; } = true;

    public eDecisionSet prevDecisionSet { get; set; } = eDecisionSet.UNDEFINED;

    public MarkingType markingRequirement { get; set; }

    /// <summary>How far the nearest opponent is from the team-mate whom he thinks of passing to.</summary>
    public float closestOppDist { get; set; } = 10f;

    public cPlayerDecisions? GetDecisionSet(eDecisionSet set) =>
        set switch
        {
            eDecisionSet.ON_BALL => onBallPlayerDecisions,
            eDecisionSet.ATTACKING => attackingPlayerDecisions,
            eDecisionSet.DEFENDING => defendingPlayerDecisions,
            _ => null,
        };
}
