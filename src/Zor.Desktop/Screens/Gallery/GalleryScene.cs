namespace Zor.Desktop;

/// <summary>Something that a page of the gallery shows only when it is used, such as an open dialog; it gets a picture of its own.</summary>
/// <param name="Open">Does what the user would do.</param>
/// <param name="After">Seconds until the picture is taken.</param>
/// <param name="IsWorking">Whether the page is still at work, which takes as long as the machine needs; the seconds count from its end.</param>
public sealed record GalleryScene(string Name, Action Open, double After = 1, Func<bool>? IsWorking = null);
