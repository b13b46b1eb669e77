namespace ME;

/// <summary>Who gets to a ball first: the index of the point in the tested list, or -1 and by how little everyone missed it.</summary>
public readonly record struct cInterception(cPlayer? player, int index, float space)
{
    public static readonly cInterception None = new(null, -1, 0f);
}
