using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The small marks for what happens in a match.</summary>
public static class MatchMarks
{
    public static GameIcon Goal(bool isOwn) =>
        new()
        {
            Icon = "Soccer",
            Size = 16,
            Foreground = isOwn ? Paint.Neg : Paint.Chalk,
            VerticalAlignment = VerticalAlignment.Center,
        };

    public static GameIcon Assist =>
        new()
        {
            Icon = "ShoeCleat",
            Size = 16,
            Foreground = Paint.T2,
            VerticalAlignment = VerticalAlignment.Center,
        };

    public static Border Card(IBrush colour) =>
        new()
        {
            Width = 10,
            Height = 14,
            CornerRadius = new CornerRadius(2),
            Background = colour,
            VerticalAlignment = VerticalAlignment.Center,
        };

    public static GameIcon Change =>
        new()
        {
            Icon = "SwapHorizontal",
            Size = 16,
            Foreground = Paint.T3,
            VerticalAlignment = VerticalAlignment.Center,
        };

    public static GameIcon Miss =>
        new()
        {
            Icon = "Close",
            Size = 16,
            Foreground = Paint.Neg,
            VerticalAlignment = VerticalAlignment.Center,
        };

    public static GameIcon Injury =>
        new()
        {
            Icon = "MedicalBag",
            Size = 16,
            Foreground = Paint.Neg,
            VerticalAlignment = VerticalAlignment.Center,
        };

    /// <summary>What one man did: his goals and passes, then his cards and his injury.</summary>
    public static IEnumerable<Control> Of(Fixture fixture, int player)
    {
        foreach (var goal in fixture.goal.Where(goal => goal.playerid == player))
            yield return Named(
                Goal(goal.type == Constants.CONST_GOALTYPE_OWNGOAL),
                goal.type == Constants.CONST_GOALTYPE_OWNGOAL ? "player-own-goals" : "event-goal"
            );
        foreach (var _ in fixture.assist.Where(pass => pass.playerid == player))
            yield return Named(Assist, "event-assist");
        if (fixture.countYellowForPlayer(player) > 0)
            yield return Named(Card(Paint.Gold), "event-yellow");
        if (fixture.WasPlayerSentOff(player))
            yield return Named(Card(Paint.Neg), "event-sent-off");
        if (fixture.injury.Find(hurt => hurt.playerid == player) is { } injury)
            yield return Named(Injury, MatchEvent.NameOf(fixture, injury));
    }

    private static Control Named(Control mark, TextKey key)
    {
        ToolTip.SetTip(mark, Translation.GetText(key));
        return mark;
    }
}
