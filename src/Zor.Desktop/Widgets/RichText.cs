using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Input;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Text with marks: &lt;b&gt;, &lt;color=#RRGGBB&gt; or a colour's name, &lt;indent=3em&gt;. Anything that is no mark, or a mark without an
/// end, is shown as it is written.
/// </summary>
public class RichText : StackPanel
{
    public static readonly StyledProperty<string?> TextProperty = AvaloniaProperty.Register<RichText, string?>(nameof(Text));
    public static readonly StyledProperty<TextAlignment> TextAlignmentProperty = TextBlock.TextAlignmentProperty.AddOwner<RichText>();
    public static readonly StyledProperty<IBrush?> ForegroundProperty = TextElement.ForegroundProperty.AddOwner<RichText>();
    public static readonly StyledProperty<double> FontSizeProperty = TextElement.FontSizeProperty.AddOwner<RichText>();

    private readonly List<(TextBlock Block, int Start, int End, Action Lead)> names = [];

    /// <summary>
    /// The action of a coloured piece of text when it is pressed. A piece without one loses its colour, so that it does not look like a link.
    /// </summary>
    public Func<string, Action?>? LeadOf
    {
        get;
        init
        {
            field = value;
            Write();
        }
    }

    public string? Text
    {
        get => GetValue(TextProperty);
        set => SetValue(TextProperty, value);
    }

    public TextAlignment TextAlignment
    {
        get => GetValue(TextAlignmentProperty);
        set => SetValue(TextAlignmentProperty, value);
    }

    public IBrush? Foreground
    {
        get => GetValue(ForegroundProperty);
        set => SetValue(ForegroundProperty, value);
    }

    public double FontSize
    {
        get => GetValue(FontSizeProperty);
        set => SetValue(FontSizeProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == TextProperty || change.Property == FontSizeProperty)
            Write();
    }

    protected override void OnPointerMoved(PointerEventArgs e)
    {
        base.OnPointerMoved(e);
        Cursor = LeadAt(e) == null ? null : Cursor ?? new Cursor(StandardCursorType.Hand);
    }

    protected override void OnPointerReleased(PointerReleasedEventArgs e)
    {
        base.OnPointerReleased(e);
        if (e.InitialPressMouseButton == MouseButton.Left)
            LeadAt(e)?.Invoke();
    }

    private Action? LeadAt(PointerEventArgs e)
    {
        foreach (var (block, start, end, lead) in names)
            if (
                block.TextLayout.HitTestPoint(e.GetPosition(block)) is { IsInside: true } hit
                && hit.TextPosition >= start
                && hit.TextPosition < end
            )
                return lead;
        return null;
    }

    // Lines with the same indent share a block, so that the second part of a wrapped line is indented like its beginning.
    private void Write()
    {
        Children.Clear();
        names.Clear();
        TextBlock? block = null;
        double indent = 0;
        int written = 0;
        foreach (var piece in Markup.Parse(Text ?? ""))
        {
            if (block == null || piece.Indent != indent)
            {
                indent = piece.Indent;
                TrimLineEnd(block);
                block = new TextBlock
                {
                    Classes = { "wrap" },
                    Background = Paint.None,
                    Margin = new Thickness(indent * FontSize, 0, 0, 0),
                    [!TextBlock.TextAlignmentProperty] = this[!TextAlignmentProperty],
                };
                Children.Add(block);
                written = 0;
            }
            var run = new Run(piece.Text);
            if (piece.Bold)
                run.FontWeight = FontWeight.Bold;
            if (GameFonts.FamilyFor(piece.Text) is { } family)
                run.FontFamily = family;
            var lead = piece.Colour == null ? null : LeadOf?.Invoke(piece.Text);
            if (piece.Colour is { } colour && (LeadOf == null || lead != null))
                run.Foreground = new SolidColorBrush(colour);
            if (lead != null)
                names.Add((block, written, written + piece.Text.Length, lead));
            block.Inlines!.Add(run);
            written += piece.Text.Length;
        }
    }

    private static void TrimLineEnd(TextBlock? block)
    {
        if (block?.Inlines?.LastOrDefault() is Run { Text: { } text } last && text.EndsWith('\n'))
            last.Text = text[..^1];
    }
}
