using Avalonia.Automation;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The small button beside a team instruction that explains its options.</summary>
public class InfoTooltip : Button
{
    /// <param name="title">The name of the instruction on this page.</param>
    public InfoTooltip(InstructionType type, string title)
    {
        Classes.AddRange(["icon", "small", "quiet"]);
        // The button is higher than its line, so that it can easily be pressed.
        (Width, Height, Margin) = (32, 32, new Avalonia.Thickness(0, -4));
        VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center;
        Content = new GameIcon { Icon = "InformationOutline", Size = 16 };
        AutomationProperties.SetName(this, Translation.GetText("explain-instruction", ("Instruction", title)));
        this.OnPress(() => InfoTooltipDisplay.Instance.OpenTooltip(title, InstructionDescriptionStrings.GetDescriptionKey(type)));
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
