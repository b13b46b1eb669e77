namespace Zor.World;

/// <summary>Details of a foul that the commentary can mention.</summary>
[Flags]
public enum foulFlags
{
    InArea = 2,
    BoxEdge = 4,
}
