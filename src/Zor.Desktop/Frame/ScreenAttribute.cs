namespace Zor.Desktop;

/// <summary>Enters a page of a career in the registry, under the number that rules know it by.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class ScreenAttribute(int id) : Attribute
{
    public int Id => id;

    /// <summary>Whether the page fills the window, with only Continue in its corner.</summary>
    public bool IsFullWindow { get; set; }

    /// <summary>
    /// Whether the page is about one club, player or match. The way back then leads through each that the user has looked at.
    /// </summary>
    public bool IsAboutOne { get; set; }

    /// <summary>Whether the page is about running the user's own club. It has nothing to show while he leads none.</summary>
    public bool IsOfOwnClub { get; set; }

    /// <summary>False for pages that go on by themselves, where Continue would only be in the way.</summary>
    public bool HasContinue { get; set; } = true;
}
