namespace Zor.World;

/// <summary>The next match of a club.</summary>
[Pending("Fixtures: no club has a match before it.")]
public static class NextMatch
{
    public static Fixture? Of(short clubId) => null;
}
