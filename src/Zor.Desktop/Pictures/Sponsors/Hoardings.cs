using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The adverts on the boards around every pitch, both in drawings and in 3D.</summary>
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
        ("HOLLENBY TOOLS", Shade.Of("#C8281F"), Shade.Of("#F4F7F5")),
        ("Lumenhart", Shade.Of("#5B2A86"), Shade.Of("#F4D35E")),
        ("BRAMWICK TYRES", Shade.Of("#F2D21B"), Shade.Of("#15171A")),
        ("Vossery Coffee", Shade.Of("#5A3A22"), Shade.Of("#F6E7CE")),
        ("KESTRAN", Shade.Of("#0E7C86"), Shade.Of("#F4F7F5")),
        ("Dunlow & Pike", Shade.Of("#F4F7F5"), Shade.Of("#15171A")),
    ];
}
