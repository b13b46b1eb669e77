using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The places that a player can play, in the colour of his line.</summary>
public class PositionChip : Border
{
    public static readonly StyledProperty<int> PositionProperty = AvaloniaProperty.Register<PositionChip, int>(nameof(Position));

    private readonly TextBlock text = new()
    {
        TextTrimming = TextTrimming.CharacterEllipsis,
        // Tall letters may use the edges of the chip.
        Margin = new Thickness(0, -4),
        FontSize = 12,
        FontWeight = FontWeight.SemiBold,
    };

    public PositionChip()
    {
        Height = 24;
        MinWidth = 40;
        Padding = new Thickness(8, 0);
        CornerRadius = new CornerRadius(4);
        HorizontalAlignment = HorizontalAlignment.Left;
        Child = new Snug
        {
            Child = text,
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
        };
        Fill();
    }

    /// <summary>A set of <see cref="PlayerPosition"/>.</summary>
    public int Position
    {
        get => GetValue(PositionProperty);
        set => SetValue(PositionProperty, value);
    }

    /// <summary>The id of the words, which differs from layout to layout.</summary>
    public string? TextId
    {
        get => Node.GetId(text);
        set => Node.SetId(text, value);
    }

    /// <summary>Shows other words, such as a style of play, in the same colour.</summary>
    public void Show(int position, string words)
    {
        Position = position;
        text.Text = words;
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == PositionProperty)
            Fill();
    }

    private void Fill()
    {
        var colour = Bands.Position(Position);
        Background = Bands.ChipGround(colour);
        text.Foreground = colour;
        text.Text = Position == 0 ? Columns.Missing : Helpers.GetSpacedPositionString(Position);
        // Who plays nearly everywhere has more letters than a column has room for.
        ToolTip.SetTip(this, Position == 0 ? null : $"{text.Text}\n{Translation.GetText("glossary-letters")}");
    }
}
