using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The badge of the user's other team, which a press brings to the front: his country while he looks after his club, and the other way
/// round. A user who leads no country learns here how to get one.
/// </summary>
public sealed class ModeButton : Button
{
    private readonly UI hub;
    private readonly Picture badge = new() { VerticalAlignment = VerticalAlignment.Center };
    private readonly GameIcon flag = new()
    {
        Icon = "FlagOutline",
        Size = 22,
        VerticalAlignment = VerticalAlignment.Center,
    };

    public ModeButton(UI hub, bool compact)
    {
        this.hub = hub;
        Classes.Add("bare");
        Padding = new Thickness(compact ? 6 : 12, 0);
        VerticalAlignment = VerticalAlignment.Stretch;
        (badge.Width, badge.Height) = compact ? (28, 28) : (34, 34);
        Content = new Panel { Children = { badge, flag } };
        Node.SetId(this, "SwitchMode");
        this.OnPress(() => hub.WhenFree(Press));
    }

    protected override Type StyleKeyOverride => typeof(Button);

    public void Refresh()
    {
        var game = Game.GetInstance();
        bool leads = game.ManagesInternationalTeam;
        flag.IsVisible = !leads;
        badge.IsVisible = leads;
        string tip = Translation.GetText("int-management");
        if (leads)
        {
            var other = UI.IsClubMode ? Looks.Nation(game.CurrentManagedAssociationId) : Looks.Club(Game.GetCurrentUserClubID());
            bool isOut = !UI.IsClubMode && Game.CurrentUserClub == null;
            badge.Recipe = isOut ? new PlaceholderRecipe(PlaceholderKind.Person) : other.Badge;
            tip = Translation.GetText("switch-to-team", ("Team", isOut ? Translation.GetText("without-club") : other.Name));
        }
        Tag = UI.IsClubMode;
        AutomationProperties.SetName(this, tip);
        ToolTip.SetTip(this, tip);
    }

    private void Press()
    {
        if (Game.GetInstance().ManagesInternationalTeam)
            hub.ToggleMode();
        else
            hub.ChangeScreen(Constants.INTERNATIONAL_COMP_OVERVIEW);
    }
}
