namespace ME;

/// <summary>Which way the y of a place at a corner counts.</summary>
public static class cRelDir
{
    public const int towardRight = 0;
    public const int awayFromBall = 1;
    public const int towardLeft = 2;
    public const int towardBall = 3;
}
