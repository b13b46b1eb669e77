using System.Numerics;

namespace Zor.Desktop;

/// <summary>Makes the shape of a person in clothes of his own. They hang from the same bones as a footballer's.</summary>
static class Tailor
{
    public static Shape Dress(FaceFeatures face, ManagerLook look, int fineness)
    {
        var body = Dress(face, Wardrobe.Of(look.Torso).Cut, look.Legs, Wardrobe.AreTrainers(look.Shoes), fineness);
        if (look.Head != HeadAssetID.None)
            Head.AddHat(body, face, Wardrobe.IsCap(look.Head));
        if (look.Shoulders != ShoulderAssetID.None)
            AddScarf(body);
        return body;
    }

    /// <summary>The shape of a person in a tracksuit, as everybody wears who works beside the pitch.</summary>
    public static Shape Dress(FaceFeatures face, int fineness) =>
        Dress(face, Cut.Jacket, LegsAssetID.TracksuitPlainBlue, areTrainers: true, fineness);

    private static Shape Dress(FaceFeatures face, Cut cut, LegsAssetID legs, bool areTrainers, int fineness)
    {
        var body = new Shape { Fineness = fineness };
        Head.Add(body, face);
        AddTorso(body, cut);
        AddCollar(body, cut);
        // The trousers are narrow enough to hide the belt under a jacket, and wide enough for a shirt to go into them.
        Limb.Trunk.Wrap(
            body,
            Sheet.Shorts,
            12,
            [
                new(.3f, 0, .045f, 0, .14f, .1f),
                new(.2f, 0, .038f, 0, .168f, .122f),
                new(0, 0, -.04f, 0, .174f, .128f),
                // The trunk ends where the legs part. Further down, a wedge would hang between them.
                new(0, 0, -.1f, 0, .14f, .11f),
                new(0, 0, -.118f, 0, .04f, .06f),
            ]
        );
        for (int side = 0; side < 2; side++)
        {
            AddArm(body, Limb.Arms[side], cut == Cut.TShirt, cut is Cut.Blazer or Cut.Jacket or Cut.Jumper ? 1.06f : .96f);
            AddLeg(body, side, legs, areTrainers);
        }
        return body;
    }

    private static void AddTorso(Shape body, Cut cut)
    {
        // Jackets stand off the body and reach over the hips; shirts go into the trousers.
        float wide = cut switch
        {
            Cut.Blazer or Cut.Jacket => 1.06f,
            Cut.Jumper => 1.04f,
            _ => 1,
        };
        Limb.Trunk.Wrap(
            body,
            Sheet.Shirt,
            14,
            [
                new(2, 0, .512f, -.004f, .06f, .06f),
                new(2, 0, .492f, -.004f, .08f, .074f),
                new(2, 0, .468f, -.004f, .134f, .096f),
                new(2, 0, .43f, 0, .18f, .113f * wide),
                new(2, 0, .35f, .005f, .19f * wide, .126f * wide),
                new(1.8f, 0, .22f, .006f, .18f * wide, .128f * wide),
                new(1.2f, 0, .08f, .005f, .172f * wide, .126f * wide),
                .. cut switch
                {
                    Cut.Blazer => (Ring[])
                        [
                            new(.7f, 0, -.04f, .004f, .192f, .146f),
                            new(.3f, 0, -.17f, .004f, .208f, .162f) { Sag = .012f },
                            new(.3f, 0, -.164f, .004f, .18f, .135f),
                        ],
                    Cut.Jacket =>
                    [
                        new(.7f, 0, -.03f, .004f, .2f, .154f),
                        new(.5f, 0, -.085f, .004f, .2f, .155f),
                        new(.4f, 0, -.12f, .004f, .186f, .142f),
                        new(.4f, 0, -.122f, .004f, .17f, .126f),
                    ],
                    Cut.Jumper =>
                    [
                        new(.7f, 0, -.03f, .004f, .195f, .149f),
                        new(.5f, 0, -.075f, .004f, .195f, .15f),
                        new(.4f, 0, -.112f, .004f, .184f, .139f),
                        new(.4f, 0, -.114f, .004f, .168f, .124f),
                    ],
                    Cut.TShirt =>
                    [
                        new(.7f, 0, -.03f, .003f, .184f, .138f),
                        new(.4f, 0, -.115f, .003f, .194f, .147f) { Sag = .012f },
                        new(.4f, 0, -.109f, .003f, .17f, .124f),
                    ],
                    _ => [new(.5f, 0, .03f, .003f, .172f, .126f), new(.3f, 0, .01f, .002f, .16f, .115f)],
                },
            ]
        );
    }

    private static void AddCollar(Shape body, Cut cut)
    {
        Ring[] collar = cut switch
        {
            Cut.Blazer or Cut.Shirt =>
            [
                new(2, 0, .51f, -.007f, .056f, .058f) { Sag = .006f },
                new(2, 0, .513f, -.007f, .063f, .065f) { Sag = .006f },
                new(2, 0, .482f, -.006f, .08f, .079f) { Sag = .004f },
            ],
            Cut.Jacket =>
            [
                new(2, 0, .548f, -.007f, .057f, .059f),
                new(2, 0, .551f, -.007f, .068f, .07f),
                new(2, 0, .482f, -.006f, .092f, .088f),
            ],
            Cut.Jumper =>
            [
                new(2, 0, .517f, -.007f, .056f, .058f),
                new(2, 0, .52f, -.007f, .067f, .069f),
                new(2, 0, .484f, -.006f, .092f, .084f),
            ],
            _ => [],
        };
        if (collar.Length > 0)
            Limb.Trunk.Wrap(body, Sheet.Collar, 10, collar);
    }

