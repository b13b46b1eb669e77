namespace Zor.Desktop;

/// <summary>All that is said about one page of the game.</summary>
/// <param name="Topic">The key of what it is about.</param>
public sealed record Tutorial(string Topic, params TutorialPage[] Pages)
{
    /// <summary>Whether it explains an open dialog, which then stays.</summary>
    public bool IsOverAnotherModal { get; init; }
}
