/*
 * Models one steward as four shapes, each with a single colour and glow. The shapes are built
 * once, when the class is first used, by wrapping rings round the trunk, arms, legs and neck. A
 * caller draws each part as one model with a copy for every steward, and must give each of these
 * models the same OnHisFeet placement, or the parts come apart.
 */
using System.Numerics;

namespace Zor.Desktop;

/// <summary>A steward in a yellow vest, who stands still. There are dozens of them, so they have a simple shape and no picture.</summary>
static class Steward
{
    /// <summary>
    /// All stewards share these shapes, so a change to one shows on every steward.
    /// </summary>
    public static IReadOnlyList<(Shape Shape, Vector3 Colour, float Glow)> Parts { get; } =
    [
        (Vest(), new(.86f, .92f, .16f), .3f),
        (Trousers(), new(.11f, .13f, .17f), .2f),
        (Skin(), new(.72f, .52f, .40f), .2f),
        (Hair(), new(.17f, .12f, .09f), .2f),
    ];

    /// <summary>Lifts the shape onto its feet, since shapes of people begin at the hips.</summary>
    public static Matrix4x4 OnHisFeet { get; } = Matrix4x4.CreateTranslation(0, Skeleton.Thigh + Skeleton.Shin + Skeleton.Ankle, 0);

    private static Shape Vest()
    {
        var vest = new Shape();
        Limb.Trunk.Wrap(
            vest,
            default,
            8,
            [new(0, 0, .5f, 0, .07f, .07f), new(0, 0, .44f, 0, .18f, .11f), new(0, 0, .34f, 0, .195f, .13f), new(0, 0, -.1f, 0, .19f, .14f)]
        );
        // The arms go into the same shape as the trunk, since sleeves and vest have one colour.
        // The lean falls from 60 to 25 to none down the first three rings, which rounds the
        // shoulder.
        foreach (var arm in Limb.Arms)
            arm.Wrap(
                vest,
                default,
                6,
                [
                    new(0, .15f, .43f, 0, .05f, .07f) { Lean = 60 },
                    new(0, .2f, .37f, 0, .06f, .068f) { Lean = 25 },
                    new(0, .215f, .15f, .01f, .05f, .055f),
                    new(0, .21f, -.05f, .05f, .04f, .045f),
                ]
            );
        return vest;
    }

    private static Shape Trousers()
    {
        var trousers = new Shape();
        // The legs begin at -.05, above the lower edge of the vest at -.1, so no gap shows at the
        // waist.
        foreach (var leg in Limb.Legs)
            leg.Wrap(
                trousers,
                default,
                6,
                [
                    new(0, .085f, -.05f, 0, .085f, .11f),
                    new(0, .1f, -.44f, 0, .07f, .08f),
                    new(0, .105f, -.9f, .01f, .055f, .075f),
                    new(0, .11f, -.955f, .045f, .05f, .13f),
                ]
            );
        return trousers;
    }

    private static Shape Skin()
    {
        var skin = new Shape();
        Limb.Neck.Wrap(
            skin,
            default,
            8,
            [
                new(0, 0, .77f, 0, .04f, .05f),
                new(0, 0, .73f, 0, .085f, .1f),
                new(0, 0, .62f, .01f, .08f, .1f),
                new(0, 0, .55f, .01f, .05f, .06f),
                new(0, 0, .48f, 0, .055f, .055f),
            ]
        );
        // The hands begin at -.04, just inside the sleeves, which end at -.05. Keep this overlap
        // when changing either.
        foreach (var arm in Limb.Arms)
            arm.Wrap(skin, default, 5, [new(0, .21f, -.04f, .05f, .025f, .035f), new(0, .205f, -.2f, .07f, .02f, .03f)]);
        return skin;
    }

    private static Shape Hair()
    {
        var hair = new Shape();
        // Reaches .795, a little above the head's .77, and its rings are wider there, so that the
        // hair covers the skin. The growing shift backwards, from -.01 to -.03, leaves the face
        // free.
        Limb.Neck.Wrap(
            hair,
            default,
            8,
            [
                new(0, 0, .795f, -.01f, .02f, .02f),
                new(0, 0, .77f, -.012f, .07f, .085f),
                new(0, 0, .7f, -.016f, .092f, .1f),
                new(0, 0, .61f, -.03f, .08f, .08f),
            ]
        );
        return hair;
    }
}
