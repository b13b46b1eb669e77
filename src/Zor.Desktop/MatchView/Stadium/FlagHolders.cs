/*
 * Dresses one person for each flag and sorts the clothes by shape, not by person. Create fills a
 * list of copies for each shape, picking kinds and colours at random, and then joins each list
 * with its shape in one model, so that even a hundred people need eight models at most. The shapes
 * are built round a pole at x and z 0.
 */
using System.Numerics;

namespace Zor.Desktop;

/// <summary>
/// The people who wave flags. Each stands behind his pole with both hands on it, in random clothes. There are a hundred of them, so they
/// have simple shapes and no pictures.
/// </summary>
static class FlagHolders
{
    private const float Behind = .17f,
        Glow = .1f;

    private const double WithHat = .4,
        WithScarf = .2,
        InClubColours = .7;

    private static readonly Vector3[] Skins = [new(.88f, .7f, .58f), new(.72f, .5f, .35f), new(.42f, .28f, .2f), new(.94f, .8f, .7f)];
    private static readonly Vector3[] Hairs = [new(.09f, .07f, .06f), new(.29f, .19f, .12f), new(.79f, .63f, .38f), new(.55f, .56f, .58f)];
    private static readonly Vector3[] Jackets = [new(.13f, .19f, .23f), new(.35f, .4f, .42f), new(.18f, .29f, .23f), new(.91f, .93f, .94f)];
    private static readonly Vector3[] Trousers = [new(.13f, .17f, .27f), new(.1f, .11f, .13f), new(.45f, .4f, .32f)];

    /// <param name="places">The places of the flags.</param>
    public static IEnumerable<SceneModel> Create(IReadOnlyList<Copy> places, Picks random, Vector3 first, Vector3 second)
    {
        List<Copy> skins = [],
            coats = [],
            trousers = [],
            scarves = [];
        List<Copy>[] hats =

            [
                [],
                [],
            ],
            hairs =

            [
                [],
                [],
            ];
        foreach (var place in places)
        {
            Wear(skins, random.From<Vector3>(Skins));
            Wear(coats, random.Next() < InClubColours ? first : random.From<Vector3>(Jackets));
            Wear(trousers, random.From<Vector3>(Trousers));
            // Everyone gets either a hat or hair, as both would fill the same space on the head.
            // The number picks a list, and the table below ties that list to its shape.
            if (random.Next() < WithHat)
                Wear(hats[random.Below(hats.Length)], random.Below(2) == 0 ? first : second);
            else
                Wear(hairs[random.Below(hairs.Length)], random.From<Vector3>(Hairs));
            if (random.Next() < WithScarf)
                Wear(scarves, second);

            // Replaces only colour and glow, so that the part stands where the flag does.
            void Wear(List<Copy> things, Vector3 colour) => things.Add(place with { Colour = colour, Glow = Glow });
        }
        (Shape Shape, List<Copy> Copies)[] all =
        [
            (Round([(1.74f, .03f, .03f), (1.68f, .08f, .09f), (1.56f, .08f, .095f), (1.45f, .05f, .05f)]), skins),
            (Coat(), coats),
            (Legs(), trousers),
            (Round([(1.52f, .07f, .07f), (1.48f, .12f, .11f), (1.42f, .14f, .12f)]), scarves),
            (Round([(1.8f, .02f, .02f), (1.76f, .07f, .08f), (1.67f, .092f, .104f), (1.63f, .094f, .106f)]), hats[0]),
            (Cap(), hats[1]),
            // The hair leaves the face free.
            (Round([(1.77f, .03f, .03f), (1.73f, .08f, .085f), (1.66f, .09f, .095f), (1.58f, .07f, .07f)], .025f), hairs[0]),
            (Round([(1.77f, .03f, .03f), (1.72f, .088f, .09f), (1.58f, .1f, .08f), (1.38f, .08f, .05f)], .045f), hairs[1]),
        ];
        // Parts that nobody wears give no model. The query is lazy, so going through the result
        // twice makes the models twice.
        return all.Where(part => part.Copies.Count > 0).Select(part => new SceneModel(part.Shape, part.Copies));
    }

    /// <summary>
    /// A larger back moves a part away from the pole: .025 puts the middle of the hair at z .195,
    /// while that of the skin is at .17.
    /// </summary>
    private static Shape Round(ReadOnlySpan<(float, float, float)> rings, float back = 0) =>
        new Shape().Turned(0, new(0, 0, Behind + back), rings, default, Vector2.One, 6);

    private static Shape Coat()
    {
        var coat = Round([(1.46f, .07f, .06f), (1.4f, .2f, .12f), (1.1f, .19f, .13f), (.78f, .2f, .14f)]);
        // Both arms end at z 0, where the pole is: the one at positive x at a height of 1.3, the
        // other below it at 1.05.
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            coat.Pole(new(side * .2f, 1.36f, Behind), new(side * .02f, side > 0 ? 1.3f : 1.05f, 0), .05f, 4);
        return coat;
    }

    private static Shape Legs()
    {
        var legs = new Shape();
        // The legs reach up to .82, a little above the coat's lowest ring at .78, so that no gap
        // shows.
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            legs.Pole(new(side * .1f, .82f, Behind), new(side * .11f, 0, Behind), .085f, 5);
        return legs;
    }

    /// <summary>
    /// The peak lies between z -.03 and .09, on the side of the pole, which is where the face
    /// looks.
    /// </summary>
    private static Shape Cap() =>
        Round([(1.77f, .03f, .03f), (1.74f, .075f, .085f), (1.66f, .09f, .1f)])
            .Box(new(-.075f, 1.655f, Behind - .2f), new(.075f, 1.675f, Behind - .08f));
}
