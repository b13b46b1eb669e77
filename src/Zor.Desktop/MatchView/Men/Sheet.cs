using System.Numerics;

namespace Zor.Desktop;

/// <summary>Where each part of a person is in the picture that covers him, in pixels.</summary>
readonly record struct Sheet(int X, int Y, int Wide, int High)
{
    public const int Size = 512;

    /// <summary>The shirt goes all round the body. Its front is at both ends, its back in the middle.</summary>
    public static readonly Sheet Shirt = new(0, 0, 512, 224);

    public static readonly Sheet Sleeve = new(0, 224, 128, 64),
        Shorts = new(128, 224, 256, 64),
        Leg = new(384, 224, 128, 64),
        NumberedLeg = new(0, 288, 128, 64),
        Sock = new(128, 288, 128, 64);

    /// <summary>The head goes all round, with the face in the middle.</summary>
    public static readonly Sheet Head = new(0, 352, 256, 160);

    public static readonly Sheet Skin = Colour(0),
        Hair = Colour(1),
        Boot = Colour(2),
        Hand = Colour(3),
        Forearm = Colour(4),
        Studs = Colour(5),
        Shins = Colour(6),
        Collar = Colour(7),
        Hat = Colour(8),
        Peak = Colour(9),
        Scarf = Colour(10),
        Beard = Colour(11);

    /// <summary>Parts keep this distance from their edges, so that the colours of neighbours don't show.</summary>
    private const float Margin = 1.5f;

    public Vector2 Least => new((X + Margin) / Size, (Y + Margin) / Size);

    public Vector2 Most => new((X + Wide - Margin) / Size, (Y + High - Margin) / Size);

    private static Sheet Colour(int index) => new(272 + index % 4 * 56, 360 + index / 4 * 56, 40, 40);
}
