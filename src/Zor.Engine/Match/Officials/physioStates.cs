namespace ME;

/// <summary>What the physio is doing.</summary>
public static class physioStates
{
    public const int NONE = 0;
    public const int ASSESS = 1;
}
