using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// The button in the top right corner that leads on. It is there on every page and in every show, so that the player never has to look for
/// it.
/// </summary>
public class CornerButton : Button
{
    /// <summary>The width of the dark strip between the button and a picture, which may have the button's colour.</summary>
    private const double Strip = 8;

    private readonly TextBlock word = new TextBlock
    {
        Classes = { "name" },
        FontWeight = FontWeight.ExtraBold,
        LetterSpacing = -.4,
    }.Id("Continue");
    private readonly TextBlock next = new TextBlock
    {
        Classes = { "name" },
        FontSize = 12,
        LineHeight = 16,
        FontWeight = FontWeight.SemiBold,
        Opacity = .78,
        IsVisible = false,
    }.Id("Next");
    private readonly GameIcon arrow = new()
    {
        Icon = "ChevronRight",
        Size = 24,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private bool isOnPicture = true,
        isCompact;

    public CornerButton()
    {
        Classes.Add("primary");
        CornerRadius = default;
        BorderBrush = Paint.Chrome;
        HorizontalAlignment = HorizontalAlignment.Right;
        VerticalAlignment = VerticalAlignment.Top;
        HorizontalContentAlignment = HorizontalAlignment.Stretch;
        End = new Panel
        {
            Width = 24,
            Children = { arrow },
            [DockPanel.DockProperty] = Dock.Right,
        };
        Content = new DockPanel
        {
            Children =
            {
                End,
                new StackPanel
                {
                    VerticalAlignment = VerticalAlignment.Center,
                    Children =
                    {
                        word,
                        new Snug { Child = next },
                    },
                },
            },
        };
    }

    public string Word
    {
        get => word.Text ?? "";
        set => word.Text = value;
    }

    /// <summary>Where the button leads, in a line below its word; empty for none.</summary>
    public string Next
    {
        get => next.Text ?? "";
        set => (next.Text, next.IsVisible) = (value, value != "");
    }

    /// <summary>Whether the button lies on a picture. It does not in the bar over the pages, which is dark itself.</summary>
    public bool IsOnPicture
    {
        get => isOnPicture;
        set
        {
            isOnPicture = value;
            Fit();
        }
    }

    protected override Type StyleKeyOverride => typeof(Button);

    protected Panel End { get; }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Fit();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == Stage.CompactProperty)
            Stage.FollowCompact(this, () => isCompact, Fit);
    }

    private void Fit()
    {
        isCompact = Stage.GetCompact(this);
        var sizes = FrameSizes.Of(isCompact);
        double strip = isOnPicture ? Strip : 0;
        (Width, Height, BorderThickness) = (sizes.Continue + strip, sizes.Bar + strip, new Thickness(strip, 0, 0, strip));
        word.FontSize = isCompact ? 18 : 20;
        Padding = isCompact ? new Thickness(18, 0, 14, 0) : new Thickness(24, 0, 20, 0);
    }
}
