namespace Zor.Desktop;

/// <summary>What stands on a page of a tutorial, before it is put into words.</summary>
/// <param name="Text">The key of its text.</param>
/// <param name="Paths">What it points at.</param>
public sealed record TutorialPage(TextKey Text, TutorialPosition Position, params string[] Paths)
{
    public TutorialPage(TextKey text)
        : this(text, TutorialPosition.MiddleCentre) { }
}
