namespace ME;

/// <summary>A point of the pitch in metres from the centre spot.</summary>
public sealed class SePitchPosData
{
    public float x;
    public float y;
}
