using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using static Zor.World.ePlayerSquadStatus;

namespace Zor.Desktop.Tests;

public class ListAndChoiceTests
{
    [AvaloniaTheory]
    [InlineData(StatType.Goal, 450, 4, "112")]
    [InlineData(StatType.Goal, 450, 0, "0")]
    [InlineData(StatType.Assist, 450, 4, "112")]
    [InlineData(StatType.Reds, 450, 4, null)]
    public void ListsOfTheBestSayHowLongAGoalTakes(StatType statistic, int minutes, int count, string? perOne)
    {
        var list = new TopList(5);
        list.PopulateStatsPanel([new StatsView(SampleSquad.Of(9), 11, minutes, count, count, Reds: count)], statistic, 5);
        var items = list.Children[0].Node("Items");
        Assert.Equal(("11", $"{count}"), (items.Node<TextBlock>("Item1/Amount").Text, items.Node<TextBlock>("Item3/Amount").Text));
        Assert.Equal(perOne, items.Node("Item2").IsVisible ? items.Node<TextBlock>("Item2/Amount").Text : null);
    }

    [AvaloniaTheory]
    [InlineData(0, 0)]
    [InlineData(3, 3)]
    [InlineData(9, 5)]
    public void ListsOfTheBestFillTheRowsThatTheyHave(int entries, int filled)
    {
        var list = new TopList(5);
        using var window = new TestWindow(list);
        var best = Enumerable.Repeat(SampleSeason.Best(1)[0], entries).ToList();
        list.PopulateStatsView([], StatsViews.Goals, 5);
        list.PopulateStatsView(best, StatsViews.Goals, 5, "Nobody yet");
        window.Settle();
        Assert.Equal(entries == 0, list.Node("NoStats").IsEffectivelyVisible);
        Assert.Equal("Nobody yet", list.Node<TextBlock>("NoStats/Text").Text);
        Assert.Equal(filled, list.Children.Count(row => row is TopListRow && row.Node("PlayerName").IsEffectivelyVisible));
    }

    [AvaloniaFact]
    public void AnOldRoleShowsWithoutBeingOnOfferAndOnlyTheUserIsHeard()
    {
        var heard = new List<ePlayerSquadStatus>();
        var dropdown = new SquadStatusDropdown();
        using var window = new TestWindow(dropdown);
        string Label() => dropdown.Node<TextBlock>("Label").Text!;

        dropdown.Init([FirstTeam, Rotation, Backup], Rotation, heard.Add);
        Assert.Equal((1, "Rotation"), (dropdown.SelectedIndex, Label()));
        dropdown.Init([FirstTeam, Rotation, Backup], KeyPlayer, heard.Add);
        Assert.Equal("Key player", Label());
        Assert.Empty(heard);

        dropdown.Choose(2);
        dropdown.Choose(2);
        Assert.Equal([Backup], heard);
        Assert.Equal((Backup, "Backup"), (dropdown.selectedSquadStatus, Label()));
    }

    [AvaloniaFact]
    public void EachEndOfARangePushesTheOther()
    {
        var editor = new RangeEditor("Age", 16, 40);
        using var window = new TestWindow(editor);
        var heard = new List<(double, double)>();
        editor.Changed += (low, high) => heard.Add((low, high));
        editor.Set(20, 22);
        Assert.Empty(heard);
        var sliders = Avalonia.VisualTree.VisualExtensions.GetVisualDescendants(editor).OfType<Slider>().ToList();
        sliders[0].Value = 30;
        Assert.Equal((30, 30), (editor.Lower, editor.Upper));
        sliders[1].Value = 18;
        Assert.Equal((18, 18), (editor.Lower, editor.Upper));
        Assert.Equal([(30, 30), (18, 18)], heard);
    }

