namespace Zor.Desktop;

/// <summary>What a stand or corner looks like today.</summary>
/// <param name="Level">The level of the seats that are there, or were until the building works began.</param>
/// <param name="Next">The level that is being built; the same as <paramref name="Level"/> if there are no works.</param>
/// <param name="Done">The share of the building works that is done.</param>
public readonly record struct PieceLook(StadiumPos Place, int Level, bool HasRoof, int Next, float Done = 0)
{
    public bool IsSite => Next != Level;

    public bool IsCorner => StadiumPiece.IsCornerAt(Place);
}
