using System.Numerics;

namespace Zor.Desktop;

/// <summary>
/// The shape of a footballer who looks ahead with his arms down. His limbs are a little thicker than real ones, which would be too thin to
/// see from the stands.
/// </summary>
static class Figure
{
    /// <summary>A simple shape for a player's shadow.</summary>
    public static Shape Silhouette { get; } = MakeSilhouette();

    /// <param name="face">The features of his portrait, which decide the shape of his head.</param>
    /// <param name="fineness">1 for a player who is seen from the stands.</param>
    public static Shape Of(FaceFeatures face, bool gloves, int fineness = 1)
    {
        var body = new Shape { Fineness = fineness };
        // The shirt hangs down from the chest and over the shorts.
        Limb.Trunk.Wrap(
            body,
            Sheet.Shirt,
            12,
            [
                new(2, 0, .512f, -.004f, .06f, .06f),
                new(2, 0, .492f, -.004f, .078f, .072f),
                new(2, 0, .468f, -.004f, .132f, .094f),
                new(2, 0, .43f, 0, .178f, .11f),
                new(2, 0, .35f, .006f, .19f, .124f),
                new(1.8f, 0, .22f, .006f, .176f, .122f),
                new(1.2f, 0, .08f, .004f, .165f, .117f),
                new(.7f, 0, -.03f, .002f, .182f, .134f),
                new(.4f, 0, -.115f, .002f, .202f, .152f) { Sag = .008f },
                new(.4f, 0, -.109f, .002f, .17f, .122f) { Sag = .008f },
            ]
        );
        Limb.Trunk.Wrap(
            body,
            Sheet.Shorts,
            10,
            [
                new(0, 0, .02f, 0, .15f, .105f),
                new(0, 0, -.08f, 0, .16f, .1f),
                new(0, 0, -.125f, 0, .12f, .092f),
                new(0, 0, -.145f, 0, .05f, .06f),
            ]
        );
        Head.Add(body, face);
        for (int side = 0; side < 2; side++)
        {
            Limb arm = Limb.Arms[side],
                leg = Limb.Legs[side];
            // The upper end of the sleeve lies flat in the shoulder and turns down with the arm.
            arm.Wrap(
                body,
                Sheet.Sleeve,
                8,
                [
                    new(0, .1f, .418f, 0, .044f, .07f) { Lean = 80 },
                    new(.5f, .158f, .41f, 0, .056f, .074f) { Lean = 62 },
                    new(1.2f, .194f, .388f, 0, .062f, .073f) { Lean = 36 },
                    new(2, .2f, .335f, 0, .058f, .068f) { Lean = 10 },
                    new(2, .194f, .26f, 0, .058f, .064f),
                    new(2, .19f, .19f, 0, .062f, .066f),
                    new(2, .19f, .196f, 0, .046f, .05f),
                ]
            );
            AddForearm(body, arm, Sheet.Forearm);
            AddHand(body, arm, gloves);
            leg.Wrap(
                body,
                side == 0 ? Sheet.NumberedLeg : Sheet.Leg,
                10,
                [
                    new(0, .08f, .0f, 0, .07f, .09f),
                    new(.7f, .084f, -.07f, 0, .076f, .102f),
                    new(1.3f, .094f, -.17f, .002f, .089f, .116f),
                    new(2, .101f, -.3f, .004f, .094f, .116f) { Sag = .006f },
                    new(2, .101f, -.294f, .004f, .076f, .088f),
                ]
            );
            leg.Wrap(
                body,
                Sheet.Shins,
                8,
                [
                    new(2, .1f, -.25f, 0, .074f, .086f),
                    new(2, .098f, -.34f, .002f, .064f, .074f),
                    new(2.3f, .096f, -.41f, .004f, .053f, .06f),
                    new(3, .095f, -.45f, .004f, .051f, .058f),
                    new(4, .095f, -.52f, -.002f, .051f, .058f),
                ]
            );
            leg.Wrap(
                body,
                Sheet.Sock,
                8,
                [
                    new(4, .095f, -.494f, -.001f, .05f, .056f),
                    new(4, .095f, -.5f, -.001f, .054f, .061f),
                    new(4, .097f, -.58f, -.012f, .058f, .067f),
                    new(4, .097f, -.68f, -.01f, .05f, .057f),
                    new(4, .095f, -.79f, -.004f, .037f, .042f),
                    new(4, .095f, -.88f, .002f, .038f, .048f),
                ]
            );
            AddBoot(body, side);
        }
        return body;
    }

    /// <param name="part">The part of the picture that covers it: skin, or a long sleeve.</param>
    public static void AddForearm(Shape body, Limb arm, Sheet part) =>
        arm.Wrap(
            body,
            part,
            7,
            [
                new(2, .189f, .25f, 0, .045f, .049f),
                new(2.3f, .187f, .185f, 0, .043f, .046f),
                new(3, .185f, .15f, 0, .04f, .044f),
                new(3.8f, .185f, .1f, .003f, .043f, .047f),
                new(4, .185f, .02f, .003f, .036f, .04f),
                new(4, .185f, -.05f, .002f, .026f, .032f),
                new(4, .185f, -.07f, .002f, .025f, .03f),
            ]
        );

