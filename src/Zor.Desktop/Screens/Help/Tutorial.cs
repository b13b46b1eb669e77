namespace Zor.Desktop;

/// <summary>The tutorial of a page or dialog.</summary>
/// <param name="Topic">The key of what it is about.</param>
public sealed record Tutorial(TextKey Topic, params TutorialPage[] Pages)
{
    /// <summary>A tutorial of one page.</summary>
    public Tutorial(TextKey topic, TextKey text)
        : this(topic, new TutorialPage(text)) { }

    /// <summary>Whether it explains an open dialog, which then stays.</summary>
    public bool IsOverAnotherModal { get; init; }
}
