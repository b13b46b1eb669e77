using Material.Icons;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The colours and the logo of a sponsor.</summary>
/// <param name="Outline">The logo, as the text of a path in a square.</param>
/// <param name="Box">The width of that square.</param>
sealed record SponsorHouse(SKColor Ground, SKColor Sign, string Outline, double Box)
{
    /// <summary>The background, the logo's colour and the logo's outline, in a box of 100 by 100.</summary>
    private static readonly Dictionary<string, (string Ground, string Sign, string Outline)> Houses = new()
    {
        // A snowy mountain.
        ["Halvard"] = ("#17365C", "#8FD3F4", "M14 78L42 26L56 50L64 38L86 78H68L63 68L56 78H46L42 62L32 78Z"),
        // Three waves.
        ["Tidewell"] = (
            "#0B6E75",
            "#F4F7F5",
            "M10 26Q24 12 37 26T63 26T90 26V37Q77 23 63 37T37 37T10 37ZM10 48Q24 34 37 48T63 48T90 48V59Q77 45 63 59T37 59T10 59ZM10 70Q24 56 37 70T63 70T90 70V81Q77 67 63 81T37 81T10 81Z"
        ),
        // A bear's paw.
        ["Orsino"] = (
            "#7A2348",
            "#F7B267",
            "M50 48Q74 50 74 68Q74 82 62 80Q50 76 38 80Q26 82 26 68Q26 50 50 48ZM20 36A8 11 0 1 1 19.99 36ZM40 22A8 11 0 1 1 39.99 22ZM62 22A8 11 0 1 1 61.99 22ZM82 36A8 11 0 1 1 81.99 36Z"
        ),
        // The hilt of a sword.
        ["Quillon"] = (
            "#2A2D34",
            "#F2C94C",
            "M46 12H54V34H80Q88 34 88 26V46Q88 48 84 48H56V84L50 92L44 84V48H16Q12 48 12 46V26Q12 34 20 34H46Z"
        ),
    };

    /// <summary>A sponsor without a logo of its own gets an icon for its trade, which is the last word of its name.</summary>
    private static readonly Dictionary<string, (string Ground, string Sign, MaterialIconKind Icon)> Trades = new()
    {
        ["Motors"] = ("#9E1F1F", "#F4F7F5", MaterialIconKind.CarSports),
        ["Bank"] = ("#0C6A3C", "#F2C94C", MaterialIconKind.Bank),
        ["Airlines"] = ("#1D4FD8", "#F4F7F5", MaterialIconKind.Airplane),
        ["Tea"] = ("#5A3A22", "#F6E7CE", MaterialIconKind.Tea),
        ["Energy"] = ("#36450A", "#DDF247", MaterialIconKind.LightningBolt),
        ["Mobile"] = ("#5B2A86", "#F4D35E", MaterialIconKind.CellphoneWireless),
        ["Insurance"] = ("#1F5E54", "#BFE3C0", MaterialIconKind.Umbrella),
        ["Watches"] = ("#22262E", "#E0B64A", MaterialIconKind.Watch),
        ["Foods"] = ("#A8431A", "#FFD9A0", MaterialIconKind.FoodApple),
        ["Couriers"] = ("#8A1C2B", "#FFC94D", MaterialIconKind.TruckFast),
        ["Tyres"] = ("#33383F", "#F2A65A", MaterialIconKind.Tire),
        ["Games"] = ("#0E6C75", "#F7E463", MaterialIconKind.GamepadVariant),
        ["Tools"] = ("#B3261E", "#F4F7F5", MaterialIconKind.HammerWrench),
        ["Paints"] = ("#7A2F8F", "#FFB3D1", MaterialIconKind.FormatPaint),
        ["Shipping"] = ("#17365C", "#9AD1F0", MaterialIconKind.Ferry),
        ["Rice"] = ("#5C661A", "#FBF3D0", MaterialIconKind.Rice),
        ["Glass"] = ("#1B5F7C", "#D6F3FF", MaterialIconKind.BottleWine),
        ["Cement"] = ("#545D66", "#FFC94D", MaterialIconKind.Wall),
    };

    /// <summary>Null for a name with neither a known first word nor a known trade.</summary>
    public static SponsorHouse? Of(string name)
    {
        string[] words = name.Split(' ');
        if (Houses.TryGetValue(words[0], out var house))
            return new(Shade.Of(house.Ground), Shade.Of(house.Sign), house.Outline, 100);
        return Trades.TryGetValue(words[^1], out var trade)
            ? new(Shade.Of(trade.Ground), Shade.Of(trade.Sign), MaterialIconDataProvider.GetData(trade.Icon), Icons.Grid)
            : null;
    }
}
