/*
 * Holds the inputs and partial scores of one weighing of a dribble, with no logic of its own. A
 * new object has no dribbler, options or best dribble.
 */
namespace ME;

/// <summary>What a dribble was weighed by.</summary>
public sealed class cDribbleDecisionData
{
    public cPlayer? dribbler;
    public eDribbleIntent intentChosen;
    /// <summary>
    /// The list itself cannot be replaced; to use the object again, clear it.
    /// </summary>
    public readonly List<cDribbleOption> options = [];
    public float minDist = 100f;
    public float aggression = 1f;
    public float widePreference = 1f;
    public float forwardMin = 16.5f;
    public float forwardMax = 52f;
    public float forwardScore;
    public float wideMin = 25.15f;
    public float wideMax = 10f;
    public float wideScore;
    public float footPreference;
    public bool playForByline;
    public float spaceScore;
    public float bylineCloseness;
    public float cutInsideZone;
    public float takeOnPreference;
    public float knockScenario;
    public float objectiveClarity;
    public float objectiveScore;
    public float chainInfluence;
    /// <summary>
    /// Null until a direction is set, so check before reading it.
    /// </summary>
    public DribbleDirection? bestDribble;
}
