using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Data;
using Avalonia.Headless.XUnit;
using Avalonia.Layout;
using Avalonia.Logging;
using Avalonia.Media;
using Zor.Tools;

namespace Zor.Desktop.Tests;

public class InspectorTests
{
    [AvaloniaTheory]
    [InlineData("sound", null)]
    [InlineData("missing text", "a text is missing: ###nothing###")]
    [InlineData("gap", "a gap is not filled: {Player} has gone")]
    [InlineData("cut off", "cut off: \"A text that is too long\"")]
    [InlineData("on the gallery's stage", "cut off: \"A text that is too long\"")]
    [InlineData("with an ellipsis", null)]
    [InlineData("own text with an ellipsis", "cut short: \"Plǎylǒ\"")]
    [InlineData("in a low frame", "cut by its Border: \"Good\"")]
    [InlineData("outside", "outside the window: Button")]
    [InlineData("nameless", "a button without words or a name: Button")]
    [InlineData("scrolled", null)]
    [InlineData("no glyph", "no font has every letter")]
    [InlineData("hidden", null)]
    [InlineData("under a neighbour", "\"A text that is too long\" runs into \"Next\"")]
    [InlineData("in one cell", null)]
    [InlineData("under a label", "Border lies on \"Good\"")]
    [InlineData("under a sheet", null)]
    public void FaultsOfAPageAreFound(string page, string? fault)
    {
        var text = new TextBlock
        {
            Text = "A text that is too long",
            Width = 40,
            HorizontalAlignment = HorizontalAlignment.Left,
        };
        var button = new Button
        {
            [AutomationProperties.NameProperty] = "Go",
            Width = 100,
            Margin = new Avalonia.Thickness(1900, 0, -200, 0),
            HorizontalAlignment = HorizontalAlignment.Left,
        };
        Control shown = page switch
        {
            "missing text" => new TextBlock { Text = Translation.GetText("nothing") },
            "gap" => new TextBlock { Text = "{Player} has gone" },
            "cut off" => text,
            "on the gallery's stage" => OnStage(text),
            "with an ellipsis" => With(text, () => text.TextTrimming = TextTrimming.CharacterEllipsis),
            "own text with an ellipsis" => With(
                text,
                () => (text.Text, text.Width, text.TextTrimming) = ("Plǎylǒ", 30, TextTrimming.CharacterEllipsis)
            ),
            "in a low frame" => new Border
            {
                Height = 10,
                ClipToBounds = true,
                Child = new TextBlock { Text = "Good", Margin = new Avalonia.Thickness(0, 0, 0, -20) },
            },
            "outside" => button,
            "nameless" => new Button { Content = new GameIcon { Icon = "Close" } },
            "scrolled" => new ScrollViewer
            {
                Content = new TextBlock { Text = "Below", Margin = new Avalonia.Thickness(0, 5000, 0, 0) },
            },
            "no glyph" => new TextBlock { Text = "\u0378" },
            "under a neighbour" => Beside(text, 1),
            "in one cell" => Beside(text, 0),
            "under a label" => Under(new Border { Width = 60, Height = 30 }),
            "under a sheet" => Under(new Border()),
            "hidden" => new Panel { IsVisible = false, Children = { button } },
            _ => new TextBlock { Text = "Good" },
        };
        using var window = new TestWindow(shown);
        var findings = new Findings();
        new Inspector(findings, MadeUpLanguage.Find("longer")!.Wrote).Look(window.Window);
        if (fault == null)
            Assert.Empty(findings.All);
        else
            Assert.Contains(fault, Assert.Single(findings.All));
    }

    [AvaloniaTheory]
    [InlineData("#121B1F", "chalk", null)]
    [InlineData("#6F8791", "faint", "hard to read at 1.4:1 on #6F8791: \"Words\"")]
    [InlineData("#F4F7F5", "chalk", "hard to read at 1.0:1 on #F4F7F5: \"Words\"")]
    [InlineData("#FFD400", "half", "hard to read at 1.3:1 on #FFD400: \"Words\"")]
    [InlineData("#F4F7F5", "switched off", null)]
    [InlineData("#FFD400", "button", "the next step is hard to see on #FFD400: Go")]
    [InlineData("#FFD400", "corner", null)]
    public void WhatIsHardToSeeIsFound(string ground, string page, string? fault)
    {
        var text = new TextBlock
        {
            Text = "Words",
            FontSize = 20,
            Foreground = page == "faint" ? Paint.T3 : Paint.Chalk,
            HorizontalAlignment = HorizontalAlignment.Left,
            VerticalAlignment = VerticalAlignment.Top,
        };
        Control shown = page switch
        {
            "half" => new Panel
            {
                Children =
                {
                    new Border
                    {
                        Width = 25,
                        Background = Paint.Panel,
                        HorizontalAlignment = HorizontalAlignment.Left,
                    },
                    text,
                },
            },
            "switched off" => new Panel { IsEnabled = false, Children = { text } },
            "button" => new Button { Classes = { "primary" }, Content = "Go" },
            "corner" => new CornerButton { Word = "Go" },
            _ => text,
        };
        using var window = new TestWindow(new Border { Background = Brush.Parse(ground), Child = shown });
        var findings = new Findings();
        using var frame = window.Photograph();
        new Legibility(findings).Look(window.Window, frame, window.Photograph);
        Assert.Equal(fault == null ? [] : [$"start: {fault}"], findings.All);
    }

    /// <summary>As the gallery shows its pages: invisible until their picture is taken.</summary>
    private static Stage OnStage(Control page)
    {
        var stage = new Stage { Opacity = 0 };
        stage.Page.Show(page);
        return stage;
    }

    private static Panel Under(Border cover)
    {
        (cover.Background, cover.HorizontalAlignment, cover.VerticalAlignment) = (
            Brushes.Black,
            double.IsNaN(cover.Width) ? HorizontalAlignment.Stretch : HorizontalAlignment.Left,
            double.IsNaN(cover.Height) ? VerticalAlignment.Stretch : VerticalAlignment.Top
        );
        return new Panel
        {
            Children =
            {
                new TextBlock { Text = "Good" },
                cover,
            },
        };
    }

    [AvaloniaFact]
    public void ABrokenBindingIsAFinding()
    {
        var before = Logger.Sink;
        var findings = new Findings();
        Logger.Sink = findings;
        try
        {
            using var window = new TestWindow(
                new TextBlock { DataContext = "text", [!TextBlock.TextProperty] = new Binding("NoSuchProperty") }
            );
            Assert.Contains("NoSuchProperty", Assert.Single(findings.All));
        }
        finally
        {
            Logger.Sink = before;
        }
    }

    // A text that is wider than its column, and another in the same column or the next.
    private static Grid Beside(TextBlock text, int column)
    {
        text.Width = 300;
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("Auto,*"),
            Children =
            {
                new Canvas { Width = 40, Children = { text } },
                new TextBlock { Text = "Next", [Grid.ColumnProperty] = column },
            },
        };
    }

    private static T With<T>(T control, Action change)
    {
        change();
        return control;
    }
}
