using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using static Zor.World.Training;

namespace Zor.Desktop;

/// <summary>A drill in the tray below the training pitch: what it does, and how good the training ground is for it.</summary>
public sealed class DrillTile : DragDropElement
{
    private readonly Border frame;

    public DrillTile(TrainingSession drill, bool compact)
    {
        TrainingDrillID = (int)drill;
        Focusable = true;
        FocusAdorner = null;
        var look = DrillLook.Of(drill);
        string name = GetSessionName(drill);
        var words = new StackPanel
        {
            Spacing = compact ? 0 : 2,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new Snug
                {
                    Child = new TextBlock { Classes = { "bold", "name" }, Text = name },
                },
                new Snug
                {
                    Child = new TextBlock
                    {
                        Classes = { "small", "t2", "name" },
                        Text =
                            compact && !DrillLook.IsForFitness(drill) ? Cultures.More(DrillLook.Percent(drill, 1)) : DrillLook.Gain(drill),
                    },
                },
            },
        };
        if (!DrillLook.IsForFitness(drill))
        {
            if (!compact)
                words.Children.Add(new TextBlock { Classes = { "small", "t3", "name" }, Text = DrillLook.Fitness(drill) });
            words.Children.Add(
                new StarRow
                {
                    Size = compact ? 10 : 13,
                    Stars = 2 * Facilities.GetUpgradeLevel(GetSessionConstant(drill)),
                    HorizontalAlignment = HorizontalAlignment.Left,
                }
            );
        }
        var icon = new GameIcon
        {
            Icon = look.Icon,
            Size = compact ? 20 : 30,
            Foreground = look.Colour,
            VerticalAlignment = VerticalAlignment.Center,
        };
        frame = new Border
        {
            Classes = { "raise", "tile" },
            Padding = new Thickness(compact ? 8 : 14, 0),
            Child = new DockPanel { HorizontalSpacing = compact ? 8 : 14, Children = { icon, words } },
        };
        Child = frame;
        ToolTip.SetTip(this, DrillLook.Describe(drill));
        AutomationProperties.SetName(this, name);
        this.Id(drill.ToString());
    }

    public TrainingSession Drill => (TrainingSession)TrainingDrillID;

    protected override void OnGotFocus(Avalonia.Input.FocusChangedEventArgs e)
    {
        base.OnGotFocus(e);
        frame.Classes.Set(
            "focus",
            e.NavigationMethod is Avalonia.Input.NavigationMethod.Tab or Avalonia.Input.NavigationMethod.Directional
        );
    }

    protected override void OnLostFocus(Avalonia.Input.FocusChangedEventArgs e)
    {
        base.OnLostFocus(e);
        frame.Classes.Set("focus", false);
    }
}
