using System.Runtime.InteropServices;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Platform;

namespace Zor.Desktop.Tests;

/// <summary>Reads single pixels of a window's picture.</summary>
static class Pixels
{
    public static Color At(WriteableBitmap frame, int x, int y)
    {
        using var pixels = frame.Lock();
        uint value = (uint)Marshal.ReadInt32(pixels.Address, y * pixels.RowBytes + x * 4);
        return pixels.Format == PixelFormat.Bgra8888
            ? Color.FromUInt32(value)
            : Color.FromArgb((byte)(value >> 24), (byte)value, (byte)(value >> 8), (byte)(value >> 16));
    }
}
