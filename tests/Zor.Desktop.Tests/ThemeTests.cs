using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.TextFormatting;
using Avalonia.Skia;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public class ThemeTests
{
    [AvaloniaFact]
    public void LooksFollowTheClasses()
    {
        var text = new TextBlock { Classes = { "caption", "small", "t2" } };
        var panel = new Border { Classes = { "panel" }, Child = text };
        using var window = new TestWindow(panel);
        // Of two styles for the same property, the later one in the theme counts.
        Assert.Equal((12, Paint.T2, Paint.Panel), (text.FontSize, text.Foreground, panel.Background));

        text.Classes.Remove("caption");
        text.Classes.Add("bold");
        panel.Classes.Set("raise", true);
        window.Settle();
        Assert.Equal((13, FontWeight.SemiBold, Paint.Raise), (text.FontSize, text.FontWeight, panel.Background));

        text.Classes.Clear();
        window.Settle();
        Assert.Equal((14, Paint.Chalk), (text.FontSize, text.Foreground));
    }

    [AvaloniaFact]
    public void FaintTextsAreBrighterOnTheWashOfTheClub()
    {
        var text = new TextBlock { Classes = { "caption" } };
        var row = new Border { Child = new Panel { Children = { text } } };
        using var window = new TestWindow(row);
        Assert.Equal(Paint.T3, text.Foreground);
        row.Background = Paint.ClubWash;
        window.Settle();
        Assert.Equal(Paint.T2, text.Foreground);
        row.Background = Paint.Panel;
        window.Settle();
        Assert.Equal(Paint.T3, text.Foreground);
    }

    /// <summary>The typeface would make all hyphens as wide as figures.</summary>
    [AvaloniaFact]
    public void FiguresLineUpWithTheirSignsAndWordsHoldTogether()
    {
        const string words = "A well-known +1 -8 in a well-known 4-4-2, K.-o.";
        var block = new TextBlock
        {
            Classes = { "wrap" },
            Width = 150,
            Text = words,
        };
        var parts = new RichText { Text = words.Replace("well-known", "<b>well-known</b>", StringComparison.Ordinal) };
        var field = new TextBox { Text = words };
        using var window = new TestWindow(new StackPanel { Children = { block, parts, field } });
        TextLayout[] layouts =
        [
            block.TextLayout,
            parts.GetVisualDescendants().OfType<TextBlock>().Single().TextLayout,
            field.GetVisualDescendants().OfType<TextPresenter>().Single().TextLayout,
        ];
        Assert.True(block.TextLayout.TextLines.Count > 1);
        foreach (var layout in layouts)
        {
            double figure = Width('1');
            Assert.All("+8", sign => Assert.Equal(figure, Width(sign), .01));
            double[] hyphens = [.. words.Index().Where(sign => sign.Item == '-').Select(sign => WidthAt(sign.Index))];
            Assert.Equal(figure, hyphens[1], .01);
            Assert.All([hyphens[0], .. hyphens[2..]], hyphen => Assert.InRange(hyphen, 1, figure * .8));

            double Width(char sign) => WidthAt(words.IndexOf(sign, StringComparison.Ordinal));
            double WidthAt(int index) => layout.HitTestTextRange(index, 1).Single().Width;
        }
    }

    [AvaloniaTheory]
    [InlineData("Note:")]
    [InlineData("กระซิบ:")]
    [InlineData("متأخر:")]
    public void ColonsStandHighBehindCapitalsOnly(string low)
    {
        Assert.NotEqual(Colon("NOTE:"), Colon(low));

        static ushort Colon(string text)
        {
            var block = new TextBlock { Text = text };
            using var window = new TestWindow(block);
            return block.TextLayout.TextLines[0].TextRuns.OfType<ShapedTextRun>().Last().GlyphRun.GlyphInfos.Last().GlyphIndex;
        }
    }

    /// <summary>Otherwise the words of a disabled button would be lost in its background.</summary>
    [AvaloniaFact]
    public void WhatIsDisabledIsFaintAsAWhole()
    {
        var words = new Border { Background = Paint.Ink };
        var button = new Button
        {
            Classes = { "bare" },
            Background = Paint.Chalk,
            Content = words,
            IsEnabled = false,
        };
        using var window = new TestWindow(new Border { Background = Paint.Pos, Child = button });
        using var picture = window.Photograph();
        var seen = Pixels.At(picture, 960, 540);
        var expected = Shade.Mix(Paint.Pos.Color.ToSKColor(), Paint.Ink.Color.ToSKColor(), .42);
        Assert.Equal(expected.Red, seen.R, 2.0);
        Assert.Equal(expected.Green, seen.G, 2.0);
        Assert.Equal(expected.Blue, seen.B, 2.0);
    }

    /// <summary>The colours of the two sides differ, and neither glares.</summary>
    [Theory]
    [InlineData("#FFFFFF", "#FFFFFF", "#FFFFFF")]
    [InlineData("#FFFFFF", "#F2F2F2", "#1D3F8A")]
    [InlineData("#FFD400", "#FFE14D", "#FFD400")]
    [InlineData("#111111", "#101820", "#FFFFFF")]
    [InlineData("#C8102E", "#B5122B", "#C8102E")]
    public void TwoSidesNeverHaveOneColour(string home, string away, string second)
    {
        var (hosts, guests) = ClubTheme.Pair(Shade.Of(home), Shade.Of(away), Shade.Of(second));
        Assert.True(Shade.Distance(hosts.Fill, guests.Fill) >= 100);
        Assert.All([hosts, guests], side => Assert.True(Shade.Luminance(side.Fill) < .75));
        Assert.All([hosts, guests], side => Assert.True(Shade.Contrast(side.On, side.Fill) >= 4.5));
    }

    /// <summary>Green and navy are told apart on the pitch, so they are on the board too. Claret and black are not.</summary>
    [Theory]
    [InlineData("#0B7A3E", "#12355B", true)]
    [InlineData("#7A1F3D", "#000000", false)]
    public void TheBoardHasTheColoursOfTheShirts(string home, string away, bool isShirt)
    {
        var (hosts, guests) = ClubTheme.Pair(Shade.Of(home), Shade.Of(away), Shade.Of("#C8102E"));
        Assert.Equal((true, isShirt), (hosts == ClubTheme.OfShirt(Shade.Of(home)), guests == ClubTheme.OfShirt(Shade.Of(away))));
    }

    /// <summary>Bars and lines are drawn on dark panels, where white sides are grey. Black and navy ones nearly are.</summary>
    [Theory]
    [InlineData("#111111", "#FFFFFF")]
    [InlineData("#FFFFFF", "#111111")]
    [InlineData("#FFFFFF", "#12355B")]
    [InlineData("#FFFFFF", "#FFFFFF")]
    public void SidesInBlackNavyAndWhiteHaveLinesOfTheirOwn(string home, string away)
    {
        var (hosts, guests) = ClubTheme.Pair(new ClubLook(1, "Rovers", home, home), new ClubLook(2, "United", away, away));
        Assert.True(Shade.Distance(hosts.Line, guests.Line) > 50);
    }

    /// <summary>A white side has the colour of its page before a match, unless its opponents play in a similar one.</summary>
    [Theory]
    [InlineData("#C8102E", "#1D4FD8", false)]
    [InlineData("#C8102E", "#B5122B", true)]
    [InlineData("#1B2A4E", "#00853F", true)]
    public void AWhiteSideLeavesTheColourOfItsPageToOpponentsWhoWearIt(string page, string other, bool isWhite)
    {
        ClubLook white = new(1, "Rovers", "#FFFFFF", page),
            bright = new(2, "United", other, "#FFFFFF", AwayColour1: "#FFFFFF");
        var (home, away) = (ClubTheme.Pair(white, bright), ClubTheme.Pair(bright, white));
        Assert.Equal((isWhite, false), (IsWhite(home.Home), IsWhite(home.Away)));
        Assert.Equal((false, isWhite), (IsWhite(away.Home), IsWhite(away.Away)));

        static bool IsWhite(ClubTheme side) => Shade.Luminance(side.Fill) > .5;
    }

    /// <summary>A club without a colour is as black or white as its shirt, and text on its colour can be read.</summary>
    [Theory]
    [InlineData("#FFFFFF", "#111111", .6, .75)]
    [InlineData("#111111", "#FFFFFF", 0, .1)]
    [InlineData("#111111", "#C8102E", .1, .2)]
    public void BlackAndWhiteClubsLookLikeTheirShirts(string first, string second, double least, double most)
    {
        var club = ClubTheme.Of(Shade.Of(first), Shade.Of(second));
        Assert.InRange(Shade.Luminance(club.Fill), least, most);
        Assert.True(Shade.Contrast(club.On, club.Fill) >= 4.5);
        Assert.True(Shade.Contrast(club.Line, Shade.Panel) >= 3);
    }

    /// <summary>On a button in the accent colour a ring of the same colour could not be seen.</summary>
    [AvaloniaFact]
    public void TheKeyboardsRingIsDarkOnTheButtonThatLeadsOn()
    {
        var button = new CornerButton { Word = "Continue", IsOnPicture = false };
        using var window = new TestWindow(new Panel { Children = { button } });
        button.Focus(NavigationMethod.Tab);
        using var frame = window.Photograph();
        Assert.Equal(Paint.Ink.Color, Pixels.At(frame, 1920 - 6, 36));
    }

    /// <summary>A keyboard user must see the focus on a button that fills its panel, too.</summary>
    [AvaloniaTheory]
    [InlineData(0, 1)]
    [InlineData(20, 17)]
    public void TheKeyboardsRingLiesInsideWhereAPanelWouldCutItOff(double room, int ring)
    {
        var button = new Button
        {
            Classes = { "bare" },
            Margin = new Thickness(room),
            Content = new Border { Height = 80, Background = Paint.Info },
            HorizontalAlignment = HorizontalAlignment.Stretch,
        };
        using var window = new TestWindow(
            new Border
            {
                Classes = { "panel" },
                Width = 300,
                HorizontalAlignment = HorizontalAlignment.Left,
                VerticalAlignment = VerticalAlignment.Top,
                Child = button,
            }
        );
        button.Focus(NavigationMethod.Directional);
        using var frame = window.Photograph();
        Assert.Equal(Paint.Bib.Color, Pixels.At(frame, ring, (int)room + 40));
    }

    [AvaloniaFact]
    public void ALongNameIsBrokenOnlyBetweenItsWords()
    {
        var name = new TextBlock { Classes = { "xl", "wrap" }, Text = "Spielvereinigung Nürnberg" };
        using var window = new TestWindow(new SnugName { Width = 290, Child = name });
        Assert.Equal("Spielvereinigung ".Length, name.TextLayout.TextLines[0].Length);
    }
}
