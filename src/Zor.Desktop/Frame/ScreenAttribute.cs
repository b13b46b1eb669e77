namespace Zor.Desktop;

/// <summary>Enters a page of a career in the registry, under the number that rules know it by.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class ScreenAttribute(int id) : Attribute
{
    public int Id => id;

    /// <summary>The page gets the whole window, and only Continue stays in its corner.</summary>
    public bool IsFullWindow { get; set; }

    /// <summary>The page is about one club, player or match, and the way back leads through each that was looked at.</summary>
    public bool IsAboutOne { get; set; }

    /// <summary>The page runs the user's own club: while he leads none, it has nothing to show him.</summary>
    public bool IsOfOwnClub { get; set; }

    /// <summary>The page goes on by itself, and Continue would only be in its way.</summary>
    public bool HasContinue { get; set; } = true;
}
