using SkiaSharp;

namespace Zor.Desktop;

/// <summary>What stands on the boards around every pitch, drawn or in 3D.</summary>
static class Hoardings
{
    public static IReadOnlyList<(string Name, SKColor Ground, SKColor Letters)> All { get; } =
    [
        ("VELDRIN ENERGY", Shade.Of("#0B1113"), Shade.Of("#DDF247")),
        ("Quillmere & Co", Shade.Of("#F4F7F5"), Shade.Of("#8A1C2B")),
        ("TALLOWICK BANK", Shade.Of("#0C6A3C"), Shade.Of("#F4F7F5")),
        ("Ferrowen Motors", Shade.Of("#1D4FD8"), Shade.Of("#F4F7F5")),
        ("MARLPITT ALES", Shade.Of("#F0A01E"), Shade.Of("#15171A")),
        ("Aerolune", Shade.Of("#F4F7F5"), Shade.Of("#1D4FD8")),
    ];
}
