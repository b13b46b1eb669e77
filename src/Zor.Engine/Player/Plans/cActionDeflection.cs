namespace ME;

/// <summary>A ball turned away without control.</summary>
public sealed class cActionDeflection() : cAction(cAction.Type.DEFLECTION)
{
    public v3d velocity;
}
