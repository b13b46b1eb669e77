using System.Numerics;

namespace Zor.Desktop;

/// <summary>The measures of a body, and the places of its bones in a posture.</summary>
static class Skeleton
{
    public const int Bones = (int)Bone.KneeRight + 1;

    /// <summary>The height of the person whose measures these are.</summary>
    public const float Height = 1.8f;

    public const float Thigh = .44f,
        Shin = .43f,
        Ankle = .085f,
        Neck = .5f,
        Shoulder = .185f,
        ShoulderHeight = .43f,
        UpperArm = .28f,
        HipWidth = .095f;

    private const float Degree = MathF.PI / 180,
        HeadMiddle = .14f,
        Hand = .3f;

    // Where each bone begins when a person stands with his arms down.
    private static readonly Vector3[] Rest = MakeRest();

    /// <summary>Calculates the places of the bones for a person who stands at the origin and looks ahead.</summary>
    public static void Place(in Posture posture, Span<Matrix4x4> bones)
    {
        var hips = Forward(-posture[Joint.Pitch]) * Right(posture[Joint.Roll]) * Round(posture[Joint.Turn]);
        var chest = Round(posture[Joint.Twist]) * Forward(-posture[Joint.Bend]) * Right(posture[Joint.Tilt]) * hips;
        var head = Forward(-posture[Joint.Nod]) * Round(posture[Joint.Look]) * At(0, Neck, 0) * chest;
        (bones[(int)Bone.Hips], bones[(int)Bone.Chest], bones[(int)Bone.Head]) = (hips, chest, head);
        bones[(int)Bone.Waist] =
            Round(posture[Joint.Twist] / 2) * Forward(-posture[Joint.Bend] / 2) * Right(posture[Joint.Tilt] / 2) * hips;
        float lowest = MathF.Min(Lowest(head, HeadMiddle, .11f), Lowest(chest, Neck * .6f, .13f));
        lowest = MathF.Min(lowest, -.13f);
        for (int side = 0; side < 2; side++)
        {
            float out_ = side == 0 ? -1 : 1;
            float raised = posture.Of(Joint.ArmL, side),
                aside = -out_ * posture.Of(Joint.OutL, side),
                elbow = posture.Of(Joint.ElbowL, side),
                in_ = -out_ * posture.Of(Joint.InL, side),
                thigh = posture.Of(Joint.ThighL, side),
                spread = -out_ * posture.Of(Joint.SpreadL, side),
                knee = posture.Of(Joint.KneeL, side);
            Matrix4x4 shoulder = At(out_ * Shoulder, ShoulderHeight, 0) * chest,
                arm = Right(aside) * Forward(raised) * shoulder,
                foreArm = At(0, -UpperArm, 0) * arm,
                hand = Forward(elbow) * Round(in_) * foreArm,
                hip = At(out_ * HipWidth, 0, 0) * hips,
                leg = Right(spread) * Forward(thigh) * hip,
                lowerLeg = At(0, -Thigh, 0) * leg,
                shin = Forward(-knee) * lowerLeg;
            var foot = Forward(-posture.Of(Joint.FootL, side) - Sole(thigh - knee)) * At(0, -Shin, 0) * shin;
            bones[(int)Bone.ArmLeft + side] = arm;
            bones[(int)Bone.HandLeft + side] = hand;
            bones[(int)Bone.ThighLeft + side] = leg;
            bones[(int)Bone.ShinLeft + side] = shin;
            bones[(int)Bone.FootLeft + side] = foot;
            bones[(int)Bone.ShoulderLeft + side] = Right(aside / 2) * Forward(raised / 2) * shoulder;
            bones[(int)Bone.ElbowLeft + side] = Forward(elbow / 2) * Round(in_ / 2) * foreArm;
            bones[(int)Bone.GroinLeft + side] = Right(spread / 2) * Forward(thigh / 2) * hip;
            bones[(int)Bone.KneeLeft + side] = Forward(-knee / 2) * lowerLeg;
            lowest = MathF.Min(lowest, MathF.Min(Lowest(hand, 0, .05f), Lowest(hand, -Hand, .03f)));
            lowest = MathF.Min(
                lowest,
                MathF.Min(Lowest(shin, 0, .06f), MathF.Min(Lowest(foot, -Ankle, 0), Ground(foot, new(0, -Ankle, .17f))))
            );
        }
        // Moves the body up or down until its lowest point touches the grass.
        float up = posture[Joint.Lift] - lowest;
        for (int i = 0; i < Bones; i++)
            bones[i].M42 += up;

        static float Lowest(in Matrix4x4 bone, float along, float radius) => Ground(bone, new(0, along, 0)) - radius;
        static float Ground(in Matrix4x4 bone, Vector3 place) => place.X * bone.M12 + place.Y * bone.M22 + place.Z * bone.M32 + bone.M42;
    }

    /// <summary>
    /// Turns the places of bones into movements for the skin and clothes, which are drawn for a person who stands with his arms down.
    /// </summary>
    public static void Move(ReadOnlySpan<Matrix4x4> bones, Span<Matrix4x4> skin)
    {
        for (int i = 0; i < Bones; i++)
        {
            skin[i] = bones[i];
            skin[i].Translation -= Vector3.TransformNormal(Rest[i], bones[i]);
        }
    }

    private static Vector3[] MakeRest()
    {
        var rest = new Vector3[Bones];
        rest[(int)Bone.Head].Y = Neck;
        for (int side = 0; side < 2; side++)
        {
            float out_ = side == 0 ? -1 : 1;
            rest[(int)Bone.ShoulderLeft + side] = rest[(int)Bone.ArmLeft + side] = new(out_ * Shoulder, ShoulderHeight, 0);
            rest[(int)Bone.ElbowLeft + side] = rest[(int)Bone.HandLeft + side] = new(out_ * Shoulder, ShoulderHeight - UpperArm, 0);
            rest[(int)Bone.GroinLeft + side] = rest[(int)Bone.ThighLeft + side] = new(out_ * HipWidth, 0, 0);
            rest[(int)Bone.KneeLeft + side] = rest[(int)Bone.ShinLeft + side] = new(out_ * HipWidth, -Thigh, 0);
            rest[(int)Bone.FootLeft + side] = new(out_ * HipWidth, -Thigh - Shin, 0);
        }
        return rest;
    }

    // How far the foot is turned. The sole stays flat on the ground as far as the ankle allows, and the toes hang down when the leg swings
    // back.
    private static float Sole(float shin) => shin > -25 ? MathF.Min(shin, 40) : MathF.Min(-25 - (shin + 25) * .9f, 30);

    private static Matrix4x4 At(float x, float y, float z) => Matrix4x4.CreateTranslation(x, y, z);

    private static Matrix4x4 Forward(float angle) => Matrix4x4.CreateRotationX(-angle * Degree);

    private static Matrix4x4 Right(float angle) => Matrix4x4.CreateRotationZ(-angle * Degree);

    private static Matrix4x4 Round(float angle) => Matrix4x4.CreateRotationY(angle * Degree);
}
