namespace ME;

/// <summary>The paces of everyone on the pitch, in metres per second; backwards is negative.</summary>
public sealed class cMovements
{
    public float walk = 2f;
    public float jog = 6f;
    public float sprint = 12f;
    public float back = -5f;
}
