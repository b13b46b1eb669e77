using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The positions that a player can play, in the colour of keepers, defenders, midfielders or forwards.</summary>
public class PositionChip : Border
{
    public static readonly StyledProperty<int> PositionProperty = AvaloniaProperty.Register<PositionChip, int>(nameof(Position));

    private readonly TextBlock text = new()
    {
        TextTrimming = TextTrimming.CharacterEllipsis,
        // Lets tall letters reach to the edges of the chip.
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

    /// <summary>The positions, as a set of <see cref="PlayerPosition"/>.</summary>
    public int Position
    {
        get => GetValue(PositionProperty);
        set => SetValue(PositionProperty, value);
    }

    /// <summary>The id of the text, which differs between layouts.</summary>
    public string? TextId
    {
        get => Node.GetId(text);
        set => Node.SetId(text, value);
    }

    /// <summary>Shows another text in the same colour, such as a style of play.</summary>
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
        // A player with many positions has more letters than fit into a column, so the tooltip shows them all.
        ToolTip.SetTip(this, Position == 0 ? null : $"{text.Text}\n{Translation.GetText("glossary-letters")}");
    }
}