    private static void AddScarf(Shape body)
    {
        Limb.Trunk.Wrap(
            body,
            Sheet.Scarf,
            12,
            [
                new(2, 0, .552f, -.004f, .062f, .066f),
                new(2, 0, .548f, -.004f, .086f, .092f),
                new(2, 0, .515f, -.002f, .108f, .112f),
                new(2, 0, .478f, 0, .11f, .112f),
                new(2, 0, .462f, 0, .09f, .09f),
            ]
        );
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            Limb.Trunk.Wrap(
                body,
                Sheet.Scarf,
                6,
                [
                    new(2, side * .058f, .49f, .108f, .032f, .02f),
                    new(2, side * .062f, .4f, .132f, .045f, .016f),
                    new(1.7f, side * .064f, .16f + side * .04f, .142f, .047f, .014f),
                    new(1.7f, side * .064f, .155f + side * .04f, .142f, .03f, .006f),
                ]
            );
    }

    private static void AddArm(Shape body, Limb arm, bool isShort, float thick)
    {
        Ring[] shoulder =
        [
            new(0, .1f, .418f, 0, .045f * thick, .07f * thick) { Lean = 80 },
            new(.5f, .158f, .41f, 0, .056f * thick, .074f * thick) { Lean = 62 },
            new(1.2f, .194f, .388f, 0, .062f * thick, .073f * thick) { Lean = 36 },
            new(2, .2f, .335f, 0, .058f * thick, .068f * thick) { Lean = 10 },
            new(2, .194f, .26f, 0, .056f * thick, .062f * thick),
        ];
        if (isShort)
        {
            arm.Wrap(body, Sheet.Sleeve, 9, [.. shoulder, new(2, .19f, .2f, 0, .06f, .064f), new(2, .19f, .205f, 0, .046f, .05f)]);
            Figure.AddForearm(body, arm, Sheet.Skin);
        }
        else
        {
            arm.Wrap(
                body,
                Sheet.Sleeve,
                9,
                [.. shoulder, new(2.3f, .188f, .19f, 0, .052f * thick, .057f * thick), new(3, .186f, .15f, 0, .05f * thick, .056f * thick)]
            );
            arm.Wrap(
                body,
                Sheet.Forearm,
                9,
                [
                    new(3, .186f, .15f, 0, .05f * thick, .056f * thick),
                    new(3.7f, .185f, .11f, .001f, .051f * thick, .056f * thick),
                    new(4, .185f, .02f, .002f, .045f * thick, .049f * thick),
                    new(4, .185f, -.052f, .002f, .037f * thick, .041f * thick),
                    new(4, .185f, -.05f, .002f, .025f, .03f),
                ]
            );
        }
        Figure.AddHand(body, arm);
    }

    private static void AddLeg(Shape body, int side, LegsAssetID legs, bool areTrainers)
    {
        // Jeans get wider over the shoe, and track bottoms are tight at the end.
        float hem =
            legs >= LegsAssetID.JeansBootCutDarkWash ? 1.16f
            : legs >= LegsAssetID.TracksuitPlainRed ? .86f
            : 1.04f;
        Limb leg = Limb.Legs[side],
            foot = Limb.Feet[side];
        leg.Wrap(
            body,
            Sheet.Leg,
            10,
            [
                new(0, .08f, 0, 0, .07f, .09f),
                new(.7f, .088f, -.07f, 0, .084f, .115f),
                new(1.4f, .094f, -.18f, .002f, .085f, .112f),
                new(2, .097f, -.31f, .002f, .076f, .094f),
                new(2.4f, .096f, -.41f, .004f, .068f, .08f),
                new(3, .095f, -.45f, .004f, .066f, .078f),
            ]
        );
        leg.Wrap(
            body,
            Sheet.Sock,
            10,
            [
                new(3, .095f, -.45f, .004f, .066f, .078f),
                new(3.7f, .095f, -.5f, .001f, .065f, .076f),
                new(4, .096f, -.6f, -.006f, .065f, .075f),
                new(4, .096f, -.75f, -.004f, .06f * (1 + hem) / 2, .068f * (1 + hem) / 2),
                new(4, .096f, -.872f, .004f, .062f * hem, .074f * hem) { Sag = -.006f },
                new(4, .096f, -.868f, .004f, .045f, .05f),
            ]
        );
        foot.Wrap(
            body,
            Sheet.Boot,
            10,
            [
                new(0, .095f, -.845f, 0, .038f, .046f),
                new(0, .097f, -.87f, .012f, .043f, .075f),
                new(0, .1f, -.9f, .034f, .046f, .112f) { Taper = .06f },
                new(0, .102f, -.922f, .046f, .048f, .135f) { Taper = .12f },
                new(0, .102f, -.94f, .05f, .049f, .143f) { Taper = .14f },
            ]
        );
        float sole = areTrainers ? 1.06f : 1.03f;
        foot.Wrap(
            body,
            Sheet.Studs,
            10,
            [
                new(0, .102f, areTrainers ? -.926f : -.938f, .05f, .047f * sole, .139f * sole) { Taper = .14f },
                new(0, .102f, areTrainers ? -.93f : -.94f, .05f, .049f * sole, .143f * sole) { Taper = .14f },
                new(0, .102f, -.955f, .05f, .048f * sole, .142f * sole) { Taper = .14f },
                new(0, .102f, -.955f, .05f, .004f, .01f),
            ]
        );
    }
}
