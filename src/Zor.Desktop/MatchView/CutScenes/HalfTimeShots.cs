namespace Zor.Desktop;

/// <summary>The camera shots of the players on their way to the dressing rooms.</summary>
static class HalfTimeShots
{
    public static readonly Shot[] All =
    [
        new(5, ShotOf.Winner, new(2.6f, 1.6f, 5.4f), new(1.4f, 1.6f, 5.8f), new(0, 1.2f, 0), new(0, 1.2f, 0), 40),
        new(7, ShotOf.Ground, new(-5.4f, 2.7f, 46.2f), new(-3.8f, 2.7f, 46.2f), new(5, .6f, 24), new(1.5f, .8f, 34), 46),
        new(5, ShotOf.Ground, new(9, 3.4f, 35), new(5.5f, 2.4f, 38), new(0, 1.2f, 40), new(0, 1.2f, 46), 44),
    ];

    /// <summary>The shots before extra time, when the players stay on the pitch.</summary>
    public static readonly Shot[] Breather =
    [
        new(4, ShotOf.Winner, new(2.4f, 1.4f, -4.6f), new(1.6f, 1.4f, -4.2f), new(0, 1, 0), new(0, 1, 0), 38),
        new(6, ShotOf.Loser, new(-3.6f, 1.7f, -5.2f), new(-2, 1.6f, -5), new(0, .9f, 0), new(0, .9f, 0), 42),
    ];
}
