using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public class StageTests
{
    [Theory]
    [InlineData(1920, 1080, 1, 1)]
    [InlineData(1280, 720, 1, 1)]
    [InlineData(1280, 720, 1.25, 1)]
    [InlineData(1920, 1080, 1.25, 1.25)]
    [InlineData(3840, 2160, 1, 2)]
    [InlineData(3840, 2160, 1.25, 2.5)]
    [InlineData(3840, 1200, 1, 1.111)]
    [InlineData(1366, 768, 1.1, 1.067)]
    [InlineData(1024, 768, 1, .8)]
    public void LargeWindowsEnlargeAndNoneGoesBelowTheLeastSize(double width, double height, double text, double scale) =>
        Assert.Equal(scale, StageScale.Of(width, height, text), .001);

    [Theory]
    [InlineData(1920, 1080, 1, false)]
    [InlineData(1920, 1000, 1, false)]
    [InlineData(1920, 1080, 1.1, true)]
    [InlineData(1920, 900, 1, true)]
    [InlineData(1600, 900, 1, true)]
    [InlineData(3840, 2160, 1, false)]
    public void NarrowAndLowWindowsGetTheCompactForm(double width, double height, double text, bool compact) =>
        Assert.Equal(compact, StageScale.IsCompact(width, height, StageScale.Of(width, height, text)));

    [AvaloniaTheory]
    [InlineData(1920, false)]
    [InlineData(1599, true)]
    [InlineData(3840, false)]
    public void PagesHearOfNarrowWindows(double width, bool compact)
    {
        var page = new Border();
        using var window = new TestWindow(page, width);
        Assert.Equal(compact, Stage.GetCompact(page));
    }

    [AvaloniaFact]
    public void APageThatIsGoneIsNotMadeAnew()
    {
        int made = 0;
        using var window = new TestWindow(new StagePage(_ => new Border { Tag = made++ }), 1280, 720);
        int before = made;
        window.Stage.Page.Show(new Border());
        window.Pass(1);
        Assert.Equal(before, made);
    }

    [AvaloniaFact]
    public void APageThatWasLeftWhileItCameInIsWholeTheNextTime()
    {
        using var window = new TestWindow();
        var page = new Border();
        window.Stage.Page.Show(page, from: 1);
        window.Pass(.1);
        Assert.True(page.Opacity < 1);
        window.Stage.Page.Show(new Border());
        window.Stage.Page.Show(page);
        Assert.Equal((1, null), (page.Opacity, page.RenderTransform));
    }

    [AvaloniaFact]
    public void AStageThatIsGoneHearsNoKeys()
    {
        using var window = new TestWindow();
        int back = 0;
        window.Stage.Back = () => back++;
        window.Press(PhysicalKey.Escape);
        window.Window.Content = new Stage();
        window.Press(PhysicalKey.Escape);
        Assert.Equal(1, back);
    }

    [AvaloniaFact]
    public void WhatIsWaitedForIsNotBegunAgainByTheKeyboard()
    {
        int begun = 0;
        var begin = new Button();
        begin.OnPress(() =>
        {
            begun++;
            Stage.Current!.Busy.Children.Add(new LoadingCover(""));
        });
        using var window = new TestWindow(begin);
        begin.Focus();
        window.Press(PhysicalKey.Enter);
        window.Press(PhysicalKey.Enter);
        window.Press(PhysicalKey.Space);
        Assert.Equal(1, begun);
        // A dialog that opens meanwhile can be answered.
        bool isAnswered = false;
        window.Modals.ShowConfirmModal("", "", () => isAnswered = true).Node<Button>("BottomPanel/Panel/ConfirmBtn").Focus();
        window.Press(PhysicalKey.Enter);
        Assert.True(isAnswered);
    }

    [AvaloniaFact]
    public void ArrowsStayInTheDialogThatIsOpen()
    {
        var page = new UniformGrid { Columns = 3 };
        for (int i = 0; i < 9; i++)
            page.Children.Add(new Button());
        using var window = new TestWindow(page);
        page.Children[0].Focus();
        var dialog = window.Modals.ShowConfirmModal("", "", () => { });
        PhysicalKey[] keys = [PhysicalKey.ArrowLeft, PhysicalKey.ArrowUp, PhysicalKey.ArrowRight, PhysicalKey.ArrowDown];
        foreach (var key in keys.Concat(keys))
        {
            window.Press(key);
            Assert.Contains(dialog.GetVisualDescendants().OfType<Button>(), button => button.IsFocused);
        }
        window.Modals.CloseModal();
        page.Children[0].Focus();
        window.Press(PhysicalKey.ArrowRight);
        Assert.True(page.Children[1].IsFocused);
    }

    [AvaloniaFact]
    public void TheGroundGlowsInTheColoursOfAnotherClubAtOnce()
    {
        using var window = new TestWindow();
        using var before = window.Photograph();
        ZorTheme.Current.Club = ClubTheme.Of(Shade.Of("#C8102E"), Shade.Of("#FFFFFF"));
        using var after = window.Photograph();
        ZorTheme.Current.ForgetClub();
        Assert.True(Pixels.At(before, 1190, 0) is var own && own.B > own.R, $"{own}");
        Assert.True(Pixels.At(after, 1190, 0) is var other && other.R > other.B, $"{other}");
    }

    [AvaloniaFact]
    public void PathsStepOverPartsWithoutId()
    {
        var button = Named("CloseBtn", new Button { Content = Named("Text", new TextBlock()) });
        var hidden = Named("LoadSpin (1)", new Border { IsVisible = false });
        var page = Named(
            "Home",
            new Panel
            {
                Children =
                {
                    Named("Text", new TextBlock()),
                    Named("TopPanel", new Border { Child = new StackPanel { Children = { button, hidden } } }),
                },
            }
        );
        using var window = new TestWindow(page);
        Assert.Same(button, page.Node("TopPanel/CloseBtn"));
        Assert.Same(button.Content, page.Node("TopPanel/CloseBtn/Text"));
        Assert.Same(hidden, page.Node("TopPanel/LoadSpin (1)"));
        Assert.Null(page.TryNode("CloseBtn"));
        Assert.Same(button, Node.Find("TopPanel(Clone)/CloseBtn"));
        Assert.Same(button, Node.Find("CloseBtn"));
        Assert.Null(Node.Find("LoadSpin (1)"));
        Assert.Null(Node.Find("Home/CloseBtn"));
#if DEBUG
        Assert.Throws<KeyNotFoundException>(() => page.Node("TopPanel/Nothing"));
#endif
    }

    [AvaloniaFact]
    public void AGroupAttachesOnlyTheScreenOnDisplay()
    {
        var tabs = new Tabs { Items = { new Tab(), new Tab(), new Tab() } };
        var group = new ScreenGroupHorizontal { Tabs = tabs };
        for (int i = 0; i < 3; i++)
            group.Screens.Add(new Border());
        using var window = new TestWindow(new StackPanel { Children = { tabs, group } });
        group.SetupScreens(1);
        Assert.Equal((1, 1), (group.CurrentScreen, tabs.SelectedIndex));
        tabs.SelectedIndex = 2;
        Assert.Equal([false, false, true], group.Screens.Select(screen => TopLevel.GetTopLevel(screen) != null));
        int wanted = -1;
        group.ScreenWanted = screen => wanted = screen;
        tabs.SelectedIndex = 0;
        Assert.Equal((0, 2), (wanted, group.CurrentScreen));
    }

    [AvaloniaFact]
    public void AHeldSpaceKeyCountsOnce()
    {
        using var window = new TestWindow(new Border());
        int heard = 0;
        window.Window.KeyDown += (_, _) => heard++;
        for (int times = 0; times < 5; times++)
            window.Window.KeyPressQwerty(PhysicalKey.Space, RawInputModifiers.None);
        Assert.Equal(1, heard);
        window.Window.KeyReleaseQwerty(PhysicalKey.Space, RawInputModifiers.None);
        window.Press(PhysicalKey.Space);
        Assert.Equal(2, heard);
    }

    /// <summary>A trackpad lets a swipe roll on after the fingers have left it, and they may be back before it rests.</summary>
    [AvaloniaFact]
    public void OneSwipeLeadsToOneNeighbour()
    {
        var group = new ScreenGroupHorizontal { Background = Paint.Dim };
        group.Screens.AddRange([new Border(), new Border(), new Border(), new Border()]);
        using var window = new TestWindow(group);
        group.SetupScreens(0);
        Move(30, -.5);
        Move(15, -.05);
        Assert.Equal(1, group.CurrentScreen);
        Move(30, -.5);
        Assert.Equal(2, group.CurrentScreen);

        void Move(int pieces, double piece)
        {
            for (; pieces > 0; pieces--)
                window.Window.MouseWheel(new Point(900, 500), new Vector(piece, 0));
        }
    }

    [AvaloniaFact]
    public void AHighWindowHasRoomForBothClubsOfAMatch()
    {
        var club = new ClubLook(7, "Elland Vale", "#1D4FD8", "#F4F7F5");
        var match = new MatchUp(club, club with { Id = 8 }, new TextBlock { Text = "16:00" }, "WWWDWW", "DLLLWW", 100);
        using var window = new TestWindow(match, 1080, 1920);
        var forms = match.GetVisualDescendants().OfType<FormStrip>().ToList();
        Assert.Equal(2, forms.Count);
        Assert.All(forms, form => Assert.InRange(form.TranslatePoint(default, match)!.Value.X, 0, match.Bounds.Width - form.Bounds.Width));
    }

    [AvaloniaFact]
    public void AListThatWasEmptyShowsItsRowsAgain()
    {
        var none = new TextBlock { Text = "Nobody" };
        var list = new ListBox();
        ListState.SetEmpty(list, none);
        using var window = new TestWindow(list);
        Assert.True(none.IsEffectivelyVisible);
        list.Items.Add("Rydale");
        window.Settle();
        Assert.False(none.IsEffectivelyVisible);
        Assert.True(list.ContainerFromIndex(0)!.IsEffectivelyVisible);
        list.Items.Clear();
        window.Settle();
        Assert.True(none.IsEffectivelyVisible);
    }

    // The middles of four white squares: right top, right bottom, left bottom, left top.
    [AvaloniaTheory]
    [InlineData(SpriteFill.Whole, .1, "1111")]
    [InlineData(SpriteFill.Horizontal, .5, "0011")]
    [InlineData(SpriteFill.Radial, .25, "1000")]
    [InlineData(SpriteFill.Radial, .75, "1110")]
    [InlineData(SpriteFill.Radial, 0, "0000")]
    [InlineData(SpriteFill.Radial, 1, "1111")]
    public void SpritesFillInPartAndTakeATint(SpriteFill fill, double amount, string filled)
    {
        var white = new RenderTargetBitmap(new PixelSize(40, 40));
        using (var draw = white.CreateDrawingContext())
        {
            draw.FillRectangle(Brushes.White, new Rect(0, 0, 40, 40));
            draw.FillRectangle(Brushes.Black, new Rect(0, 0, 40, 4));
        }
        var sprite = new Sprite
        {
            Source = white,
            Tint = Paint.Bib,
            Fill = fill,
            FillAmount = amount,
            Width = 40,
            Height = 40,
        };
        using var window = new TestWindow(
            new Border
            {
                Background = Paint.Bg,
                Child = sprite,
                HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Left,
                VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top,
            }
        );
        using var frame = window.Photograph();
        Assert.Equal(
            filled,
            string.Concat(
                new[] { (30, 10), (30, 30), (10, 30), (10, 10) }.Select(at =>
                    Pixels.At(frame, at.Item1, at.Item2) == Paint.Bib.Color ? '1' : '0'
                )
            )
        );
        if (fill == SpriteFill.Whole)
            Assert.Equal(Colors.Black, Pixels.At(frame, 20, 1));
    }

    private static T Named<T>(string id, T control)
        where T : Control
    {
        Node.SetId(control, id);
        return control;
    }
}
