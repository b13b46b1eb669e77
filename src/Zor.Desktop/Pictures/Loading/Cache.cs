using Avalonia.Media.Imaging;

namespace Zor.Desktop;

/// <summary>A downloaded picture in memory, and since when it is there.</summary>
public sealed record Cache(DateTime dateStored, Bitmap sprite);
