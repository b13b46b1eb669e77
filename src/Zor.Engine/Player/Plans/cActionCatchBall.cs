namespace ME;

/// <summary>A goalkeeper's catch.</summary>
public sealed class cActionCatchBall() : cAction(cAction.Type.CATCH_BALL);
