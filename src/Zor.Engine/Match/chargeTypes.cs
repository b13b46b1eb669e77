namespace ME;

/// <summary>How a team's charge names its target.</summary>
public static class chargeTypes
{
    public const int ABS_POSITION = 1;
    public const int REL_POSITION = 2;
}
