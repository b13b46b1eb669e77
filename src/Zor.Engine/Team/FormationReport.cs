namespace ME;

/// <summary>The shape that a team has worked out for a state, in its attacking frame.</summary>
public sealed class FormationReport
{
    public readonly cFormationEdges formationEdges = new();

    /// <summary>By formation slot, 0 the goalkeeper's.</summary>
    public readonly v2d[] formationPositions = new v2d[cInstructions.SLOTS];

    /// <summary>The factors that move smoothly from state to state.</summary>
    public FormationFactors factors;
}
