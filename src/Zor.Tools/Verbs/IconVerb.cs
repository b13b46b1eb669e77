using SkiaSharp;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Draws the game's logo into the icon file that Windows shows for the program.</summary>
public sealed class IconVerb : Command<VerbOptions>
{
    private const string Target = "src/Zor.Desktop/Pitchvane.ico";
    private const int HeaderLength = 6,
        EntryLength = 16;

    private static readonly int[] sizes = [16, 24, 32, 48, 64, 128, 256];

    public override int Execute(CommandContext context, VerbOptions options, CancellationToken cancellation)
    {
        if (Assets.Repository is not { } repository)
        {
            Console.Error.WriteLine("The sources of the game are not here.");
            return ExitCodes.MachineLacks;
        }
        using var file = new BinaryWriter(File.Create(Path.Combine(repository, Target)));
        Write(file, [.. sizes.Select(Draw)]);
        return ExitCodes.Success;
    }

    private static byte[] Draw(int size)
    {
        using var pixels = Pictures.Draw(new ProgramIcon(), size, size);
        using var picture = pixels.Encode(SKEncodedImageFormat.Png, 100);
        return picture.ToArray();
    }

    private static void Write(BinaryWriter file, byte[][] pictures)
    {
        const short icon = 1,
            planes = 1,
            bits = 32;
        file.Write((short)0);
        file.Write(icon);
        file.Write((short)pictures.Length);
        int start = HeaderLength + EntryLength * pictures.Length;
        foreach (var (size, picture) in sizes.Zip(pictures))
        {
            // The size has one byte, in which 0 stands for 256.
            file.Write((byte)size);
            file.Write((byte)size);
            file.Write((short)0);
            file.Write(planes);
            file.Write(bits);
            file.Write(picture.Length);
            file.Write(start);
            start += picture.Length;
        }
        foreach (byte[] picture in pictures)
            file.Write(picture);
    }
}
