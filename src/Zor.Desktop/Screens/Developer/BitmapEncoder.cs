namespace Zor.Desktop;

/// <summary>Writes pictures as Windows bitmaps, which takes hardly any time.</summary>
public static class BitmapEncoder
{
    private const int BytesPerPixel = 4,
        InformationLength = 40,
        HeadLength = 54;

    /// <summary>Writes a picture and closes the stream.</summary>
    /// <param name="imageData">Red, green, blue and opacity of each pixel, from the bottom row on.</param>
    public static void WriteBitmap(Stream stream, int width, int height, byte[] imageData)
    {
        using var file = new BinaryWriter(stream);
        int size = BytesPerPixel * width * height;
        file.Write("BM"u8);
        Write(HeadLength + size, 0, HeadLength, InformationLength, width, height);
        file.Write((short)1);
        file.Write((short)(8 * BytesPerPixel));
        Write(0, size, 0, 0, 0, 0);
        byte[] pixels = new byte[size];
        for (int i = 0; i < size; i += BytesPerPixel)
            (pixels[i], pixels[i + 1], pixels[i + 2], pixels[i + 3]) = (imageData[i + 2], imageData[i + 1], imageData[i], byte.MaxValue);
        file.Write(pixels);

        void Write(params ReadOnlySpan<int> values)
        {
            foreach (int value in values)
                file.Write(value);
        }
    }
}
