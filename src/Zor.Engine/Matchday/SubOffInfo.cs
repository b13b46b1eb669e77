namespace ME;

/// <summary>A player who has been substituted, by his index in the line-up.</summary>
public sealed class SubOffInfo
{
    public int plyoff;
}
