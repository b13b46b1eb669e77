namespace Zor.World;

/// <summary>What a club has done in a league's season.</summary>
public readonly record struct PlaceFigures(int Won, int Drawn, int Lost, int For, int Against)
{
    public int Points => 3 * Won + Drawn;
}
