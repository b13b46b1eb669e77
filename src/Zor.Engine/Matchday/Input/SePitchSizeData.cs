namespace ME;

/// <summary>Length and width of a pitch in metres.</summary>
public sealed class SePitchSizeData
{
    public float x = 104f;
    public float y = 78f;
}
