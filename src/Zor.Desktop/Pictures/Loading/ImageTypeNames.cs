namespace Zor.Desktop;

/// <summary>The names of the kinds of pictures, which stand in the names of loaded ones.</summary>
public static class ImageTypeNames
{
    extension(EnumPrecompute)
    {
        public static string ImageType_ToString(ImageType val) => EnumPrecompute.ImageType_DATA[(int)val];
    }
}
