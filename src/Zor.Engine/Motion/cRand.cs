namespace ME;

/// <summary>The generator that all chance of a match is drawn from.</summary>
public sealed class cRand(int seed) : Rand(seed)
{
    /// <summary>An element of the list; an empty list costs no draw.</summary>
    public T? list<T>(IReadOnlyList<T> list) => list.Count == 0 ? default : list[Int(list.Count)];

    /// <summary>A vector over the pitch of the given length, in any direction.</summary>
    public v3d randXY(float scale)
    {
        float angle = Float() * Trig.PI * 2f;
        return new(Trig.Cos(angle) * scale, Trig.Sin(angle) * scale, 0f);
    }

    public v2d randInTriangle(v2d A, v2d B, v2d C)
    {
        float u = Float(),
            v = Float();
        if (u + v > 1f)
        {
            u = 1f - u;
            v = 1f - v;
        }
        float w = 1f - u - v;
        return new(A.x * u + B.x * v + C.x * w, A.y * u + B.y * v + C.y * w);
    }

    /// <summary>A point of the strip of triangles through the vertices, every spot of it as likely as any other.</summary>
    public v2d randPointInMesh(ReadOnlySpan<v2d> verts)
    {
        float total = 0f;
        for (int i = 0; i + 2 < verts.Length; i++)
            total += cGameutil.AreaOfTriangle(verts[i], verts[i + 1], verts[i + 2]);
        float u = Float();
        int chosen = 0;
        for (; chosen + 3 < verts.Length; chosen++)
        {
            float share = cGameutil.AreaOfTriangle(verts[chosen], verts[chosen + 1], verts[chosen + 2]) / total;
            if (u < share)
                break;
            u -= share;
        }
        return randInTriangle(verts[chosen], verts[chosen + 1], verts[chosen + 2]);
    }
}
