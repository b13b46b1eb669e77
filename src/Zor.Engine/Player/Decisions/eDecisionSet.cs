namespace ME;

/// <summary>Which of a player's three sets of decisions is meant.</summary>
public enum eDecisionSet
{
    UNDEFINED = -1,
    ON_BALL = 0,
    ATTACKING = 1,
    DEFENDING = 2,
}
