namespace Zor.Desktop;

/// <summary>The names of the kinds of pictures, which stand in the names of loaded ones.</summary>
public static class ImageTypeNames
{
    extension(EnumPrecompute) { }
}
