using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;

namespace Zor.Desktop.Tests;

public class RoutineTests
{
    [Fact]
    public void StepsFollowTheirOwnTime()
    {
        var clock = new Routines();
        var steps = new List<string>();
        clock.Start(Steps());
        clock.After(.5, () => steps.Add("game"));
        Assert.Equal(["start"], steps);
        clock.Speed = 0;
        for (int i = 0; i < 10; i++)
            clock.Frame(.1);
        Assert.Equal(["start", "frame", "end of frame", "real second"], steps);
        clock.Speed = 2;
        clock.Frame(.2);
        Assert.DoesNotContain("game", steps);
        clock.Frame(.05);
        Assert.Equal("game", steps[^1]);
        Assert.False(clock.IsBusy);

        IEnumerable<Wait> Steps()
        {
            steps.Add("start");
            yield return Wait.NextFrame;
            steps.Add("frame");
            yield return Wait.EndOfFrame;
            steps.Add("end of frame");
            yield return Wait.RealSeconds(.9);
            steps.Add("real second");
        }
    }

    [Fact]
    public void WhoeverRestsNeedsNoFramesAndSeesThoseOfOthers()
    {
        var clock = new Routines();
        int woken = 0,
            steps = 0;
        clock.Woken += () => woken++;
        clock.Start(Steps());
        Assert.Equal((0, false), (woken, clock.IsBusy));
        clock.After(.1, () => { });
        clock.Frame(.1);
        Assert.Equal((1, 1, false), (woken, steps, clock.IsBusy));

        IEnumerable<Wait> Steps()
        {
            for (; ; steps++)
                yield return Wait.Rest;
        }
    }

    [Fact]
    public void AFailureEndsOneRoutineAndIsLogged()
    {
        var clock = new Routines();
        int heard = 0,
            steps = 0;
        void Hear(LogType type, string text, string stack) => heard += type == LogType.Exception ? 1 : 0;
        Logs.Written += Hear;
        clock.After(.1, () => throw new InvalidOperationException("broken"));
        clock.Animate(.3, part => part, _ => steps++);
        for (int i = 0; i < 5; i++)
            clock.Frame(.1);
        Logs.Written -= Hear;
        Assert.Equal((1, 4, false), (heard, steps, clock.IsBusy));
    }

    [AvaloniaFact]
    public void WhatLeavesTheWindowMovesNoMore()
    {
        var owner = new Border();
        using var window = new TestWindow(owner);
        int steps = 0;
        Routines.Current.Animate(10, part => part, _ => steps++, owner);
        window.Pass(.1);
        window.Stage.Page.Show(null);
        int before = steps;
        window.Pass(1);
        Assert.Equal((before, false), (steps, Routines.Current.IsBusy));
    }

    [AvaloniaTheory]
    [InlineData(0, PhysicalKey.ArrowRight, 2)]
    [InlineData(2, PhysicalKey.ArrowLeft, 0)]
    [InlineData(0, PhysicalKey.ArrowLeft, 0)]
    [InlineData(3, PhysicalKey.ArrowRight, 3)]
    public void ArrowsGoFromTabToTabPastThoseThatAreOff(int from, PhysicalKey key, int to)
    {
        var tabs = new Tabs
        {
            Items =
            {
                new Tab(),
                new Tab { IsEnabled = false },
                new Tab(),
                new Tab(),
            },
            SelectedIndex = from,
        };
        using var window = new TestWindow(tabs);
        tabs.ContainerFromIndex(from)!.Focus(NavigationMethod.Tab);
        window.Press(key);
        Assert.Equal(to, tabs.SelectedIndex);
        Assert.True(tabs.ContainerFromIndex(to)!.IsFocused);
    }
}
