namespace Zor.Desktop;

/// <summary>Goals of home and away side, in one match, over two or from the spot.</summary>
public readonly record struct MatchScore(int Home, int Away)
{
    public override string ToString() => Written.Score(Home, Away);
}
