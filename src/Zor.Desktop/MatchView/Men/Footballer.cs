using System.Numerics;

namespace Zor.Desktop;

/// <summary>A man in a scene. He runs by himself: his legs follow the way that he makes.</summary>
sealed class Footballer
{
    private const float Thigh = .45f, Shin = .45f, Sole = .07f, Chest = .48f, Shoulder = .19f, UpperArm = .29f, HipWidth = .1f;

    /// <summary>From the stands true limbs would be too thin to follow.</summary>
    private const float Bulk = 1.15f;

    /// <summary>The speed at which he takes his longest steps.</summary>
    private const float Sprint = 7.5f;

    private enum Bone { Hips, Chest, Head, ArmLeft, ArmRight, HandLeft, HandRight, ThighLeft, ThighRight, ShinLeft, ShinRight }

    private static readonly Shape Body = MakeBody();

    private float step, effort;

    public Footballer(ClubLook club, KitKind kind, int number, int look)
    {
        Model = new(Body)
        {
            Look = Look.Body,
            Surface = new Surface(new ManSheet(club, kind, number, look), ManSheet.Size, ManSheet.Size),
            Bones = new Matrix4x4[14],
            Reach = 2.2f,
            CastsShadow = true,
        };
        Move(default, 0, 0, 1);
    }

    public SceneModel Model { get; }

    /// <summary>Puts him somewhere.</summary>
    /// <param name="heading">0 looks to the far side, a quarter turn to the right goal.</param>
    /// <param name="speed">Metres a second, for his steps.</param>
    /// <param name="seconds">Since he was last moved.</param>
    /// <param name="kick">From 0 to 1, how far the right leg has swung to the ball.</param>
    public void Move(Vector3 place, float heading, float speed, float seconds, float kick = 0)
    {
        float wanted = Math.Clamp(speed / Sprint, 0, 1);
        effort += (wanted - effort) * Math.Min(1, seconds * 6);
        // Fast men take more steps, and longer ones.
        step = (step + seconds * speed * MathF.PI / (.75f + 1.15f * effort)) % MathF.Tau;
        float swing = effort > .03f ? .25f + .75f * effort : effort * 8;
        Model.Place = Matrix4x4.CreateRotationY(heading) * Matrix4x4.CreateTranslation(place);
        Pose(swing, kick);
    }

    // Angles turn a limb forwards.
    private void Pose(float swing, float kick)
    {
        var bones = Model.Bones;
        Span<float> thighs = stackalloc float[2], knees = stackalloc float[2];
        float lowest = float.MaxValue;
        for (int side = 0; side < 2; side++)
        {
            float phase = step + side * MathF.PI;
            thighs[side] = MathF.Sin(phase) * swing * .85f + .04f;
            knees[side] = MathF.Max(.08f, (MathF.Cos(phase) * .9f + .55f) * swing);
            if (side == 1 && kick > 0)
                (thighs[side], knees[side]) = (-.7f + 1.9f * kick, 1.3f * (1 - kick) + .1f);
            lowest = MathF.Min(lowest, -MathF.Cos(thighs[side]) * Thigh - MathF.Cos(thighs[side] - knees[side]) * (Shin + Sole));
        }
        float lean = .03f + .2f * swing;
        var hips = Matrix4x4.CreateTranslation(0, -lowest, 0);
        var chest = Forward(-lean) * hips;
        bones[(int)Bone.Hips] = Forward(-lean * .4f) * hips;
        bones[(int)Bone.Chest] = chest;
        bones[(int)Bone.Head] = Forward(lean * .7f) * Matrix4x4.CreateTranslation(0, Chest + .07f, 0) * chest;
        for (int side = 0; side < 2; side++)
        {
            float out_ = side == 0 ? -1 : 1, arm = -MathF.Sin(step + side * MathF.PI) * swing * .8f;
            var upper = Forward(arm) * Matrix4x4.CreateRotationZ(out_ * (.16f + .1f * swing)) * Matrix4x4.CreateTranslation(out_ * Shoulder, Chest - .03f, 0) * chest;
            bones[(int)Bone.ArmLeft + side] = upper;
            bones[(int)Bone.HandLeft + side] = Forward(.25f + 1.1f * MathF.Min(swing, 1)) * Matrix4x4.CreateTranslation(0, -UpperArm, 0) * upper;
            var thigh = Forward(thighs[side]) * Matrix4x4.CreateTranslation(out_ * HipWidth, 0, 0) * hips;
            bones[(int)Bone.ThighLeft + side] = thigh;
            bones[(int)Bone.ShinLeft + side] = Forward(-knees[side]) * Matrix4x4.CreateTranslation(0, -Thigh, 0) * thigh;
        }

        static Matrix4x4 Forward(float angle) => Matrix4x4.CreateRotationX(-angle);
    }

