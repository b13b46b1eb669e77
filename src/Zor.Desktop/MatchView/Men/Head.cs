using System.Numerics;

namespace Zor.Desktop;

/// <summary>A man's head with his hair and his beard, or his hat.</summary>
static class Head
{
    private const int Locks = 11,
        Curls = 70;

    /// <summary>How much larger the head is than a real one, so that players can be recognised from the stands.</summary>
    private const float Bulk = 1.12f;

    // The top of the head, from which hair hangs.
    private static readonly Vector3 Crown = new(0, .16f, -.004f);

    public static void Add(Shape body, FaceFeatures face)
    {
        var own = HeadShape.Of(face);
        float wide = .0895f * own.Wide,
            jaw = .0895f * own.Jaw;
        Limb.Neck.Wrap(
            body,
            Sheet.Skin,
            8,
            [
                new(1, 0, .6f, -.008f, .05f, .052f),
                new(.8f, 0, .55f, -.008f, .051f, .054f),
                new(.2f, 0, .505f, -.008f, .056f, .058f),
                new(0, 0, .47f, -.004f, .085f, .08f),
            ]
        );
        Limb.Neck.Wrap(
            body,
            Sheet.Head,
            12,
            [
                new(1, 0, Height(.128f), .004f, .01f, .012f),
                new(1, 0, Height(.115f), .005f, wide * .58f, .064f),
                new(1, 0, Height(.08f), .008f, wide * .92f, .1f),
                new(1, 0, Height(.025f), .011f, wide, .111f),
                new(1, 0, Height(-.03f * own.Chin), .013f, (wide + jaw) * .475f, .106f),
                new(1, 0, Height(-.075f * own.Chin), .018f, jaw * .76f, .092f) { Taper = -.1f },
                new(1, 0, Height(-.105f * own.Chin), .024f, jaw * .52f, .072f) { Taper = -.16f },
                new(1, 0, Height(-.118f * own.Chin), .026f, jaw * .2f, .03f),
            ],
            isFace: true
        );
        Part(
            body,
            new(0, .128f, .113f),
            Sheet.Skin,
            5,
            (.03f, .006f, .006f),
            (0, .009f, .012f * own.Nose),
            (-.023f * own.Nose, .0165f * own.NoseWide, .019f * own.Nose),
            (-.033f * own.Nose, .009f * own.NoseWide, .006f)
        );
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            Part(
                body,
                new(side * .082f * own.Wide, .15f, 0),
                Sheet.Skin,
                5,
                (.03f, .007f, .014f),
                (0, .013f * own.Ears, .022f * own.Ears),
                (-.03f, .006f, .01f)
            );
        AddHair(body, HairOf(face.Hair), own.Wide);
        AddBeard(body, face.Beard, own);

        // The height of a place in the body, given above the middle of the head.
        static float Height(float y) => Skeleton.Neck + .15f + y;
    }

    /// <summary>Puts a hat on a head without hair.</summary>
    public static void AddHat(Shape body, FaceFeatures face, bool isCap)
    {
        float wide = HeadShape.Of(face).Wide;
        if (isCap)
        {
            Part(
                body,
                Crown,
                Sheet.Hat,
                12,
                (.132f, .012f, .014f),
                (.127f, .05f * wide, .068f),
                (.1f, .081f * wide, .105f),
                (.048f, .09f * wide, .118f),
                (.034f, .09f * wide, .118f)
            );
            // The peak of the cap: flat, and out over the eyes.
            Part(body, new(0, .2f, .1f), Sheet.Peak, 12, (.01f, .03f, .03f), (.004f, .066f * wide, .078f), (-.006f, .064f * wide, .076f));
        }
        else
            Part(
                body,
                Crown,
                Sheet.Hat,
                12,
                (.152f, .012f, .014f),
                (.143f, .044f * wide, .052f),
                (.105f, .08f * wide, .092f),
                (.062f, .087f * wide, .102f),
                (.058f, .094f * wide, .109f),
                (.012f, .094f * wide, .108f),
                (.008f, .086f * wide, .1f)
            );
    }

