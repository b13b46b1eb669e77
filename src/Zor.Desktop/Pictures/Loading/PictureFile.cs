using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Reads picture files from other people, and trusts nothing that they say.</summary>
public static class PictureFile
{
    /// <summary>The largest file that is read. Badges and portraits are far smaller.</summary>
    public const int MostBytes = 2 << 20;

    // The widest picture that is read. A file of a few bytes can claim to be a picture of gigabytes.
    private const int WidestSide = 2048;

    /// <summary>The pixels of a PNG or JPEG file. For anything else, logs a warning and returns null.</summary>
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
            return Upright(pixels, codec.EncodedOrigin);
        pixels.Dispose();
        return Refuse(name, "it is damaged");
    }

    /// <summary>Reads a file on this computer in the same way; null without a warning if there is none.</summary>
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

    /// <summary>Turns a photo upright. Phones store photos as they are held, and note in the file how to turn them.</summary>
    private static SKBitmap Upright(SKBitmap pixels, SKEncodedOrigin origin)
    {
        if (origin == SKEncodedOrigin.TopLeft)
            return pixels;
        bool lies = origin >= SKEncodedOrigin.LeftTop;
        var (width, height) = lies ? (pixels.Height, pixels.Width) : (pixels.Width, pixels.Height);
        var upright = new SKBitmap(pixels.Info.WithSize(width, height));
        using var canvas = new SKCanvas(upright);
        canvas.Clear(SKColors.Transparent);
        canvas.Concat(
            origin switch
            {
                SKEncodedOrigin.TopRight => new SKMatrix(-1, 0, width, 0, 1, 0, 0, 0, 1),
                SKEncodedOrigin.BottomRight => new SKMatrix(-1, 0, width, 0, -1, height, 0, 0, 1),
                SKEncodedOrigin.BottomLeft => new SKMatrix(1, 0, 0, 0, -1, height, 0, 0, 1),
                SKEncodedOrigin.LeftTop => new SKMatrix(0, 1, 0, 1, 0, 0, 0, 0, 1),
                SKEncodedOrigin.RightTop => new SKMatrix(0, -1, width, 1, 0, 0, 0, 0, 1),
                SKEncodedOrigin.RightBottom => new SKMatrix(0, -1, width, -1, 0, height, 0, 0, 1),
                _ => new SKMatrix(0, 1, 0, -1, 0, height, 0, 0, 1),
            }
        );
        canvas.DrawBitmap(pixels, 0, 0);
        canvas.Flush();
        pixels.Dispose();
        return upright;
    }

    private static SKBitmap? Refuse(string name, string reason)
    {
        Debug.LogWarning($"The picture {name} is not used: {reason}.");
        return null;
    }
}