    // Every part hangs from its joint and looks ahead.
    private static Shape MakeBody()
    {
        var body = new Shape();
        var shirt = ManSheet.ShirtArea;
        body.Turned((int)Bone.Chest, default, [(Chest + .07f, .06f, .05f), (Chest + .04f, .15f, .09f), (Chest - .04f, .215f, .125f), (Chest - .2f, .2f, .135f), (.1f, .165f, .12f), (-.06f, .185f, .13f)], shirt.Least, shirt.Most, 12);
        Part(Bone.Hips, default, ManSheet.Part.Shorts, 10, (.04f, .175f, .125f), (-.08f, .195f, .14f), (-.14f, .16f, .12f));
        Part(Bone.Head, default, ManSheet.Part.Skin, 8, (.06f, .05f, .055f), (-.06f, .06f, .06f));
        Part(Bone.Head, new(0, .15f, .015f), ManSheet.Part.Skin, 10, (.13f, .02f, .02f), (.1f, .07f, .08f), (.03f, .088f, .105f), (-.05f, .078f, .095f), (-.12f, .03f, .05f));
        Part(Bone.Head, new(0, .165f, -.012f), ManSheet.Part.Hair, 10, (.14f, .02f, .02f), (.11f, .075f, .085f), (.04f, .096f, .105f), (-.04f, .09f, .09f), (-.07f, .05f, .05f));
        for (int side = 0; side < 2; side++)
        {
            Part(Bone.ArmLeft + side, default, ManSheet.Part.Sleeve, 7, (.05f, .03f, .03f), (.02f, .065f, .065f), (-.12f, .062f, .06f), (-.2f, .066f, .064f));
            Part(Bone.ArmLeft + side, default, ManSheet.Part.Skin, 6, (-.18f, .045f, .045f), (-UpperArm - .02f, .038f, .038f));
            Part(Bone.HandLeft + side, default, ManSheet.Part.Skin, 6, (.02f, .038f, .038f), (-.2f, .03f, .03f), (-.27f, .035f, .02f), (-.33f, .015f, .012f));
            Part(Bone.ThighLeft + side, default, ManSheet.Part.Shorts, 8, (.06f, .08f, .09f), (-.05f, .105f, .11f), (-.3f, .1f, .105f));
            Part(Bone.ThighLeft + side, default, ManSheet.Part.Skin, 7, (-.27f, .075f, .08f), (-Thigh, .055f, .06f));
            Part(Bone.ShinLeft + side, default, ManSheet.Part.Skin, 7, (.04f, .05f, .055f), (-.08f, .055f, .06f));
            Part(Bone.ShinLeft + side, default, ManSheet.Part.Sock, 7, (-.06f, .058f, .062f), (-.16f, .062f, .07f), (-.36f, .04f, .045f), (-Shin, .042f, .05f));
            Part(Bone.ShinLeft + side, new(0, -Shin, .06f), ManSheet.Part.Boot, 8, (.03f, .035f, .06f), (-.02f, .048f, .125f), (-Sole, .045f, .13f));
        }
        return body;

        void Part(Bone bone, Vector3 at, ManSheet.Part part, int sides, params (float Y, float Wide, float Deep)[] rings)
        {
            var (least, most) = ManSheet.AreaOf(part);
            body.Turned((int)bone, at, Array.ConvertAll(rings, ring => ring with { Wide = ring.Wide * Bulk, Deep = ring.Deep * Bulk }), least, most, sides);
        }
    }
}
