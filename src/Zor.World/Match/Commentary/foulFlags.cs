namespace Zor.World;

/// <summary>What is worth telling of a foul.</summary>
[Flags]
public enum foulFlags
{
    InArea = 2,
    BoxEdge = 4,
}
