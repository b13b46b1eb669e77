using Avalonia.Automation;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The question mark that explains the open page or dialog.</summary>
public sealed class ToolTipButton : Button
{
    public ToolTipButton(Action explain)
    {
        Node.SetId(this, "ToolTip");
        Classes.AddRange(["icon", "small", "quiet"]);
        VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center;
        Content = new GameIcon { Icon = "HelpCircleOutline", Size = 20 };
        AutomationProperties.SetName(this, Translation.GetText("explain-page"));
        this.OnPress(explain);
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
