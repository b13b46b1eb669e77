using System.Numerics;

namespace Zor.Desktop;

/// <summary>The shape of a man in clothes of his own, which hang from the same bones as a footballer's.</summary>
static class Tailor
{
    public static Shape Dress(FaceFeatures face, ManagerLook look, int fineness)
    {
        var body = new Shape { Fineness = fineness };
        var cut = Wardrobe.Of(look.Torso).Cut;
        Head.Add(body, face);
        if (look.Head != HeadAssetID.None)
            Head.AddHat(body, face, Wardrobe.IsCap(look.Head));
        AddTorso(body, cut);
        AddCollar(body, cut);
        if (look.Shoulders != ShoulderAssetID.None)
            AddScarf(body);
        // What hangs over the belt must hide it; a shirt goes into it.
        Part(
            body,
            Bone.Hips,
            default,
            Sheet.Shorts,
            12,
            cut == Cut.Shirt
                ? [(.04f, .15f, .11f), (.034f, .172f, .127f), (-.04f, .176f, .131f), (-.13f, .166f, .125f)]
                : [(.06f, .15f, .106f), (-.04f, .155f, .117f), (-.13f, .148f, .112f)]
        );
        for (int side = 0; side < 2; side++)
        {
            AddArm(body, side, cut == Cut.TShirt, cut is Cut.Blazer or Cut.Jacket or Cut.Jumper ? 1.1f : 1);
            AddLeg(body, side, look.Legs, Wardrobe.AreTrainers(look.Shoes));
        }
        return body;
    }

    private static void AddTorso(Shape body, Cut cut)
    {
        // Jackets stand off the body and reach over the hips; shirts go into the trousers.
        float wide = cut switch
        {
            Cut.Blazer or Cut.Jacket => 1.05f,
            Cut.Jumper => 1.03f,
            _ => 1,
        };
        List<(float, float, float)> rings =
        [
            (.5f, .062f, .06f),
            (.488f, .1f, .08f),
            (.472f, .15f, .1f),
            (.444f, .19f * wide, .113f),
            (.41f, .204f * wide, .124f),
            (.36f, .205f * wide, .13f * wide),
            (.24f, .2f * wide, .136f * wide),
            (.1f, .184f * wide, .132f * wide),
            (.0f, .186f * wide, .136f * wide),
        ];
        rings.AddRange(
            cut switch
            {
                Cut.Blazer => [(-.1f, .21f, .158f), (-.19f, .222f, .17f), (-.192f, .2f, .15f)],
                Cut.Jacket => [(-.06f, .208f, .164f), (-.1f, .211f, .178f), (-.13f, .211f, .18f)],
                Cut.Jumper => [(-.06f, .208f, .163f), (-.1f, .211f, .178f), (-.125f, .211f, .18f)],
                Cut.TShirt => [(-.08f, .204f, .164f), (-.13f, .214f, .182f), (-.132f, .19f, .15f)],
                _ => [(-.02f, .184f, .136f), (-.03f, .176f, .13f)],
            }
        );
        body.Turned((int)Bone.Chest, default, [.. rings], Sheet.Shirt.Least, Sheet.Shirt.Most, 14);
    }

    private static void AddCollar(Shape body, Cut cut)
    {
        switch (cut)
        {
            case Cut.Blazer or Cut.Shirt:
                Part(
                    body,
                    Bone.Chest,
                    new(0, 0, -.002f),
                    Sheet.Collar,
                    10,
                    (.528f, .05f, .054f),
                    (.525f, .057f, .06f),
                    (.49f, .07f, .072f)
                );
                break;
            case Cut.Jacket:
                Part(
                    body,
                    Bone.Chest,
                    new(0, 0, -.004f),
                    Sheet.Collar,
                    10,
                    (.548f, .056f, .056f),
                    (.545f, .066f, .066f),
                    (.485f, .084f, .08f)
                );
                break;
            case Cut.Jumper:
                Part(body, Bone.Chest, default, Sheet.Collar, 10, (.512f, .056f, .056f), (.51f, .066f, .064f), (.488f, .086f, .078f));
                break;
        }
    }

