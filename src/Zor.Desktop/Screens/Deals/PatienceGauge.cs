using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>How much patience a player still has in contract talks, as five blocks and a word.</summary>
public sealed class PatienceGauge : StackPanel
{
    private readonly TextBlock state = new() { Classes = { "bold" }, [DockPanel.DockProperty] = Dock.Right };
    private readonly UniformGrid blocks = new()
    {
        Rows = 1,
        ColumnSpacing = 5,
        Height = 7,
    };

    public PatienceGauge()
    {
        Spacing = 8;
        Children.AddRange([
            new DockPanel
            {
                Children =
                {
                    state,
                    new TextBlock { Classes = { "bold" }, Text = Translation.GetText("patience") },
                },
            },
            blocks,
        ]);
        for (int i = 0; i < PlayerPatience.DefaultPlayerPatience; i++)
            blocks.Children.Add(new Border { CornerRadius = new CornerRadius(2) });
    }

    public void Show(double patience)
    {
        (IBrush colour, TextKey key) = patience switch
        {
            > 3.5 => (Paint.Pos, "patience-plenty"),
            > 1.5 => (Paint.Warn, "patience-thin"),
            _ => (Paint.Neg, "patience-last"),
        };
        (state.Text, state.Foreground) = (Translation.GetText(key), colour);
        foreach (var (place, block) in blocks.Children.Index())
            ((Border)block).Background = place < patience ? colour : Paint.Field;
    }
}
