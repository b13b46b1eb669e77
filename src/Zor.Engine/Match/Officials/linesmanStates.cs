namespace ME;

/// <summary>What a linesman is signalling.</summary>
public static class linesmanStates
{
    public const int NONE = 0;
    public const int OFFSIDE = 1;
    public const int THROW_IN = 2;
}
