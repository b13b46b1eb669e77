using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The buttons for a pause and for the speed of the match.</summary>
public sealed class SpeedBar : Border
{
    private readonly SeController match;
    private readonly GameIcon mark = new() { Size = 22 };
    private readonly Button pause;
    private readonly List<Button> speeds = [];

    public SpeedBar(SeController match, bool compact, params Control[] more)
    {
        this.match = match;
        double height = compact ? 36 : 44;
        Classes.Add("overScene");
        (HorizontalAlignment, VerticalAlignment, Padding) = (HorizontalAlignment.Right, VerticalAlignment.Bottom, new Thickness(12));
        pause = new Button
        {
            Classes = { "icon" },
            Width = compact ? 44 : 52,
            Height = height,
            Content = mark,
        }.Id("PauseBtn");
        pause.OnPress(TogglePause);
        var row = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 4,
            Children =
            {
                pause,
                new Panel { Width = 4 },
            },
        };
        foreach (var (level, speed) in SeController.matchSpeeds.Index())
        {
            var button = new Button
            {
                Width = compact ? 42 : 52,
                Height = height,
                Padding = default,
                Content = speed.ToString("0", CultureInfo.InvariantCulture) + "×",
            }.Id($"Speed{level}");
            button.OnPress(() => SetSpeed(level));
            speeds.Add(button);
            row.Children.Add(button);
        }
        if (more.Length > 0)
            row.Children.Add(new Panel { Width = 4 });
        row.Children.AddRange(more);
        Child = row;
        Refresh();
    }

    public void TogglePause()
    {
        if (match.IsMatchPaused)
            match.UnPauseGame();
        else
            match.PauseGame();
        Refresh();
    }

    public void SetSpeed(int level)
    {
        match.SetSpeed(level);
        match.UnPauseGame();
        Refresh();
    }

    public void Refresh()
    {
        mark.Icon = match.IsMatchPaused ? "Play" : "Pause";
        Avalonia.Automation.AutomationProperties.SetName(pause, Translation.GetText(match.IsMatchPaused ? "match-resume" : "match-pause"));
        for (int level = 0; level < speeds.Count; level++)
            speeds[level].Classes.Set("chosen", level == match.SpeedLevel && !match.InFastMode);
    }
}
