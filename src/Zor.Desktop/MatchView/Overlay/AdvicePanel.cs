using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The remarks of the assistant, one at a time, with buttons for what can be done about them.</summary>
public sealed class AdvicePanel : Border
{
    private readonly AssistantManager_UI2 advice;
    private readonly GameIcon mood = new() { Size = 18, VerticalAlignment = VerticalAlignment.Center };
    private readonly TextBlock time = new() { Classes = { "small", "t3" }, VerticalAlignment = VerticalAlignment.Center };
    private readonly TextBlock counter = new()
    {
        Classes = { "small", "bold", "t2" },
        MinWidth = 32,
        TextAlignment = TextAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TextBlock words = new TextBlock { Classes = { "wrap" } }.Id("Advice");
    private readonly StackPanel buttons = new() { Orientation = Orientation.Horizontal, Spacing = 8 };
    private readonly Button previous,
        next;
    private (AssistantManagerAction?, int) drawn;

    /// <param name="moved">Called when the user has turned to another remark.</param>
    public AdvicePanel(AssistantManager assistant, bool compact, Action moved)
    {
        advice = assistant.Advice;
        Classes.Add("overScene");
        (Width, Padding, IsVisible) = (compact ? 320 : 400, new Thickness(compact ? 14 : 18, compact ? 10 : 14), false);
        (HorizontalAlignment, VerticalAlignment) = (HorizontalAlignment.Right, VerticalAlignment.Bottom);
        words.FontSize = compact ? 14 : 16;
        previous = Small("ChevronLeft", "previous", advice.OnPreviousShoutClick);
        next = Small("ChevronRight", "next", advice.OnNextShoutClick);
        var turn = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Children = { previous, counter, next, Small("Close", "am-dismiss", advice.DismissAdvice) },
            [DockPanel.DockProperty] = Dock.Right,
        };
        var title = Pose.Text(Translation.GetText("menu-assistantManager"), "panelTitle");
        title.VerticalAlignment = VerticalAlignment.Center;
        Child = new StackPanel
        {
            Spacing = compact ? 6 : 10,
            Children =
            {
                new DockPanel { Children = { turn, Pose.Row(8, mood, title, time) } },
                words,
                buttons,
            },
        };
        Refresh();

        Button Small(string icon, TextKey key, Action press)
        {
            var button = new Button
            {
                Classes = { "quiet", "small" },
                Width = 28,
                Height = 28,
                Padding = default,
                Content = new GameIcon { Icon = icon, Size = 18 },
            }.Id(icon == "Close" ? "DismissAdvice" : $"Advice{icon}");
            string name = Translation.GetText(key);
            AutomationProperties.SetName(button, name);
            ToolTip.SetTip(button, name);
            button.OnPress(() =>
            {
                press();
                moved();
                Refresh();
            });
            return button;
        }
    }

    /// <summary>Shows the present remark, if there is one.</summary>
    /// <param name="hasRoom">Whether nothing else needs the place of the panel.</param>
    /// <param name="areTacticsOpen">Whether the user can do now what the assistant advises.</param>
    public void Refresh(bool hasRoom = true, bool areTacticsOpen = true)
    {
        buttons.IsEnabled = areTacticsOpen;
        advice.Hold(IsPointerOver);
        IsVisible = hasRoom && advice.Shown != null;
        var now = (advice.Shown, advice.actionsShowing.Count);
        if (now == drawn)
            return;
        drawn = now;
        if (advice.Shown is not { } shown)
            return;
        (mood.Icon, mood.Foreground) = MoodOf(shown.ShoutMood);
        time.Text = AssistantManager_UI2.FormatTime(shown.TimeSuggested);
        counter.Text = advice.Counter;
        (previous.IsEnabled, next.IsEnabled) = (advice.HasPrevious, advice.HasNext);
        words.Text = shown.GetMessageToDisplay();
        buttons.Children.Clear();
        if (shown.HasPrimaryAction)
            buttons.Children.Add(Pose.Button(shown.primaryActionText, shown.PerformPrimaryAction, "small").Id("AdviceAction"));
        if (shown.HasSecondaryAction)
            buttons.Children.Add(Pose.Button(shown.secondaryActionText, shown.PerformSecondaryAction, "small").Id("AdviceSecondAction"));
    }

    private static (string Icon, IBrush Colour) MoodOf(Mood mood) =>
        mood switch
        {
            Mood.Happy => ("EmoticonHappyOutline", Paint.Pos),
            Mood.Angry => ("EmoticonAngryOutline", Paint.Neg),
            Mood.Surprised => ("EmoticonExcitedOutline", Paint.Warn),
            Mood.Advice => ("LightbulbOnOutline", Paint.Warn),
            _ => ("EmoticonNeutralOutline", Paint.T2),
        };
}
