namespace Zor.Desktop;

/// <summary>How everybody is filmed on his way to the dressing rooms.</summary>
static class HalfTimeShots
{
    public static readonly Shot[] All =
    [
        new(5, ShotOf.Ground, new(14, 15, -56), new(2, 13, -54), new(4, 0, 8), new(0, 0, 22), 32),
        new(7, ShotOf.Ground, new(-7.5f, 1.7f, 41), new(-4, 1.7f, 43.5f), new(6, 1.2f, 22), new(1, 1.2f, 36), 46),
        new(14, ShotOf.Ground, new(-66, 24, -6), new(-50, 26, -30), new(8, -4, 8), new(10, -4, 10), 50),
    ];
}
