using System.Numerics;

namespace Zor.Desktop;

/// <summary>The shape of a man: every part hangs from its joint and looks ahead.</summary>
static class Figure
{
    /// <summary>From the stands true limbs would be too thin to follow.</summary>
    private const float Bulk = 1.12f;

    private static readonly Dictionary<(Hairdo, bool), Shape> Made = [];

    /// <summary>What is left of a man in his shadow.</summary>
    public static Shape Silhouette { get; } = MakeSilhouette();

    /// <summary>One shape serves all men who are built alike.</summary>
    public static Shape Of(Hairdo hair, bool gloves)
    {
        if (!Made.TryGetValue((hair, gloves), out var shape))
            Made[(hair, gloves)] = shape = Make(hair, gloves);
        return shape;
    }

    private static Shape Make(Hairdo hair, bool gloves)
    {
        var body = new Shape();
        body.Turned(
            (int)Bone.Chest,
            default,
            [
                (.505f, .062f, .058f),
                (.48f, .12f, .082f),
                (.445f, .178f, .104f),
                (.38f, .205f, .122f),
                (.26f, .198f, .13f),
                (.1f, .176f, .126f),
                (-.02f, .21f, .15f),
                (-.11f, .228f, .168f),
            ],
            Sheet.Shirt.Least,
            Sheet.Shirt.Most,
            14
        );
        Whole(Bone.Hips, Sheet.Shorts, 10, (.03f, .15f, .108f), (-.06f, .172f, .126f), (-.13f, .16f, .12f));
        MakeHead(body, hair);
        for (int side = 0; side < 2; side++)
        {
            float out_ = side == 0 ? -1 : 1;
            Whole(
                Bone.ArmLeft + side,
                Sheet.Sleeve,
                8,
                (.045f, .02f, .02f),
                (.03f, .052f, .055f),
                (-.03f, .064f, .066f),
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

    private static void MakeHead(Shape body, Hairdo hair)
    {
        Part(default, Sheet.Skin, 8, false, (.08f, .05f, .052f), (.02f, .052f, .055f), (-.05f, .07f, .07f));
        Part(
            new(0, .15f, .012f),
            Sheet.Head,
            12,
            true,
            (.125f, .02f, .025f),
            (.112f, .05f, .062f),
            (.075f, .074f, .092f),
            (.02f, .08f, .1f),
            (-.04f, .074f, .093f),
            (-.085f, .056f, .078f),
            (-.112f, .03f, .05f)
        );
        Part(new(0, .145f, .112f), Sheet.Skin, 4, false, (.022f, .008f, .006f), (-.022f, .017f, .016f), (-.03f, .01f, .008f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            Part(new(side * .082f, .15f, 0), Sheet.Skin, 5, false, (.03f, .007f, .014f), (0, .013f, .022f), (-.03f, .006f, .01f));

        var cap = new Vector3(0, .16f, -.004f);
        switch (hair)
        {
            case Hairdo.Short:
                Part(
                    cap,
                    Sheet.Hair,
                    10,
                    false,
                    (.13f, .02f, .025f),
                    (.118f, .056f, .07f),
                    (.075f, .082f, .094f),
                    (.03f, .085f, .086f),
                    (-.03f, .078f, .074f),
                    (-.05f, .06f, .06f)
                );
                break;
            case Hairdo.Full:
                Part(
                    cap,
                    Sheet.Hair,
                    10,
                    false,
                    (.148f, .025f, .035f),
                    (.135f, .066f, .084f),
                    (.09f, .09f, .106f),
                    (.04f, .093f, .094f),
                    (-.03f, .084f, .08f),
                    (-.06f, .06f, .06f)
                );
                break;
            case Hairdo.Long:
                Part(cap, Sheet.Hair, 10, false, (.142f, .025f, .03f), (.126f, .064f, .08f), (.08f, .09f, .102f), (.04f, .094f, .09f));
                Part(
                    new(0, .16f, -.034f),
                    Sheet.Hair,
                    10,
                    false,
                    (.06f, .09f, .072f),
                    (-.06f, .092f, .072f),
                    (-.15f, .08f, .056f),
                    (-.19f, .05f, .03f)
                );
                break;
            case Hairdo.Afro:
                Part(
                    new(0, .195f, -.016f),
                    Sheet.Hair,
                    12,
                    false,
                    (.155f, .03f, .03f),
                    (.13f, .085f, .085f),
                    (.07f, .13f, .126f),
                    (0, .138f, .128f),
                    (-.06f, .112f, .1f),
                    (-.09f, .07f, .06f)
                );
                break;
            case Hairdo.Ridge:
                Part(
                    new(0, .2f, -.012f),
                    Sheet.Hair,
                    8,
                    false,
                    (.125f, .012f, .06f),
                    (.09f, .022f, .1f),
                    (.03f, .034f, .112f),
                    (-.06f, .03f, .096f)
                );
                break;
            case Hairdo.Tail:
                Part(
                    cap,
                    Sheet.Hair,
                    10,
                    false,
                    (.132f, .02f, .025f),
                    (.12f, .058f, .072f),
                    (.075f, .083f, .097f),
                    (.03f, .086f, .088f),
                    (-.03f, .078f, .075f),
                    (-.05f, .06f, .06f)
                );
                Part(
                    new(0, .17f, -.125f),
                    Sheet.Hair,
                    7,
                    false,
                    (.05f, .016f, .016f),
                    (.02f, .036f, .036f),
                    (-.03f, .03f, .03f),
                    (-.1f, .012f, .012f)
                );
                break;
        }

        void Part(Vector3 at, Sheet part, int sides, bool face, params (float Y, float Wide, float Deep)[] rings) =>
            body.Turned((int)Bone.Head, at, Thicker(rings), part.Least, part.Most, sides, face);
    }

    private static (float, float, float)[] Thicker((float Y, float Wide, float Deep)[] rings) =>
        Array.ConvertAll(rings, ring => (ring.Y, ring.Wide * Bulk, ring.Deep * Bulk));
}
