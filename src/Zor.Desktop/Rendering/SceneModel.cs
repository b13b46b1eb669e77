using System.Numerics;

namespace Zor.Desktop;

/// <summary>A thing of a scene: a shape, how its surface looks, and the places where it stands.</summary>
public sealed class SceneModel
{
    public SceneModel(Shape shape, params IReadOnlyList<Copy> copies)
    {
        Shape = shape;
        Copies = copies.Count == 0 ? [Copy.Plain] : copies;
        float reach = shape.Vertices.Max(vertex => vertex.Place.Length());
        Vector3 least = Copies[0].Place,
            most = least;
        foreach (var copy in Copies)
            (least, most) = (Vector3.Min(least, copy.Place), Vector3.Max(most, copy.Place));
        Middle = (least + most) / 2;
        Reach = (most - least).Length() / 2 + reach;
        if (Copies is [{ Heading: 0 }])
            (Middle, Reach) = Tightest(shape, Middle, Reach);
    }

    public Shape Shape { get; }

    public IReadOnlyList<Copy> Copies { get; }

    public Look Look { get; init; } = Look.Solid;

    public Surface Surface { get; set; } = Surface.White;

    public bool CastsShadow { get; init; }

    /// <summary>A plainer shape that is good enough for its shadows.</summary>
    public Shape? Silhouette { get; init; }

    /// <summary>A finer shape for when it fills much of the picture.</summary>
    public Lazy<Shape>? Near { get; init; }

    /// <summary>A coarser shape for when it is a few dozen pixels high, and a processor has to move each corner.</summary>
    public Lazy<Shape>? Far { get; init; }

    /// <summary>Whether it is there; may change with every frame.</summary>
    public bool IsShown { get; set; } = true;

    /// <summary>How a crowd feels: 0 sits disappointed, 1 sits, 2 stands, 3 jumps for joy.</summary>
    public float Mood { get; set; } = 1;

    /// <summary>The share of the seats that are taken.</summary>
    public float Fill { get; init; } = 1;

    /// <summary>Moves the picture across the shape, as on boards that scroll.</summary>
    public Vector2 Shift { get; set; }

    /// <summary>Turns and moves the shape; may change with every frame.</summary>
    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;

    /// <summary>The place of each bone of a body; empty for things without bones.</summary>
    public Matrix4x4[] Bones { get; init; } = [];

    /// <summary>The middle of the sphere around all copies, before <see cref="Place"/> moves them.</summary>
    public Vector3 Middle { get; }

    public float Reach { get; init; }

    // Fits a smaller sphere around a shape that is built far from its origin. A body that moves keeps the larger sphere, in which it always
    // stays.
    private static (Vector3 Middle, float Reach) Tightest(Shape shape, Vector3 middle, float reach)
    {
        Vector3 least = shape.Vertices[0].Place,
            most = least;
        foreach (var vertex in shape.Vertices)
            (least, most) = (Vector3.Min(least, vertex.Place), Vector3.Max(most, vertex.Place));
        float own = (most - least).Length() / 2;
        return own < reach * .7f ? (middle + (least + most) / 2, own) : (middle, reach);
    }
}
