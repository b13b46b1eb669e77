namespace ME;

/// <summary>Someone who could be passed to.</summary>
public record struct PassCandidate(cPlayer player, float score, v3d passTarget)
{
    public bool useFastPass;
}
