namespace ME;

/// <summary>What the medics are doing.</summary>
public static class medicsStates
{
    public const int NONE = 0;
    public const int ASSESS = 1;
}
