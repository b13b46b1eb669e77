using System.Numerics;

namespace Zor.Desktop;

/// <summary>The light over a pitch by day and by night, in every weather.</summary>
static class StadiumLight
{
    /// <summary>Lamps all round the roof; those of the main stand are the strongest.</summary>
    public static Lighting Night { get; } = new()
    {
        Sky = new(.018f, .032f, .042f),
        Around = new(.56f, .57f, .58f),
        Lamps =
        [
            new(new(-.62f, .78f, -.42f), new(.42f, .41f, .38f), .2f), new(new(.6f, .78f, -.4f), new(.1f), .17f),
            new(new(-.52f, .78f, .42f), new(.07f), .12f), new(new(.5f, .78f, .44f), new(.07f), .12f),
        ],
        Stands = .4f,
        Pool = 1,
    };
}