    [AvaloniaFact]
    public void WhatLiesOnAnOpenSlotIsDraggedAndTheSlotIsNot()
    {
        var slot = new Border
        {
            Width = 80,
            Height = 80,
            Background = Paint.Field,
            Tag = DragDropController.OpenSlot,
        };
        var drill = new DragDropElement
        {
            Child = new Border
            {
                Width = 40,
                Height = 40,
                Background = Paint.Bib,
            },
        };
        var area = new DragDropController { Children = { slot, drill } };
        var dropped = new List<Control>();
        area.Dropped += (part, _) => dropped.Add(part);
        using var window = new TestWindow(area);

        window.Window.MouseDown(new Point(60, 60), MouseButton.Left);
        Assert.False(area.draggingObject);
        window.Window.MouseUp(new Point(60, 60), MouseButton.Left);

        window.Window.MouseDown(new Point(20, 20), MouseButton.Left);
        Assert.Same(drill, area.objectToDrag);
        window.Window.MouseMove(new Point(300, 200));
        window.Pass(.5);
        Assert.Equal(new Point(300, 200), drill.Bounds.Center);
        Assert.Equal(.5, area.pressTime, .05);
        window.Window.MouseUp(new Point(300, 200), MouseButton.Left);
        Assert.Equal((false, 0f), (area.draggingObject, area.pressTime));
        Assert.Equal([drill], dropped);
    }

    [AvaloniaFact]
    public void WhatIsSeenIsPickedUpAlsoUnderTheEmptyCornerOfAnother()
    {
        var below = Part(new Thickness());
        var above = Part(new Thickness(40, 0, 0, 0));
        var area = new DragDropController { Children = { below, above } };
        using var window = new TestWindow(area);
        Assert.Equal([below, above, above], new[] { 20, 60, 20 }.Zip([10, 10, 60], PickedAt));

        DragDropElement Part(Thickness corner) =>
            new()
            {
                Height = 80,
                Child = new Border
                {
                    Width = 40,
                    Height = 40,
                    Margin = corner,
                    Background = Paint.Bib,
                    VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top,
                },
            };

        Control? PickedAt(int x, int y)
        {
            window.Window.MouseDown(new Point(x, y), MouseButton.Left);
            var picked = area.objectToDrag;
            window.Window.MouseUp(new Point(x, y), MouseButton.Left);
            return picked;
        }
    }

    [AvaloniaFact]
    public void MenChangePlacesOrMoveToAFreeOne()
    {
        var places = new[] { 30, 1, 21, 41, 61, 24, 44, 6, 36, 66, 38 }
            .Select(place => new FormationPosData(place / 10, place % 10))
            .ToList();
        var lineUp = new LineUp();
        lineUp.Show(places, SampleSquad.All);
        var heard = new List<string>();
        lineUp.Swapped += (one, other) => heard.Add($"swap {one} {other}");
        lineUp.Moved += (man, place) => heard.Add($"move {man} to {place.pos[0]},{place.pos[1]}");
        using var window = new TestWindow(lineUp);
        Point Middle(Control part) => part.TranslatePoint(new Rect(part.Bounds.Size).Center, window.Window)!.Value;
        void Drag(Point from, Point to)
        {
            window.Window.MouseDown(from, MouseButton.Left);
            window.Window.MouseMove(to);
            window.Pass(.1);
            window.Window.MouseUp(to, MouseButton.Left);
            window.Settle();
        }
        var men = lineUp.Children.OfType<PlayerToken>().ToList();
        var bench = lineUp.Children.OfType<PlayerTile>().ToList();
        Drag(Middle(men[1]), Middle(men[4]));
        Drag(Middle(bench[2]), Middle(men[10]));
        // From the front to the free place in the middle of the fourth row.
        Drag(Middle(men[10]), new Point(lineUp.Bounds.Width / 9 * 3.5, Middle(men[8]).Y));
        Assert.Equal(["swap 1 4", "swap 13 10", "move 10 to 3,3"], heard);

        // Escape puts a man back, and does not lead away from the page while he is held.
        int left = 0;
        window.Stage.Back = () => left++;
        var home = men[1].Bounds;
        window.Window.MouseDown(Middle(men[1]), MouseButton.Left);
        window.Window.MouseMove(Middle(men[4]));
        window.Pass(.1);
        Assert.NotEqual(home.Position, men[1].Bounds.Position);
        window.Press(PhysicalKey.Escape);
        window.Window.MouseUp(Middle(men[4]), MouseButton.Left);
        window.Settle();
        Assert.Equal((home, 3, 0), (men[1].Bounds, heard.Count, left));
        window.Press(PhysicalKey.Escape);
        Assert.Equal(1, left);
    }

