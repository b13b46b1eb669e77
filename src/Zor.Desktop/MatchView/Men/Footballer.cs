using System.Numerics;

namespace Zor.Desktop;

/// <summary>A man in a scene: he stands where he is put, and holds himself as he is told.</summary>
sealed class Footballer
{
    /// <summary>Of the square of his height, in kilograms, what a man of the usual build weighs.</summary>
    private const float UsualWeight = 23.2f;

    private readonly Vector3 size;
    private readonly Matrix4x4[] bones = new Matrix4x4[Skeleton.Bones];

    /// <param name="height">In metres.</param>
    /// <param name="weight">In kilograms; 0 is the usual one for his height.</param>
    /// <param name="isNear">He is looked at from an arm's length, and not from the stands.</param>
    public Footballer(ManSheet sheet, float height = Skeleton.Height, float weight = 0, bool isNear = false)
        : this(fineness => ShapeOf(sheet, new FaceFeatures(sheet.Face), fineness), sheet, height, weight, isNear) => Kit = sheet;

    /// <summary>The user, in his own clothes.</summary>
    public Footballer(ClothesSheet sheet, bool isNear = false)
        : this(fineness => Tailor.Dress(new FaceFeatures(sheet.Face), sheet.Look, fineness), sheet, Skeleton.Height, 0, isNear) { }

    private Footballer(Func<int, Shape> body, PictureRecipe cover, float height, float weight, bool isNear)
    {
        float tall = Math.Clamp(height, 1.626f, 2.04f) / Skeleton.Height,
            broad = weight > 0 ? Math.Clamp(MathF.Sqrt(weight / (height * height * UsualWeight)), .92f, 1.1f) : 1;
        size = new(tall * broad, tall, tall * broad);
        int pixels = Sheet.Size * Fineness(isNear);
        Model = new(body(Fineness(isNear)))
        {
            Near = isNear ? null : new(() => body(2)),
            Far = isNear ? null : new(() => body(0)),
            Look = Look.Body,
            Surface = new Surface(cover, pixels, pixels),
            Bones = new Matrix4x4[Skeleton.Bones],
            Reach = 2.4f,
            CastsShadow = true,
            Silhouette = Figure.Silhouette,
        };
        Stand(default, 0, new());
    }

    /// <summary>What he plays in; nothing for somebody in his own clothes.</summary>
    public ManSheet? Kit { get; }

    public SceneModel Model { get; }

    public Gait Gait { get; } = new();

    /// <param name="heading">0 looks to the far side, a quarter turn to the right goal.</param>
    public void Stand(Vector3 place, float heading, in Posture posture)
    {
        Model.Place = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(heading) * Matrix4x4.CreateTranslation(place);
        Skeleton.Place(posture, bones);
        Skeleton.Move(bones, Model.Bones);
    }

    /// <summary>Where something is that hangs from one of his bones.</summary>
    public Matrix4x4 PlaceOf(Bone bone) => bones[(int)bone] * Model.Place;

    /// <summary>By how much something on one of his bones is too low in a posture, in the measures of postures.</summary>
    public float Lack(float height, in Posture posture, Bone bone, Vector3 place)
    {
        Span<Matrix4x4> held = stackalloc Matrix4x4[Skeleton.Bones];
        Skeleton.Place(posture, held);
        return height / size.Y - Vector3.Transform(place, held[(int)bone]).Y;
    }

    private static Shape ShapeOf(ManSheet sheet, FaceFeatures face, int fineness) =>
        sheet.Outfit.HasTrousers ? Tailor.Dress(face, fineness) : Figure.Of(face, sheet.Outfit.Gloves, fineness);

    private static int Fineness(bool isNear) => isNear ? 3 : 1;

    /// <summary>Above his head.</summary>
    public Vector3 Top => Vector3.Transform(new(0, .42f, 0), PlaceOf(Bone.Head));

    /// <summary>Between his hands.</summary>
    public Vector3 Hands
    {
        get
        {
            var palm = new Vector3(0, -.27f, .05f);
            return (Vector3.Transform(palm, PlaceOf(Bone.HandLeft)) + Vector3.Transform(palm, PlaceOf(Bone.HandRight))) / 2;
        }
    }
}