    /// <summary>A half-open hand with the thumb in front. It only has separate fingers if it is seen from an arm's length.</summary>
    public static void AddHand(Shape body, Limb arm, bool gloves = false)
    {
        float size = gloves ? 1.4f : 1;
        bool hasFingers = body.Fineness > 2 && !gloves;
        arm.Wrap(
            body,
            Sheet.Hand,
            6,
            [
                // The wrist reaches into the sleeve, so that there is no gap.
                new(4, .185f, -.03f, .002f, .027f, .032f),
                new(4, .185f, -.055f, .002f, .023f * size, .029f * size),
                new(4, .186f, -.09f, .004f, .021f * size, .041f * size),
                new(4, .185f, -.135f, .006f, .02f * size, .044f * size),
                .. hasFingers
                    ? (Ring[])[new(4, .184f, -.146f, .007f, .014f, .036f), new(4, .184f, -.15f, .007f, 0, 0)]
                    :
                    [
                        new(4, .18f, -.18f, .01f, .018f * size, .038f * size),
                        new(4, .172f, -.212f, .014f, .014f * size, .028f * size),
                        new(4, .168f, -.222f, .015f, 0, 0),
                    ],
            ]
        );
        for (int finger = 0; hasFingers && finger < 4; finger++)
        {
            // The little finger is at the back and is the shortest.
            float z = .007f + (finger - 1.5f) * .0215f,
                tip = finger switch
                {
                    0 => -.196f,
                    2 => -.226f,
                    _ => -.218f,
                };
            arm.Wrap(
                body,
                Sheet.Hand,
                3,
                [
                    new(4, .185f, -.128f, z, .011f, .0112f),
                    new(4, .182f, -.165f, z + .002f, .0105f, .0108f),
                    new(4, .175f, tip + .014f, z + .004f, .0092f, .0094f),
                    new(4, .171f, tip, z + .005f, 0, 0),
                ]
            );
        }
        arm.Wrap(
            body,
            Sheet.Hand,
            4,
            [
                new(4, .184f, -.08f, .026f * size, .014f * size, .016f * size),
                new(4, .178f, -.12f, .05f * size, .013f * size, .014f * size),
                new(4, .172f, -.155f, .06f * size, .01f * size, .011f * size),
                new(4, .17f, -.166f, .06f * size, 0, 0),
            ]
        );
    }

    private static void AddBoot(Shape body, int side)
    {
        var foot = Limb.Feet[side];
        foot.Wrap(
            body,
            Sheet.Boot,
            9,
            [
                new(0, .095f, -.862f, -.002f, .04f, .05f),
                new(0, .096f, -.885f, .004f, .042f, .06f),
                new(0, .098f, -.908f, .028f, .042f, .096f) { Taper = .06f },
                new(0, .1f, -.928f, .042f, .043f, .124f) { Taper = .14f },
                new(0, .1f, -.943f, .046f, .045f, .133f) { Taper = .18f },
            ]
        );
        foot.Wrap(
            body,
            Sheet.Studs,
            9,
            [
                new(0, .1f, -.941f, .046f, .046f, .135f) { Taper = .18f },
                new(0, .1f, -.955f, .044f, .042f, .126f) { Taper = .18f },
                new(0, .1f, -.955f, .044f, .002f, .004f),
            ]
        );
    }

    private static Shape MakeSilhouette()
    {
        var body = new Shape();
        Limb.Trunk.Wrap(
            body,
            default,
            5,
            [new(2, 0, .48f, 0, .11f, .08f), new(2, 0, .41f, 0, .2f, .12f), new(1, 0, .1f, 0, .17f, .12f), new(0, 0, -.14f, 0, .19f, .14f)]
        );
        Limb.Neck.Wrap(body, default, 5, [new(1, 0, .78f, 0, .06f, .07f), new(1, 0, .66f, 0, .1f, .12f), new(1, 0, .5f, 0, .06f, .06f)]);
        for (int side = 0; side < 2; side++)
        {
            Limb.Arms[side]
                .Wrap(
                    body,
                    default,
                    5,
                    [new(2, .185f, .45f, 0, .055f, .055f), new(3, .185f, .15f, 0, .045f, .045f), new(4, .185f, -.2f, 0, .03f, .04f)]
                );
            Limb.Legs[side]
                .Wrap(
                    body,
                    default,
                    5,
                    [new(1, .095f, 0, 0, .1f, .12f), new(3, .095f, -.44f, 0, .06f, .065f), new(4, .095f, -.88f, 0, .045f, .05f)]
                );
            Limb.Feet[side].Wrap(body, default, 5, [new(0, .1f, -.88f, .02f, .045f, .09f), new(0, .1f, -.955f, .045f, .05f, .14f)]);
        }
        return body;
    }
}
