using Avalonia.Controls;
using Avalonia.LogicalTree;

namespace Zor.Desktop;

/// <summary>The user's tactics for his next match, with each panel that can appear beside the pitch.</summary>
public sealed class TacticsGalleryPage() : CareerPage("Tactics", Constants.TACTICS_SCREEN, 208)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("takers", () => Turn(InstructionTab.Takers)),
            new("general", () => Turn(InstructionTab.General)),
            new("attack", () => Turn(InstructionTab.Attack)),
            new("defence", () => Turn(InstructionTab.Defence)),
            new("roles", () => Press("RolesButton")),
            new("saved formations", ShowSaved),
            new("explanation", Explain),
        ];

    private static void Turn(InstructionTab tab) => ((Tabs)UI.GetInstance().Frame.FindShown("InstructionTabs")!).SelectedIndex = (int)tab;

    private static void ShowSaved()
    {
        Press("SaveFormation");
        if (UI.GetInstance().Frame.FindShown($"Load{FormationData.CustomFormationID1}") == null)
            Press($"Save{FormationData.CustomFormationID1}");
    }

    private static void Explain()
    {
        Turn(InstructionTab.General);
        UI.GetInstance().Frame.GetLogicalDescendants().OfType<InfoTooltip>().First().Press();
    }

    private static void Press(string id) => ((Button)UI.GetInstance().Frame.FindShown(id)!).Press();
}
