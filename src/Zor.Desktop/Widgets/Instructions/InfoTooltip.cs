using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The small button beside a team instruction that explains its options.</summary>
public class InfoTooltip : Button
{
    public InfoTooltip()
    {
        Classes.AddRange(["icon", "small", "quiet"]);
        Content = new GameIcon { Icon = "InformationOutline", Size = 18 };
        Avalonia.Automation.AutomationProperties.SetName(this, Translation.GetText("explain"));
        this.OnPress(() =>
            InfoTooltipDisplay.Instance.OpenTooltip(
                Parent!.Node<TextBlock>("ContentTextGray").Text ?? "",
                InstructionDescriptionStrings.GetDescriptionKey(myType)
            )
        );
    }

    public InstructionType myType { get; set; }

    protected override Type StyleKeyOverride => typeof(Button);
}
