using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The home page of a user without a club: says so, and lists the clubs without a manager.</summary>
public sealed class OutOfWorkView : DockPanel
{
    public OutOfWorkView(bool compact)
    {
        VerticalSpacing = FrameSizes.Of(compact).Gap;
        var words = new StackPanel
        {
            Spacing = 4,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Classes = { compact ? "title" : "xl" }, Text = Translation.GetText("out-of-work") },
                new TextBlock
                {
                    Classes = { "t2", "wrap" },
                    FontSize = compact ? 14 : 16,
                    Text = Translation.GetText("out-of-work-text"),
                },
            },
        };
        var offers = new Button
        {
            Content = Translation.GetText("joboffers"),
            VerticalAlignment = VerticalAlignment.Center,
            [DockProperty] = Dock.Right,
        }.Id("OffersBtn");
        offers.OnPress(() => UI.Current?.Look(SackedModal.Open));
        var head = new Border
        {
            Classes = { "panel" },
            Height = compact ? 112 : 168,
            Child = new Panel
            {
                Children =
                {
                    new PitchLines
                    {
                        Stripes = 14,
                        LineStrength = .12,
                        Box = 0,
                    },
                    new DockPanel
                    {
                        HorizontalSpacing = 24,
                        Margin = new Thickness(compact ? 20 : 32, 0),
                        Children = { offers, words },
                    },
                },
            },
            [DockProperty] = Dock.Top,
        };
        Children.AddRange([head, new JobVacanciesScreen(compact)]);
    }
}
