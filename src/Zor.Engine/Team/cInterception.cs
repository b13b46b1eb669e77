namespace ME;

/// <summary>Who gets to a ball first: the position of the point within the tested list, or -1 and by how little it escaped everyone.</summary>
public readonly record struct cInterception(cPlayer? player, int index, float space)
{
    public static readonly cInterception None = new(null, -1, 0f);
}