    // The hairstyle for a code in the players' records.
    private static Hairdo HairOf(byte code) =>
        code switch
        {
            2 => Hairdo.Long,
            3 => Hairdo.Afro,
            4 or 9 => Hairdo.None,
            5 => Hairdo.Ridge,
            6 => Hairdo.Tail,
            7 => Hairdo.Full,
            10 => Hairdo.Locks,
            11 => Hairdo.SmallAfro,
            12 => Hairdo.Short,
            13 => Hairdo.Curls,
            14 => Hairdo.Fringe,
            15 => Hairdo.Bun,
            _ => Hairdo.Cropped,
        };

    private static void AddHair(Shape body, Hairdo hair, float wide)
    {
        switch (hair)
        {
            case Hairdo.Cropped:
                Hang(
                    Crown,
                    10,
                    (.128f, .012f, .016f),
                    (.12f, .038f, .05f),
                    (.1f, .064f, .08f),
                    (.068f, .079f, .094f),
                    (.03f, .0825f, .087f),
                    (-.02f, .077f, .078f)
                );
                break;
            case Hairdo.Short:
                Hang(
                    Crown,
                    10,
                    (.136f, .012f, .018f),
                    (.128f, .042f, .058f),
                    (.108f, .067f, .084f),
                    (.074f, .083f, .099f),
                    (.03f, .085f, .088f),
                    (-.03f, .078f, .075f),
                    (-.05f, .06f, .06f)
                );
                break;
            case Hairdo.Full:
                Hang(
                    Crown,
                    10,
                    (.154f, .012f, .018f),
                    (.145f, .044f, .064f),
                    (.122f, .074f, .096f),
                    (.085f, .088f, .111f),
                    (.04f, .088f, .092f),
                    (-.03f, .08f, .078f),
                    (-.055f, .06f, .06f)
                );
                break;
            case Hairdo.Long:
                Hang(Crown, 10, (.142f, .025f, .03f), (.126f, .064f, .08f), (.085f, .09f, .098f), (.04f, .094f, .08f));
                Hang(new(0, .16f, -.034f), 10, (.06f, .09f, .072f), (-.06f, .092f, .072f), (-.15f, .08f, .056f), (-.19f, .05f, .03f));
                break;
            case Hairdo.Afro:
                Ball(1);
                break;
            case Hairdo.SmallAfro:
                Ball(.82f);
                break;
            case Hairdo.Locks:
                Hang(Crown, 10, (.136f, .02f, .025f), (.124f, .06f, .076f), (.076f, .085f, .1f), (.03f, .088f, .09f));
                for (int i = 0; i < Locks; i++)
                {
                    // Locks of hair hang round the back of the head, from ear to ear.
                    var (sin, cos) = MathF.SinCos((i / (Locks - 1f) - .5f) * 3.7f);
                    Hang(
                        new(sin * .08f, .18f, -cos * .082f),
                        4,
                        (.05f, .012f, .012f),
                        (-.06f, .017f, .017f),
                        (-.15f - i % 3 * .02f, .009f, .009f)
                    );
                }
                break;
            case Hairdo.Ridge:
                Hang(new(0, .2f, -.012f), 8, (.125f, .012f, .06f), (.09f, .022f, .1f), (.03f, .034f, .112f), (-.06f, .03f, .096f));
                break;
            case Hairdo.Tail:
                Hang(
                    Crown,
                    10,
                    (.132f, .02f, .025f),
                    (.12f, .058f, .072f),
                    (.075f, .083f, .097f),
                    (.03f, .086f, .088f),
                    (-.03f, .078f, .075f),
                    (-.05f, .06f, .06f)
                );
                Hang(new(0, .17f, -.125f), 7, (.05f, .016f, .016f), (.02f, .036f, .036f), (-.03f, .03f, .03f), (-.1f, .012f, .012f));
                break;
            case Hairdo.Curls:
                Hang(Crown, 10, (.14f, .03f, .035f), (.126f, .064f, .08f), (.08f, .089f, .1f), (.03f, .09f, .088f), (-.04f, .08f, .074f));
                for (int i = 0; i < Curls; i++)
                {
                    // Curls are spread evenly over the head, along a spiral from the top down.
                    float high = 1 - (i + .5f) / Curls * 1.1f,
                        out_ = MathF.Sqrt(1 - MathF.Min(high * high, 1));
                    var (sin, cos) = MathF.SinCos(i * 2.4f);
                    // No curls in the face.
                    if (cos > .2f && high < .52f)
                        continue;
                    Hang(
                        new(sin * out_ * .086f, .19f + high * .1f, cos * out_ * .096f - .006f),
                        5,
                        (.022f, .006f, .006f),
                        (.008f, .021f, .021f),
                        (-.01f, .02f, .02f),
                        (-.022f, .006f, .006f)
                    );
                }
                break;
            case Hairdo.Fringe:
                Hang(
                    Crown,
                    10,
                    (.132f, .02f, .028f),
                    (.12f, .058f, .077f),
                    (.077f, .084f, .101f),
                    (.046f, .086f, .099f),
                    (-.03f, .078f, .07f),
                    (-.05f, .06f, .055f)
                );
                break;
            case Hairdo.Bun:
                Hang(
                    Crown,
                    10,
                    (.13f, .02f, .025f),
                    (.118f, .056f, .07f),
                    (.074f, .081f, .095f),
                    (.03f, .084f, .086f),
                    (-.03f, .075f, .07f)
                );
                Hang(new(0, .3f, -.07f), 8, (.036f, .012f, .012f), (.016f, .036f, .036f), (-.012f, .036f, .036f), (-.034f, .016f, .016f));
                break;
        }

        void Ball(float size) =>
            Hang(
                new(0, .21f - (1 - size) * .12f, -.03f),
                12,
                (.155f * size, .03f * size, .03f * size),
                (.13f * size, .085f * size, .085f * size),
                (.07f * size, .13f * size, .126f * size),
                (0, .138f * size, .128f * size),
                (-.06f * size, .112f * size, .1f * size),
                (-.09f * size, .07f * size, .06f * size)
            );

        void Hang(Vector3 at, int sides, params (float Y, float Wide, float Deep)[] rings) =>
            Part(
                body,
                at * new Vector3(wide, 1, 1),
                Sheet.Hair,
                sides,
                Array.ConvertAll(rings, ring => (ring.Y, ring.Wide * wide, ring.Deep))
            );
    }

