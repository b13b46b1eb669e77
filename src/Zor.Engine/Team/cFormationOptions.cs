namespace ME;

/// <summary>How a team is to take its shape.</summary>
public sealed class cFormationOptions
{
    public float jiggleDist;
    public float pullScale;
    public float biasMod;
    public bool destOffside;

    /// <summary>Runs that would end sooner are stretched to this time.</summary>
    public float maxTime;
    public float speed;
    public List<cPlayer>? playersToIgnore;
    public cRange? pause;
    public bool throwin;
    public bool freeKick;
}