    [AvaloniaFact]
    public void ALongNameIsCutOnlyWhereItWouldReachToAnotherMan()
    {
        var squad = SampleSquad.All.Take(3).Select(man => man with { Surname = "Hinterstoisser-Kowalczyk", Tags = [] }).ToList();
        var lineUp = new LineUp { Width = 1300 };
        using var window = new TestWindow(lineUp);
        var men = lineUp.Children.OfType<PlayerToken>().Take(squad.Count).ToList();
        var together = WidthsAt(33, 34, 37);
        Assert.Equal(together[0], together[1]);
        Assert.True(together[1] < together[2]);
        Assert.Equal(Enumerable.Repeat(together[2], 3), WidthsAt(33, 35, 37));

        List<double> WidthsAt(params int[] places)
        {
            lineUp.Show([.. places.Select(place => new FormationPosData(place / 10, place % 10))], squad);
            window.Settle();
            Assert.All(men.Zip(men.Skip(1)), pair => Assert.False(pair.First.Bounds.Intersects(pair.Second.Bounds)));
            return men.ConvertAll(man => man.Bounds.Width);
        }
    }

    [AvaloniaFact]
    public void AFreePlaceBesideAFaceIsReachedAlsoAboveTheEndOfALongName()
    {
        var squad = SampleSquad.All.Take(2).Select(man => man with { Surname = "Hinterstoisser-Kowalczyk", Tags = [] }).ToList();
        var lineUp = new LineUp { Width = 780 };
        lineUp.Show([new FormationPosData(3, 3), new FormationPosData(3, 7)], squad);
        var heard = new List<string>();
        lineUp.Swapped += (one, other) => heard.Add($"swap {one} {other}");
        lineUp.Moved += (man, place) => heard.Add($"move {man} to {place.pos[0]},{place.pos[1]}");
        using var window = new TestWindow(lineUp);
        var men = lineUp.Children.OfType<PlayerToken>().ToList();
        DropSecondOn(lineUp.Children.OfType<Panel>().Where(part => DragDropController.OpenSlot.Equals(part.Tag)).ElementAt(2 * 7 + 3));
        DropSecondOn(men[0].GetVisualDescendants().OfType<RatingHexagon>().Single());
        Assert.Equal(["move 1 to 3,2", "swap 1 0"], heard);

        void DropSecondOn(Control part)
        {
            window.Window.MouseDown(Middle(men[1]), MouseButton.Left);
            window.Window.MouseMove(Middle(men[0]));
            window.Pass(.1);
            window.Window.MouseUp(Middle(part), MouseButton.Left);
            window.Settle();
        }

        Point Middle(Control part) => part.TranslatePoint(new Rect(part.Bounds.Size).Center, window.Window)!.Value;
    }

    /// <summary>A man who is held while the page changes, or is laid out anew for another size of the window, stays where he was.</summary>
    [AvaloniaFact]
    public void APageThatGoesDropsNobody()
    {
        var part = new Border
        {
            Width = 50,
            Height = 50,
            Background = Paint.Dim,
        };
        var area = new DragDropController { Children = { part } };
        using var window = new TestWindow(area);
        Point? dropped = null;
        area.Dropped += (_, at) => dropped = at;
        window.Window.MouseDown(new Point(20, 20), MouseButton.Left);
        window.Window.MouseMove(new Point(300, 200));
        window.Pass(.1);
        window.Stage.Page.Show(new Border());
        window.Pass(1);
        Assert.False(new Rect(-1e6, -1e6, 2e6, 2e6).Contains(dropped!.Value));
    }

