using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Input;
using SkiaSharp;

namespace Zor.Tools;

/// <summary>Moves the pointer and presses keys through the X server. The window cannot tell this from a real player.</summary>
public sealed partial class XDisplay : IDisplay
{
    private const uint LeftButton = 1,
        MiddleButton = 2,
        RightButton = 3,
        WheelUp = 4,
        WheelDown = 5;
    private const int ZPixmap = 2;

    /// <summary>In milliseconds, as the X server does it unless told otherwise.</summary>
    private const int BeforeRepeats = 660,
        BetweenRepeats = 40;

    private static readonly Dictionary<Key, nuint> Keysyms = new()
    {
        [Key.Enter] = 0xff0d,
        [Key.Escape] = 0xff1b,
        [Key.Space] = 0x20,
        [Key.Back] = 0xff08,
        [Key.Tab] = 0xff09,
        [Key.Delete] = 0xffff,
        [Key.Left] = 0xff51,
        [Key.Up] = 0xff52,
        [Key.Right] = 0xff53,
        [Key.Down] = 0xff54,
        [Key.PageUp] = 0xff55,
        [Key.PageDown] = 0xff56,
        [Key.F1] = 0xffbe,
    };

    private readonly nint display;

    public XDisplay()
    {
        display = XOpenDisplay(null);
        if (display == 0)
            throw new InvalidOperationException("The X server does not answer");
    }

    /// <summary>Converts a place in the window to one on the screen.</summary>
    public required Func<Point, PixelPoint> ToScreen { get; init; }

    public void MoveTo(Point place)
    {
        var at = ToScreen(place);
        XTestFakeMotionEvent(display, -1, at.X, at.Y, 0);
        XSync(display, 0);
    }

    public void Press(bool isDown, MouseButton button) =>
        Button(
            button switch
            {
                MouseButton.Right => RightButton,
                MouseButton.Middle => MiddleButton,
                _ => LeftButton,
            },
            isDown
        );

    public void Wheel(int notches)
    {
        for (int notch = 0; notch < Math.Abs(notches); notch++)
        {
            Button(notches < 0 ? WheelDown : WheelUp, true);
            Button(notches < 0 ? WheelDown : WheelUp, false);
        }
    }

    // For letters, digits and spaces the X server's key number is the character code.
    public void Strike(Key key, int repeats)
    {
        nuint keysym = key is >= Key.A and <= Key.Z ? (nuint)('a' + (key - Key.A)) : Keysyms[key];
        Hold(keysym, true);
        // The X server repeats a key that is held down by itself.
        if (repeats > 0)
            Thread.Sleep(BeforeRepeats + repeats * BetweenRepeats);
        Hold(keysym, false);
    }

    public void Type(string text)
    {
        foreach (char letter in text)
        {
            if (char.IsUpper(letter))
                Hold(0xffe1, true);
            Strike(char.ToLowerInvariant(letter));
            if (char.IsUpper(letter))
                Hold(0xffe1, false);
        }
    }

    /// <summary>Takes a picture of the whole screen, since only there the 3D picture and the controls over it are combined.</summary>
    public unsafe double TakePicture(string file)
    {
        nint root = XDefaultRootWindow(display);
        XGetGeometry(display, root, out _, out _, out _, out uint width, out uint height, out _, out _);
        var image = XGetImage(display, root, 0, 0, width, height, nuint.MaxValue, ZPixmap);
        if (image == null)
            throw new InvalidOperationException("The X server gives no picture");
        try
        {
            var form = new SKImageInfo((int)width, (int)height, SKColorType.Bgra8888, SKAlphaType.Opaque);
            using var picture = SKImage.FromPixels(form, image->Data, image->BytesPerLine);
            using var stream = File.Create(file);
            using var packed = picture.Encode(SKEncodedImageFormat.Png, 100);
            packed.SaveTo(stream);
            return 0;
        }
        finally
        {
            // The picture is in two pieces of memory. The library's own function frees both.
            ((delegate* unmanaged<Image*, int>)image->Destroy)(image);
        }
    }

    public void Dispose() => _ = XCloseDisplay(display);

    private void Strike(nuint keysym)
    {
        Hold(keysym, true);
        Hold(keysym, false);
    }

    private void Hold(nuint keysym, bool isDown)
    {
        XTestFakeKeyEvent(display, XKeysymToKeycode(display, keysym), isDown ? 1 : 0, 0);
        XSync(display, 0);
    }

    private void Button(uint button, bool isDown)
    {
        XTestFakeButtonEvent(display, button, isDown ? 1 : 0, 0);
        XSync(display, 0);
    }

    /// <summary>The beginning of the library's structure XImage.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Image
    {
        public int Width,
            Height,
            XOffset,
            Format;
        public nint Data;
        public int ByteOrder,
            BitmapUnit,
            BitmapBitOrder,
            BitmapPad,
            Depth,
            BytesPerLine,
            BitsPerPixel;
        public nuint RedMask,
            GreenMask,
            BlueMask;
        public nint ObData,
            Create,
            Destroy;
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XSync(nint display, int discard);

    [LibraryImport("libX11.so.6")]
    private static partial byte XKeysymToKeycode(nint display, nuint keysym);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetGeometry(
        nint display,
        nint drawable,
        out nint root,
        out int x,
        out int y,
        out uint width,
        out uint height,
        out uint border,
        out uint depth
    );

    [LibraryImport("libX11.so.6")]
    private static unsafe partial Image* XGetImage(
        nint display,
        nint drawable,
        int x,
        int y,
        uint width,
        uint height,
        nuint planes,
        int format
    );

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeMotionEvent(nint display, int screen, int x, int y, nuint delay);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeButtonEvent(nint display, uint button, int isPress, nuint delay);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeKeyEvent(nint display, uint keycode, int isPress, nuint delay);
}
