namespace ME;

/// <summary>The columns of the table of periods.</summary>
public static class periodVar
{
    public const int CLOCK_START = 0;
    public const int CLOCK_END = 1;
    public const int SIM_START = 2;
    public const int SIM_END = 3;
    public const int END_MARK = 4;
}
