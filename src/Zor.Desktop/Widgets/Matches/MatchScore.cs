namespace Zor.Desktop;

/// <summary>The goals of the home and the away side, in one match, in two legs or in a shoot-out.</summary>
public readonly record struct MatchScore(int Home, int Away)
{
    public override string ToString() => Written.Score(Home, Away);
}
