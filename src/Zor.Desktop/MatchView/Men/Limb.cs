using System.Numerics;

namespace Zor.Desktop;

/// <summary>A chain of bones, with the skin and cloth around them.</summary>
/// <param name="Bones">The bones from the trunk outwards.</param>
/// <param name="Out">-1 for a limb on the left of the body, 1 for everything else.</param>
sealed record Limb(Bone[] Bones, float Out = 1)
{
    public static Limb Trunk { get; } = new([Bone.Hips, Bone.Waist, Bone.Chest]);

    public static Limb Neck { get; } = new([Bone.Chest, Bone.Head]);

    /// <summary>Both arms, the left one first.</summary>
    public static Limb[] Arms { get; } = Pair(Bone.Chest, Bone.ShoulderLeft, Bone.ArmLeft, Bone.ElbowLeft, Bone.HandLeft);

    public static Limb[] Legs { get; } = Pair(Bone.Hips, Bone.GroinLeft, Bone.ThighLeft, Bone.KneeLeft, Bone.ShinLeft);

    public static Limb[] Feet { get; } = Pair(Bone.FootLeft);

    /// <summary>The bone that each bone hangs from. The hips and the feet stand for themselves.</summary>
    public static IReadOnlyList<Bone> Above { get; } = FindAbove();

    /// <summary>Wraps a part of the limb, from the top down. The picture begins at the front and goes on over its right side.</summary>
    /// <param name="isFace">Whether the front is in the middle of the picture and takes up most of it.</param>
    public void Wrap(Shape body, Sheet part, int sides, ReadOnlySpan<Ring> rings, bool isFace = false)
    {
        int fine = Math.Max(1, body.Fineness),
            rows = (rings.Length - 1) * fine + 1,
            across = body.Sides(sides) + 1;
        var places = new Vector3[rows * across];
        var net = new Vertex[rows * across];
        Span<float> down = stackalloc float[rows],
            joints = stackalloc float[rows];
        Ring last = default;
        for (int row = 0; row < rows; row++)
        {
            int i = Math.Min(row / fine, rings.Length - 2);
            var ring = Ring.Between(
                rings[Math.Max(i - 1, 0)],
                rings[i],
                rings[i + 1],
                rings[Math.Min(i + 2, rings.Length - 1)],
                (float)row / fine - i
            );
            for (int j = 0; j < across; j++)
                places[row * across + j] = Place(ring, (float)j / (across - 1) + (isFace ? .5f : 0));
            joints[row] = BoneAt(ring.Joint);
            if (row > 0)
                down[row] = down[row - 1] + (isFace ? last.Y - ring.Y : Way(last, ring));
            last = ring;
        }
        var (least, size) = (part.Least, part.Most - part.Least);
        for (int row = 0; row < rows; row++)
        for (int j = 0; j < across; j++)
        {
            var along = At(Math.Min(row + 1, rows - 1), j) - At(Math.Max(row - 1, 0), j);
            var round = At(row, j + 1) - At(row, j - 1);
            var normal = Vector3.Cross(round, along);
            // A ring without a width is a tip, so it faces straight up or down.
            normal =
                normal.LengthSquared() > 1e-12f ? Vector3.Normalize(normal)
                : row == 0 ? Vector3.UnitY
                : -Vector3.UnitY;
            float share = (float)j / (across - 1);
            net[row * across + j] = new(
                At(row, j),
                normal,
                least + size * new Vector2(isFace ? FaceShare(share) : share, down[row] / down[^1]),
                joints[row]
            );
        }
        body.Wrapped(net, across);

        // Corners are counted round the whole row, since the last one lies on the first.
        Vector3 At(int row, int j) => places[row * across + (j + across - 1) % (across - 1)];
    }

    /// <summary>Where a point around the head is in the picture, in which the front half takes up most of the width.</summary>
    private static float FaceShare(float round) =>
        round < .25f ? round / 2
        : round > .75f ? 1 - (1 - round) / 2
        : .125f + (round - .25f) * 1.5f;

    private Vector3 Place(in Ring ring, float round)
    {
        var (sin, cos) = MathF.SinCos(round * MathF.Tau);
        var (up, level) = MathF.SinCos(ring.Lean * Out * MathF.PI / 180);
        float aside = -sin * ring.Wide * (1 + ring.Taper * cos);
        return new(
            Out * ring.X + aside * level,
            ring.Y + aside * up - ring.Sag * MathF.Cos(2 * round * MathF.Tau),
            ring.Z + cos * ring.Deep
        );
    }

    private static float Way(in Ring from, in Ring to)
    {
        float wider = (to.Wide + to.Deep - from.Wide - from.Deep) / 2;
        return new Vector4(to.X - from.X, to.Y - from.Y, to.Z - from.Z, wider).Length();
    }

    // The bone that a ring follows, plus the share by which it also follows the bone above.
    private float BoneAt(float joint)
    {
        int below = (int)MathF.Ceiling(joint);
        return (int)Bones[below] + MathF.Min(below - joint, .999f);
    }

    private static Bone[] FindAbove()
    {
        var above = Enum.GetValues<Bone>();
        foreach (var limb in (Limb[])[Trunk, Neck, .. Arms, .. Legs])
            for (int i = 1; i < limb.Bones.Length; i++)
                above[(int)limb.Bones[i]] = limb.Bones[i - 1];
        return above;
    }

    private static Limb[] Pair(params Bone[] left) => [new(left, -1), new([.. left.Select(bone => IsPaired(bone) ? bone + 1 : bone)])];

    private static bool IsPaired(Bone bone) => bone is not (Bone.Hips or Bone.Chest);
}
