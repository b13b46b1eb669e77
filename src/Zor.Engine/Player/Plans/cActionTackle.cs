namespace ME;

/// <summary>A challenge for the ball.</summary>
public sealed class cActionTackle(v3d velocity) : cAction(cAction.Type.TACKLE)
{
    public v3d velocity = velocity;
}
