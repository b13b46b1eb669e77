using System.Numerics;

namespace Zor.Desktop;

/// <summary>The shape of a man: every part hangs from its joint and looks ahead.</summary>
static class Figure
{
    /// <summary>From the stands true limbs would be too thin to follow.</summary>
    private const float Bulk = 1.12f;

    /// <summary>What is left of a man in his shadow.</summary>
    public static Shape Silhouette { get; } = MakeSilhouette();

    /// <param name="face">His head is that of his portrait.</param>
    /// <param name="fineness">1 for a man seen from the stands.</param>
    public static Shape Of(FaceFeatures face, bool gloves, int fineness = 1)
    {
        var body = new Shape { Fineness = fineness };
        body.Turned(
            (int)Bone.Chest,
            default,
            [
                (.505f, .062f, .058f),
                (.488f, .104f, .08f),
                (.47f, .152f, .1f),
                (.442f, .19f, .113f),
                (.38f, .205f, .122f),
                (.26f, .198f, .13f),
                (.1f, .186f, .128f),
                (-.02f, .2f, .155f),
                (-.11f, .216f, .182f),
            ],
            Sheet.Shirt.Least,
            Sheet.Shirt.Most,
            14
        );
        Whole(Bone.Hips, Sheet.Shorts, 10, (.03f, .15f, .108f), (-.06f, .172f, .126f), (-.13f, .16f, .12f));
        Head.Add(body, face);
        for (int side = 0; side < 2; side++)
        {
            float out_ = side == 0 ? -1 : 1;
            Whole(
                Bone.ArmLeft + side,
                Sheet.Sleeve,
                8,
                (.014f, .014f, .018f),
                (.004f, .04f, .044f),
                (-.03f, .06f, .063f),
                (-.12f, .058f, .06f),
                (-.2f, .062f, .064f)
            );
            Plain(Bone.ArmLeft + side, default, Sheet.Forearm, 6, (-.18f, .044f, .044f), (-Skeleton.UpperArm - .01f, .037f, .038f));
            Plain(Bone.HandLeft + side, default, Sheet.Forearm, 6, (.02f, .037f, .038f), (-.07f, .039f, .04f), (-.21f, .026f, .028f));
            float size = gloves ? 1.45f : 1;
            Plain(
                Bone.HandLeft + side,
                default,
                Sheet.Hand,
                6,
                (-.195f, .024f * size, .027f * size),
                (-.25f, .022f * size, .042f * size),
                (-.31f, .018f * size, .036f * size),
                (-.345f, .008f, .012f)
            );
            Whole(
                Bone.ThighLeft + side,
                side == 0 ? Sheet.NumberedLeg : Sheet.Leg,
                10,
                (.05f, .05f, .06f),
                (-.05f, .084f, .1f),
                (-.18f, .1f, .108f),
                (-.29f, .104f, .11f)
            );
            Plain(
                Bone.ThighLeft + side,
                default,
                Sheet.Shins,
                7,
                (-.26f, .074f, .08f),
                (-.36f, .06f, .066f),
                (-Skeleton.Thigh, .05f, .054f)
            );
            Plain(Bone.ShinLeft + side, default, Sheet.Shins, 7, (.03f, .047f, .05f), (-.03f, .05f, .055f), (-.09f, .046f, .05f));
            Whole(
                Bone.ShinLeft + side,
                Sheet.Sock,
                8,
                (-.055f, .052f, .056f),
                (-.13f, .056f, .066f),
                (-.24f, .046f, .053f),
                (-.36f, .034f, .038f),
                (-Skeleton.Shin - .02f, .036f, .04f)
            );
            Plain(
                Bone.FootLeft + side,
                new(out_ * .008f, 0, .045f),
                Sheet.Boot,
                8,
                (.025f, .034f, .045f),
                (-.02f, .042f, .105f),
                (-.06f, .045f, .128f)
            );
            Plain(Bone.FootLeft + side, new(out_ * .008f, 0, .045f), Sheet.Studs, 8, (-.06f, .046f, .13f), (-Skeleton.Ankle, .04f, .12f));
        }
        return body;

        void Whole(Bone bone, Sheet part, int sides, params (float Y, float Wide, float Deep)[] rings) =>
            body.Turned((int)bone, default, Thicker(rings), part.Least, part.Most, sides);

        void Plain(Bone bone, Vector3 at, Sheet part, int sides, params (float Y, float Wide, float Deep)[] rings) =>
            body.Turned((int)bone, at, Thicker(rings), part.Least, part.Most, sides);
    }

    private static Shape MakeSilhouette()
    {
        var body = new Shape();
        Part(Bone.Chest, (.48f, .12f, .08f), (.4f, .21f, .125f), (-.12f, .2f, .15f));
        Part(Bone.Head, (.28f, .06f, .07f), (.16f, .1f, .12f), (0, .06f, .06f));
        for (int side = 0; side < 2; side++)
        {
            Part(Bone.ArmLeft + side, (.04f, .05f, .05f), (-Skeleton.UpperArm, .045f, .045f));
            Part(Bone.HandLeft + side, (0, .045f, .045f), (-.33f, .03f, .04f));
            Part(Bone.ThighLeft + side, (0, .11f, .12f), (-Skeleton.Thigh, .06f, .065f));
            Part(Bone.ShinLeft + side, (0, .06f, .065f), (-Skeleton.Shin, .045f, .05f));
            Part(Bone.FootLeft + side, (0, .045f, .1f), (-Skeleton.Ankle, .05f, .15f));
        }
        return body;

        void Part(Bone bone, params (float, float, float)[] rings) => body.Turned((int)bone, default, rings, default, default, 5);
    }

    public static (float, float, float)[] Thicker((float Y, float Wide, float Deep)[] rings) =>
        Array.ConvertAll(rings, ring => (ring.Y, ring.Wide * Bulk, ring.Deep * Bulk));
}
