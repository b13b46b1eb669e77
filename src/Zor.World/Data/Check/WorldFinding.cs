namespace Zor.World;

/// <summary>A broken rule of the football world: the file, the record in it, and what is wrong.</summary>
public readonly record struct WorldFinding(string File, string Record, string Fault)
{
    public override string ToString() => $"{File}: {Record} {Fault}";
}
