using System.Numerics;

namespace Zor.Desktop;

/// <summary>A man's head with his hair and his beard.</summary>
static class Head
{
    private const int Locks = 11;

    // The crown, from which hair hangs.
    private static readonly Vector3 Crown = new(0, .16f, -.004f);

    public static void Add(Shape body, FaceFeatures face)
    {
        var own = HeadShape.Of(face);
        Part(body, default, Sheet.Skin, 8, (.08f, .05f, .052f), (.02f, .052f, .055f), (-.05f, .07f, .07f));
        body.Turned(
            (int)Bone.Head,
            new(0, .15f, .012f),
            Figure.Thicker([
                (.125f, .02f * own.Wide, .025f),
                (.112f, .05f * own.Wide, .062f),
                (.075f, .074f * own.Wide, .092f),
                (.02f, .08f * own.Wide, .1f),
                (-.04f * own.Chin, .074f * (own.Wide + own.Jaw) / 2, .093f),
                (-.085f * own.Chin, .056f * own.Jaw, .078f),
                (-.112f * own.Chin, .03f * own.Jaw, .05f),
            ]),
            Sheet.Head.Least,
            Sheet.Head.Most,
            12,
            fromBehind: true
        );
        Part(
            body,
            new(0, .145f, .112f),
            Sheet.Skin,
            4,
            (.022f, .008f, .006f),
            (-.022f * own.Nose, .017f * own.NoseWide, .016f * own.Nose),
            (-.03f * own.Nose, .01f * own.NoseWide, .008f)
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
    }

    // From the codes of the players' records.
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
                    (.126f, .02f, .024f),
                    (.114f, .054f, .068f),
                    (.073f, .079f, .093f),
                    (.03f, .0825f, .087f),
                    (-.02f, .077f, .078f)
                );
                break;
            case Hairdo.Short:
                Hang(
                    Crown,
                    10,
                    (.134f, .02f, .03f),
                    (.122f, .058f, .076f),
                    (.077f, .083f, .098f),
                    (.03f, .085f, .088f),
                    (-.03f, .078f, .075f),
                    (-.05f, .06f, .06f)
                );
                break;
            case Hairdo.Full:
                Hang(
                    Crown,
                    10,
                    (.156f, .03f, .045f),
                    (.142f, .07f, .094f),
                    (.092f, .09f, .112f),
                    (.04f, .088f, .092f),
                    (-.03f, .08f, .078f),
                    (-.055f, .06f, .06f)
                );
                break;
            case Hairdo.Long:
                Hang(Crown, 10, (.142f, .025f, .03f), (.126f, .064f, .08f), (.08f, .09f, .102f), (.04f, .094f, .09f));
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
                    // Round the back of the head, from ear to ear.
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
        }

        void Ball(float size) =>
            Hang(
                new(0, .195f - (1 - size) * .12f, -.016f),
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

    // What grows on the cheeks is painted on them; only what hangs from the chin has a shape.
    private static void AddBeard(Shape body, byte beard, HeadShape own)
    {
        var chin = new Vector3(0, .15f - .112f * (own.Chin - 1), .016f);
        switch (beard)
        {
            case 3:
                Part(body, chin, Sheet.Hair, 9, (-.07f, .064f * own.Jaw, .086f), (-.098f, .052f * own.Jaw, .08f), (-.126f, .026f, .05f));
                break;
            case 5:
                Part(
                    body,
                    chin + new Vector3(0, 0, .05f),
                    Sheet.Hair,
                    6,
                    (-.076f, .026f, .034f),
                    (-.108f, .023f, .032f),
                    (-.132f, .008f, .014f)
                );
                break;
            case 6:
                Part(
                    body,
                    chin,
                    Sheet.Hair,
                    9,
                    (-.07f, .067f * own.Jaw, .089f),
                    (-.112f, .056f * own.Jaw, .084f),
                    (-.165f, .032f, .056f),
                    (-.195f, .01f, .024f)
                );
                break;
        }
    }

    private static void Part(Shape body, Vector3 at, Sheet part, int sides, params (float Y, float Wide, float Deep)[] rings) =>
        body.Turned((int)Bone.Head, at, Figure.Thicker(rings), part.Least, part.Most, sides);
}
