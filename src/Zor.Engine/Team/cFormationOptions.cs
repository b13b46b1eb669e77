namespace ME;

/// <summary>How a team is to take its shape.</summary>
public sealed class cFormationOptions
{
    /// <summary>Only places nearer to the ball than this are varied a little; 0 varies them all.</summary>
    public float jiggleDist;

    /// <summary>How strongly places are drawn to the ball, 0 to 1.</summary>
    public float pullScale;
    public float biasMod;

    /// <summary>Whether to keep behind the opponents' line as it will be, not as it is.</summary>
    public bool destOffside;

    /// <summary>Runs that would end sooner are stretched to this time.</summary>
    public float maxTime;

    /// <summary>Anything but 0 makes the pace follow the distance.</summary>
    public float speed;

    /// <summary>Places + 1 of the men who are left where they are.</summary>
    public List<int>? playersToIgnore;

    /// <summary>Everyone stops and waits this long before he goes.</summary>
    public cRange? pause;
    public bool throwin;
    public bool freeKick;
}
