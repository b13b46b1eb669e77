namespace Zor.Desktop;

/// <summary>Something that a page of the gallery shows only when it is used, such as an open dialog; it gets a picture of its own.</summary>
/// <param name="Open">Does what the user would do.</param>
/// <param name="After">Seconds until the picture is taken.</param>
public sealed record GalleryScene(string Name, Action Open, double After = 1);
