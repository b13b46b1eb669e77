using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The colours that the series of a chart take in turn.</summary>
public sealed record GraphPreset(IReadOnlyList<IImmutableSolidColorBrush> Colours)
{
    /// <summary>Good is green and bad is red where a chart shows income and outgoings.</summary>
    public static GraphPreset Money { get; } = new([Paint.Pos, Paint.Neg, Paint.Info, Paint.Gold]);

    /// <summary>For many parts of a whole; neighbours differ in shade as well as in colour.</summary>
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

    /// <summary>Begins again after the last.</summary>
    public IImmutableSolidColorBrush this[int index] => Colours[index % Colours.Count];
}
