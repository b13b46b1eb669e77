namespace Zor.Desktop;

/// <summary>One page of a tutorial with the key of its text, before translation.</summary>
/// <param name="Text">The key of its text.</param>
/// <param name="Paths">The ids of the controls that it points at.</param>
public sealed record TutorialPage(TextKey Text, TutorialPosition Position, params string[] Paths)
{
    public TutorialPage(TextKey text)
        : this(text, TutorialPosition.MiddleCentre) { }
}