    private static void AddScarf(Shape body)
    {
        Part(
            body,
            Bone.Chest,
            default,
            Sheet.Scarf,
            12,
            (.55f, .062f, .064f),
            (.54f, .082f, .086f),
            (.51f, .1f, .104f),
            (.48f, .098f, .1f),
            (.468f, .08f, .08f)
        );
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            Part(
                body,
                Bone.Chest,
                new(side * .062f, 0, .128f),
                Sheet.Scarf,
                6,
                (.49f, .03f, .02f),
                (.4f, .044f, .018f),
                (.16f + side * .04f, .046f, .018f),
                (.155f + side * .04f, .03f, .01f)
            );
    }

    private static void AddArm(Shape body, int side, bool isShort, float thick)
    {
        Bone arm = Bone.ArmLeft + side,
            hand = Bone.HandLeft + side;
        Part(
            body,
            arm,
            default,
            Sheet.Sleeve,
            9,
            (.014f, .012f, .016f),
            (.004f, .038f, .042f),
            (-.03f, .058f * thick, .061f * thick),
            (-.1f, .056f * thick, .058f * thick),
            isShort ? (-.17f, .06f, .062f) : (-Skeleton.UpperArm - .012f, .046f * thick, .048f * thick)
        );
        if (isShort)
            Part(body, arm, default, Sheet.Skin, 7, (-.15f, .044f, .044f), (-Skeleton.UpperArm - .01f, .037f, .038f));
        Part(
            body,
            hand,
            default,
            isShort ? Sheet.Skin : Sheet.Forearm,
            8,
            isShort
                ? [(.02f, .037f, .038f), (-.07f, .039f, .04f), (-.21f, .026f, .028f)]
                :
                [
                    (.025f, .045f * thick, .047f * thick),
                    (-.08f, .044f * thick, .046f * thick),
                    (-.2f, .036f * thick, .038f * thick),
                    (-.202f, .026f, .028f),
                ]
        );
        Part(
            body,
            hand,
            default,
            Sheet.Hand,
            8,
            (-.19f, .023f, .026f),
            (-.225f, .022f, .036f),
            (-.27f, .02f, .041f),
            (-.32f, .016f, .032f),
            (-.345f, .008f, .014f)
        );
    }

    private static void AddLeg(Shape body, int side, LegsAssetID legs, bool areTrainers)
    {
        // Jeans widen over the shoe, track bottoms end tight.
        float hem =
            legs >= LegsAssetID.JeansBootCutDarkWash ? 1.16f
            : legs >= LegsAssetID.TracksuitPlainRed ? .86f
            : 1.04f;
        Part(
            body,
            Bone.ThighLeft + side,
            default,
            Sheet.Leg,
            10,
            (.05f, .05f, .06f),
            (-.04f, .074f, .092f),
            (-.18f, .092f, .104f),
            (-.32f, .08f, .088f),
            (-Skeleton.Thigh - .01f, .07f, .077f),
            (-Skeleton.Thigh - .055f, .045f, .05f),
            (-Skeleton.Thigh - .07f, .012f, .014f)
        );
        Part(
            body,
            Bone.ShinLeft + side,
            default,
            Sheet.Sock,
            10,
            (.065f, .03f, .034f),
            (.03f, .069f, .075f),
            (-.1f, .066f, .075f),
            (-.25f, .06f * (1 + hem) / 2, .068f * (1 + hem) / 2),
            (-Skeleton.Shin + .01f, .06f * hem, .072f * hem),
            (-Skeleton.Shin + .006f, .045f, .05f)
        );
        float out_ = side == 0 ? -1 : 1;
        Vector3 at = new(out_ * .01f, 0, .045f);
        Part(
            body,
            Bone.FootLeft + side,
            at,
            Sheet.Boot,
            10,
            (.03f, .034f, .042f),
            (.0f, .042f, .082f),
            (-.035f, .046f, .122f),
            (-.062f, .048f, .136f)
        );
        float sole = areTrainers ? 1.05f : 1.03f;
        Part(
            body,
            Bone.FootLeft + side,
            at,
            Sheet.Studs,
            10,
            (areTrainers ? -.055f : -.066f, .047f * sole, .136f * sole),
            (-Skeleton.Ankle, .046f * sole, .134f * sole),
            (-Skeleton.Ankle, .01f, .03f)
        );
    }

    private static void Part(Shape body, Bone bone, Vector3 at, Sheet part, int sides, params (float Y, float Wide, float Deep)[] rings) =>
        body.Turned((int)bone, at, Figure.Thicker(rings), part.Least, part.Most, sides);
}