    /// <summary>A box that was just used has the focus. The wheel then still belongs to the page.</summary>
    [AvaloniaFact]
    public void TheWheelScrollsThePageAndChoosesNothing()
    {
        var box = new ChoiceBox("end", ["January", "February", "March"], selected: 1);
        var scroll = new ScrollViewer
        {
            Content = new StackPanel
            {
                Children =
                {
                    box,
                    new Border { Height = 5000 },
                },
            },
        };
        using var window = new TestWindow(scroll);
        window.Click(box);
        window.Press(PhysicalKey.Escape);
        window.Window.MouseWheel(new Point(30, 20), new Vector(0, -1));
        window.Settle();
        Assert.Equal((false, 1), (box.IsOpen, box.SelectedIndex));
        Assert.True(scroll.Offset.Y > 0);
    }

    /// <summary>Without the ring, Space would mean Continue.</summary>
    [AvaloniaTheory]
    [InlineData(NavigationMethod.Tab, PhysicalKey.Escape, true)]
    [InlineData(NavigationMethod.Tab, PhysicalKey.Enter, true)]
    [InlineData(NavigationMethod.Tab, null, false)]
    [InlineData(NavigationMethod.Pointer, PhysicalKey.Escape, false)]
    public void WhoeverOpensAndClosesAListByKeysFindsTheRingAgain(NavigationMethod by, PhysicalKey? end, bool isRinged)
    {
        var choice = new ChoiceBox("end", ["January", "February", "March"]);
        using var window = new TestWindow(choice);
        var box = choice.GetVisualDescendants().OfType<ComboBox>().Single();
        box.Focus(by);
        choice.IsOpen = true;
        window.Settle();
        window.Press(PhysicalKey.ArrowDown);
        if (end is { } key)
            window.Press(key);
        else
            window.Click(new Point(900, 900));
        window.Settle();
        Assert.Equal((false, true, isRinged), (choice.IsOpen, box.IsFocused, box.IsRinged()));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(5, 1)]
    [InlineData(10, 0)]
    [InlineData(2.5, .5)]
    public void TheGradientGoesToItsEndAndBack(double seconds, double along)
    {
        var (from, to) = (Avalonia.Media.Color.FromRgb(0, 0, 0), Avalonia.Media.Color.FromRgb(200, 100, 0));
        var colour = TextGradientChanger.ColourAt([from, to], seconds / 5);
        Assert.Equal(((byte)(200 * along), (byte)(100 * along)), (colour.R, colour.G));
    }

    [AvaloniaFact]
    public void RewardsRestForTwoSecondsAndThenFlyToTheirCounter()
    {
        var button = new Button { HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Right };
        var bar = new CurrencyBar();
        using var window = new TestWindow(new StackPanel { Children = { bar, button } });
        var flight = ParticleController.Fly(button, ParticleTarget.CASH, 5);
        Assert.Same(bar.Node("Cash"), flight.pointToMoveTo);
        window.Pass(1.9);
        Assert.Contains(flight, window.Stage.Toasts.Children);
        window.Pass(3);
        Assert.DoesNotContain(flight, window.Stage.Toasts.Children);
    }

    [AvaloniaFact]
    public void AListOfClubsIsSearchedByTheirNames()
    {
        var club = new ClubLook(7, "Elland Vale", "#1D4FD8", "#F4F7F5");
        var choice = new ChoiceView(club.Name, club.Badge);
        var box = new ChoiceBox("club", [choice]);
        Assert.Equal((0, "Elland Vale"), (box.SelectedIndex, choice.ToString()));
        Assert.Contains("Elland Vale", club.Badge.ToString());
    }
}
