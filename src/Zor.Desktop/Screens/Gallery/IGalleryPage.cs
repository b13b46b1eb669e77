using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// A page of the gallery: parts of the game with sample or real data. Classes with an empty constructor are found by themselves.
/// </summary>
public interface IGalleryPage
{
    string Name { get; }

    /// <summary>Pages with lower numbers come first.</summary>
    int Order => 100;

    /// <summary>Whether it needs <see cref="SampleCareer"/>, which takes some seconds to play.</summary>
    bool ShowsCareer => false;

    /// <summary>The day of the sample career that the page shows.</summary>
    DateTime Day => SampleCareer.Spring;

    /// <summary>The page for windows of 1600 units and more; it gets the whole window.</summary>
    Control Wide();

    /// <summary>The page for narrow windows.</summary>
    Control Compact() => Wide();

    /// <summary>Further states of the page, which appear only when it is used.</summary>
    IReadOnlyList<GalleryScene> Scenes => [];
}
