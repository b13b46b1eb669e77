/*
 * Turns decisions into display names for cDecisionResult.Name and holds limits for their scores.
 * The name arrays follow the order of their enumerations, shifted by one because UNKNOWN is -1, so
 * a new enum value needs its name at the matching place.
 */
namespace ME;

/// <summary>Names and limits of the decisions.</summary>
public static partial class cDecisionConstants
{
    /// <summary>
    /// Equals UNKNOWN in the enumerations and is no valid index, so test for a negative value
    /// before using it on results.
    /// </summary>
    public const int CONST_UNKNOWN_DECISION_INDEX = -1;

    /// <summary>The breath that a forward run needs.</summary>
    public const float FORWARD_RUNS_MINIMUM_ENERGY = 0.6f;

    /// <summary>
    /// GetHighestScoringDecision accepts a score of 0, since it asks for more than -1;
    /// GetHighestScoringResult passes over it.
    /// </summary>
    public const float SCORE_MAX_FORMATION_RUN = 0f;
    public const float SCORE_MAX_ATT_PEEL_AWAY = 90f;
    public const float SCORE_MAX_ATT_BETWEEN_LINES = 90f;
    public const float SCORE_MAX_ATT_SHOW_FOR_PASS = 50f;
    public const float SCORE_MAX_ATT_LOOK_FOR_SPACE = 50f;
    public const float SCORE_MAX_ATT_SUPPORT_PLAYER = 50f;
    public const float SCORE_MAX_ATT_MIDFIELD_RUN = 50f;
    public const float SCORE_MAX_ATT_INTO_BOX = 70f;
    public const float SCORE_MAX_ATT_OVERLAP = 95f;
    public const float SCORE_MAX_RECEIVE_PASS = 100f;

    // csharpier-ignore
    private static readonly string[] onBallNames =
    [
        "Unknown", "Forward Pass", "Back Pass", "Cross", "Long Ball", "Clearance", "Dribble", "Shoot", "Standoff",
        "Space Ball", "Through Ball", "Control", "Hold Ball", "Keeper Action", "Tackle", "Intercept Self",
    ];

    /// <summary>
    /// RUN_INTO_BOX is 4, so its name stands at index 5.
    /// </summary>
    private static readonly string[] attackingNames =
    [
        "UNKNOWN",
        "Att Formation",
        "Peel Away",
        "Run Between Lines",
        "Midfield Run",
        "Run Into Box",
        "Overlapping Run",
        "Show For Pass",
        "Look For Space",
        "Support Player",
        "Receive Pass",
    ];

    public static string GetOnBallDecisionName(eOnBallDecisions decision) => NameOf(onBallNames, (int)decision);

    public static string GetAttackingDecisionName(eAttackingDecisions decision) => NameOf(attackingNames, (int)decision);

    /// <summary>
    /// Values without a text of their own show their enum name, such as "TACKLE"; an undefined
    /// value gives an empty string.
    /// </summary>
    public static string GetDefendingDecisionName(eDefensiveDecisions decision) =>
        decision switch
        {
            eDefensiveDecisions.FOLLOW_FORMATION => "Def Formation",
            eDefensiveDecisions.INTERCEPT => "Intercept",
            _ => Enum.GetName(decision) ?? "",
        };

    /// <summary>
    /// For the 16 on-ball names, 14 reads index 15, "Intercept Self", while 15 or -2 gives an empty
    /// string instead of an exception.
    /// </summary>
    private static string NameOf(string[] names, int decision) => decision >= -1 && decision + 1 < names.Length ? names[decision + 1] : "";
}
