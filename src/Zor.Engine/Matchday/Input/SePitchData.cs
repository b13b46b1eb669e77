namespace ME;

/// <summary>The pitch as the fixture describes it; the engine plays on the dimensions of its set-up.</summary>
public sealed class SePitchData
{
    public SePitchSizeData size = new();
    public float friction = 0.06f;
}
