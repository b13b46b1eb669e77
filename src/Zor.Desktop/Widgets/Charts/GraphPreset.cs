using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The colours that the lines or parts of a chart get, one after the other.</summary>
public sealed record GraphPreset(IReadOnlyList<IImmutableSolidColorBrush> Colours)
{
    /// <summary>For charts of income and spending, in which green is good and red is bad.</summary>
    public static GraphPreset Money { get; } = new([Paint.Pos, Paint.Neg, Paint.Info, Paint.Gold]);

    /// <summary>For many parts of a whole. Neighbouring colours also differ in brightness.</summary>
    public static GraphPreset Parts { get; } =
        new([
            Paint.Info,
            Paint.Gold,
            Paint.Midfield,
            Paint.Attack,
            Paint.Keeper,
            Paint.Defence,
            Paint.Neg,
            Paint.T2,
            Paint.ZoneLower,
            Paint.T3,
            Paint.Warn,
            Paint.FormWin,
        ]);

    /// <summary>After the last colour, the first one follows again.</summary>
    public IImmutableSolidColorBrush this[int index] => Colours[index % Colours.Count];
}
