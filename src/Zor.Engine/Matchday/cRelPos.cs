namespace ME;

/// <summary>The points from which places at a corner are measured.</summary>
public static class cRelPos
{
    public const int centreSpot = 0;
    public const int penaltySpot = 1;
    public const int frontPost = 2;
    public const int backPost = 3;
}
