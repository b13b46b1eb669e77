using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Zor.Desktop;

/// <summary>The places that a player can fill, in the colour of his line.</summary>
public class PositionChip : Border
{
    public static readonly StyledProperty<int> PositionProperty = AvaloniaProperty.Register<PositionChip, int>(nameof(Position));

    private readonly TextBlock text = new() { VerticalAlignment = VerticalAlignment.Center, HorizontalAlignment = HorizontalAlignment.Center, TextTrimming = TextTrimming.CharacterEllipsis };

    public PositionChip()
    {
        Classes.Add("chip");
        HorizontalAlignment = HorizontalAlignment.Left;
        MinWidth = 40;
        Child = text;
        Fill();
    }

    /// <summary>A set of <see cref="PlayerPosition"/>.</summary>
    public int Position
    {
        get => GetValue(PositionProperty);
        set => SetValue(PositionProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == PositionProperty)
            Fill();
    }

    private void Fill()
    {
        var colour = ColourOf(Position);
        Background = Bands.ChipGround(colour);
        text.Foreground = colour;
        text.Text = Position == 0 ? "–" : Helpers.GetPlayerPositionString(Position, true);
    }

    private static IImmutableSolidColorBrush ColourOf(int position) => Helpers.GetPlayerBasicPosition(position) switch
    {
        BasicPosition.Keeper => Paint.Keeper,
        BasicPosition.Defender => Paint.Defence,
        BasicPosition.Midfielder => Paint.Midfield,
        _ => Paint.Attack,
    };
}
