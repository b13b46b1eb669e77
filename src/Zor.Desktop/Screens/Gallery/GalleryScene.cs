namespace Zor.Desktop;

/// <summary>
/// A state of a gallery page that appears only when the page is used, such as an open dialog. It gets a picture of its own.
/// </summary>
/// <param name="Open">Does what the user would do.</param>
/// <param name="After">Seconds until the picture is taken.</param>
/// <param name="IsWorking">Whether the page is still busy after that. The seconds count from the moment when it has finished.</param>
public sealed record GalleryScene(string Name, Action Open, double After = 1, Func<bool>? IsWorking = null);
