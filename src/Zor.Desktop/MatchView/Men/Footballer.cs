using System.Numerics;

namespace Zor.Desktop;

/// <summary>A person in a scene, who stands where he is put, in the posture that he is given.</summary>
sealed class Footballer
{
    /// <summary>The weight of a player of the usual build, in kilograms, is his height squared times this.</summary>
    private const float UsualWeight = 23.2f;

    private readonly Vector3 size;
    private readonly Matrix4x4[] bones = new Matrix4x4[Skeleton.Bones];

    /// <param name="height">In metres.</param>
    /// <param name="weight">In kilograms; 0 is the usual one for his height.</param>
    /// <param name="isNear">Whether he is seen from an arm's length, not from the stands.</param>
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

    /// <summary>The kit that he plays in; null for the user in his own clothes.</summary>
    public ManSheet? Kit { get; }

    public SceneModel Model { get; }

    public Gait Gait { get; } = new();

    /// <param name="heading">0 faces the far side, a quarter turn faces the right goal.</param>
    public void Stand(Vector3 place, float heading, in Posture posture)
    {
        Model.Place = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(heading) * Matrix4x4.CreateTranslation(place);
        Skeleton.Place(posture, bones);
        Skeleton.Move(bones, Model.Bones);
    }

    /// <summary>Where something is that is fixed to one of his bones.</summary>
    public Matrix4x4 PlaceOf(Bone bone) => bones[(int)bone] * Model.Place;

    /// <summary>How much something on one of his bones lacks to a height, in the units of postures.</summary>
    public float Lack(float height, in Posture posture, Bone bone, Vector3 place)
    {
        Span<Matrix4x4> held = stackalloc Matrix4x4[Skeleton.Bones];
        Skeleton.Place(posture, held);
        return height / size.Y - Vector3.Transform(place, held[(int)bone]).Y;
    }

    private static Shape ShapeOf(ManSheet sheet, FaceFeatures face, int fineness) =>
        sheet.Outfit.HasTrousers ? Tailor.Dress(face, fineness) : Figure.Of(face, sheet.Outfit.Gloves, fineness);

    private static int Fineness(bool isNear) => isNear ? 3 : 1;

    /// <summary>A place above his head.</summary>
    public Vector3 Top => Vector3.Transform(new(0, .42f, 0), PlaceOf(Bone.Head));

    /// <summary>The place between his hands.</summary>
    public Vector3 Hands
    {
        get
        {
            var palm = new Vector3(0, -.27f, .05f);
            return (Vector3.Transform(palm, PlaceOf(Bone.HandLeft)) + Vector3.Transform(palm, PlaceOf(Bone.HandRight))) / 2;
        }
    }
}
