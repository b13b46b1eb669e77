using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Reads picture files that others made, and believes nothing about them.</summary>
public static class PictureFile
{
    /// <summary>Badges and portraits are far smaller than this.</summary>
    public const int MostBytes = 2 << 20;

    // A few bytes can claim to be a picture of gigabytes.
    private const int WidestSide = 2048;

    /// <summary>The pixels of a PNG or JPEG file, or nothing, with a line in the log, when it is anything else.</summary>
    public static SKBitmap? Decode(byte[] file, string name)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec is not { EncodedFormat: SKEncodedImageFormat.Png or SKEncodedImageFormat.Jpeg })
            return Refuse(name, "it is no PNG or JPEG picture");
        if (codec.Info.Width > WidestSide || codec.Info.Height > WidestSide)
            return Refuse(name, $"{codec.Info.Width} by {codec.Info.Height} pixels are too many");
        var pixels = new SKBitmap(new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        if (codec.GetPixels(pixels.Info, pixels.GetPixels()) == SKCodecResult.Success)
            return pixels;
        pixels.Dispose();
        return Refuse(name, "it is damaged");
    }

    /// <summary>The same for a file on this computer; nothing, and no word, when there is none.</summary>
    public static SKBitmap? Read(string path)
    {
        if (path == "")
            return null;
        try
        {
            var file = new FileInfo(path);
            if (!file.Exists)
                return null;
            return file.Length <= MostBytes
                ? Decode(GameFiles.ReadAllBytes(path), path)
                : Refuse(path, $"{file.Length} bytes are too many");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return Refuse(path, fault.Message);
        }
    }

    private static SKBitmap? Refuse(string name, string reason)
    {
        Debug.LogWarning($"The picture {name} is not used: {reason}.");
        return null;
    }
}
