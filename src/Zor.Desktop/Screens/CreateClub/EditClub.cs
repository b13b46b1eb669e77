using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Leads from a career to the page where the user redesigns his own club, and back.</summary>
public static class EditClub
{
    /// <summary>Whether the user has founded the club that he manages in this career.</summary>
    public static bool IsPossible => Game.GetInstance().IsCreateClubSave && Game.CurrentUserClub != null;

    public static void Open(UI hub) =>
        hub.WhenFree(() =>
        {
            var club = Game.GetInstance().CurrentManagedClub.CacData.Copy();
            var design = new ClubDesign(club, isNew: false);
            CreateClubScreen.Show(design, () => Leave(hub, design), done => Keep(hub, done));
        });

    /// <summary>The small button in the corner of a panel that opens the design.</summary>
    public static Button Mark(UI hub)
    {
        string name = Translation.GetText("option-edit-club");
        var mark = new Button
        {
            Classes = { "icon", "small" },
            Content = new GameIcon { Icon = "ShieldEditOutline", Size = 20 },
            HorizontalAlignment = HorizontalAlignment.Left,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(8),
        }.Id("EditClub");
        AutomationProperties.SetName(mark, name);
        ToolTip.SetTip(mark, name);
        mark.OnPress(() => Open(hub));
        return mark;
    }

    private static void Keep(UI hub, ClubDesign design)
    {
        design.Club.BadgeName = ImageController.Instance.StoreCreateClubBadge(design.Look, design.Club.BadgeName);
        CreateClub.Redesign(design.Club);
        Return(hub);
        hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN, forceRedraw: true);
    }

    private static void Leave(UI hub, ClubDesign design)
    {
        if (design.HasBegun)
            ConfirmModal.AskToLoseChanges("option-edit-club", () => Return(hub));
        else
            Return(hub);
    }

    private static void Return(UI hub) => Stage.Current?.Page.Show(hub.Frame, from: -1);
}
