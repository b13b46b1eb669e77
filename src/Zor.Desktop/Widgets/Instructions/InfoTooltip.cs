using Avalonia.Automation;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The small button beside a team instruction that explains its options.</summary>
public class InfoTooltip : Button
{
    /// <param name="title">What the instruction is called where the button stands.</param>
    public InfoTooltip(InstructionType type, string title)
    {
        Classes.AddRange(["icon", "small", "quiet"]);
        // Large enough to hit, in a line that is lower.
        (Width, Height, Margin) = (32, 32, new Avalonia.Thickness(0, -4));
        VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center;
        Content = new GameIcon { Icon = "InformationOutline", Size = 16 };
        AutomationProperties.SetName(this, Translation.GetText("explain-instruction", ("Instruction", title)));
        this.OnPress(() => InfoTooltipDisplay.Instance.OpenTooltip(title, InstructionDescriptionStrings.GetDescriptionKey(type)));
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
