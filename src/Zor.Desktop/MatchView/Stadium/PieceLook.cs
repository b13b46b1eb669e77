namespace Zor.Desktop;

/// <summary>How a stand or corner stands there today.</summary>
/// <param name="Level">That of the seats that are there, or were until the works began.</param>
/// <param name="Next">The level that is being built; the same while nobody builds.</param>
/// <param name="Done">The share of the works that is done.</param>
public readonly record struct PieceLook(StadiumPos Place, int Level, bool HasRoof, int Next, float Done = 0)
{
    public bool IsSite => Next != Level;

    public bool IsCorner => StadiumPiece.IsCornerAt(Place);
}
