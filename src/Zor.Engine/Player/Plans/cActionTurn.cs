namespace ME;

/// <summary>A turn onto the foot that plays next.</summary>
public sealed class cActionTurn(cFootTurnRes turnInfo) : cAction(cAction.Type.TURN)
{
    public cFootTurnRes turnInfo = turnInfo;
}
