using System.Globalization;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <remarks>Shows one event at a time, with all players where they were at that moment.</remarks>
public sealed partial class AnalysisSheet
{
    private const double ManSize = 30;

    private readonly Canvas men = new() { FlowDirection = FlowDirection.LeftToRight };
    private readonly GameObjectPool<Border> spots = new(() =>
        new Border
        {
            Width = ManSize,
            Height = ManSize,
            CornerRadius = new CornerRadius(ManSize / 2),
            BorderThickness = new Thickness(2),
            Child = new TextBlock
            {
                Classes = { "small", "bold" },
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Center,
            },
        }
    );

    private StackPanel Steps(List<StatsMark> all)
    {
        string text = Translation.GetText("all");
        if (choices.Event >= 0)
        {
            var one = all[choices.Event];
            string minute = ((int)match.Controller.match.simTimeToMatchTime(one.source!.Time) / 60 + 1).ToString(
                CultureInfo.InvariantCulture
            );
            text = $"{StatsColours.Name(one.kind)} {choices.Event + 1}/{all.Count}  {minute}′ {events.GetSurname(Side, one.player)}";
        }
        return Pose.Row(4, Step("ChevronLeft", "previous", -1), Step("ChevronRight", "next", 1), Text());

        TextBlock Text()
        {
            var block = Pose.Text(text, "bold");
            (block.VerticalAlignment, block.Margin) = (VerticalAlignment.Center, new Thickness(6, 0));
            return block;
        }

        // Before the first event and after the last one, all events are shown.
        Button Step(string icon, TextKey key, int way)
        {
            var button = new Button
            {
                Classes = { "small" },
                Padding = new Thickness(6, 0),
                Content = new GameIcon { Icon = icon, Size = 18 },
            }.Id($"Event{icon}");
            AutomationProperties.SetName(button, Translation.GetText(key));
            button.OnPress(() =>
            {
                choices.Event = (choices.Event + 1 + way + all.Count + 1) % (all.Count + 1) - 1;
                Refresh();
            });
            return button;
        }
    }

    /// <summary>Shows the players of both sides by their numbers, where they were at an event.</summary>
    private void ShowMen(StatsMark? shown)
    {
        men.Children.Clear();
        spots.FreeAllObjects();
        if (shown is not { } one)
            return;
        foreach (var (side, number, place) in one.source!.Men)
        {
            var paint = PaintOf(side);
            var spot = spots.GetFreeObject();
            bool isHis = side == Side && number == one.player;
            // The player whose event it is stands in front of those around him.
            (spot.Background, spot.BorderBrush, spot.ZIndex) = (paint.Fill, isHis ? Paint.Bib : Paint.Ink, isHis ? 1 : 0);
            var label = (TextBlock)spot.Child!;
            (label.Text, label.Foreground) = (
                match.Controller.match.fixtureInfo.Side(side).players[number]!.number.ToString(CultureInfo.InvariantCulture),
                paint.On
            );
            ToolTip.SetTip(spot, events.IndexToPlayerName(side, number));
            var at = marks.Frame.At(place);
            Canvas.SetLeft(spot, at.X - ManSize / 2);
            Canvas.SetTop(spot, at.Y - ManSize / 2);
            men.Children.Add(spot);
        }
    }
}
