namespace ME;

/// <summary>A player's duty in the shape of this state.</summary>
public sealed class FormationOffsetData
{
    public formationActions formationAction;
    public cPlayer? formationActionTargetPlayer;
    public float markingDistanceScore;
    public PosPriority markingPriority;
    public readonly List<FormationMarking> markingOptions = [];

    public bool IsSet => formationAction != formationActions.NONE;

    public bool HasTargetPlayer => formationActionTargetPlayer is not null;

    /// <summary>Removes the duty.</summary>
    public void Clear()
    {
        formationAction = formationActions.NONE;
        formationActionTargetPlayer = null;
        markingDistanceScore = 0f;
        markingPriority = PosPriority.NONE;
        markingOptions.Clear();
    }
}
