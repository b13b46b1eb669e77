namespace ME;

/// <summary>What the referee is doing.</summary>
public static class refStates
{
    public const int NONE = 0;
    public const int ASSESS = 1;
    public const int WARNING = 3;
    public const int YELLOW_CARD = 4;
    public const int SECOND_YELLOW_CARD = 5;
    public const int RED_CARD = 6;
    public const int AFTER_CARD = 7;
}
