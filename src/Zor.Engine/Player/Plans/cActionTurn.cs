namespace ME;

/// <summary>A turn onto the foot that plays next.</summary>
public sealed class cActionTurn(cFootTurnRes turnInfo) : cAction(cAction.Type.TURN)
{
    /// <summary>A turn that takes less needs no action of its own.</summary>
    public const float Shortest = 0.01f;

    public cFootTurnRes turnInfo = turnInfo;
}