    // A short beard is only painted on the cheeks; a beard that hangs from the chin has a shape of its own.
    private static void AddBeard(Shape body, byte beard, HeadShape own)
    {
        var chin = new Vector3(0, .15f - .112f * (own.Chin - 1), .016f);
        switch (beard)
        {
            case 5:
                Part(
                    body,
                    chin + new Vector3(0, 0, .056f),
                    Sheet.Beard,
                    6,
                    (-.088f, .02f, .024f),
                    (-.108f, .021f, .026f),
                    (-.124f, .008f, .012f)
                );
                break;
            case 6:
                Part(
                    body,
                    chin,
                    Sheet.Beard,
                    9,
                    (-.082f, .05f * own.Jaw, .078f),
                    (-.11f, .05f * own.Jaw, .08f),
                    (-.15f, .032f, .056f),
                    (-.172f, .01f, .024f)
                );
                break;
        }
    }

    private static void Part(Shape body, Vector3 at, Sheet part, int sides, params (float Y, float Wide, float Deep)[] rings) =>
        body.Turned(
            (int)Bone.Head,
            at + new Vector3(0, Skeleton.Neck, 0),
            Array.ConvertAll(rings, ring => (ring.Y, ring.Wide * Bulk, ring.Deep * Bulk)),
            part.Least,
            part.Most,
            sides
        );
}
