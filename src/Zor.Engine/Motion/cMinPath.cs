namespace ME;

/// <summary>The nearest way from a point to a segment: "p" at its perpendicular, "s" at its start, "e" at its end.</summary>
public readonly record struct cMinPath(bool success, v3d vIntercept, v3d vPointToIntercept, v3d vStartToIntercept, string intType)
{
    public float dPointToIntercept => v3d.length(vPointToIntercept);
}
