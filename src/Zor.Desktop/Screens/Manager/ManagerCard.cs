using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The user's manager on the colour of his club: his name, his title, and his way to the next level.</summary>
public sealed class ManagerCard : Border
{
    public ManagerCard(bool compact, Action changed)
    {
        Node.SetId(this, "ManagerCard");
        Classes.Add("panel");
        var profile = UserManagerProfileController.GetUserManagerProfileCurrent();
        var rename = new Button
        {
            Classes = { "icon", "small" },
            Content = new GameIcon { Icon = "PencilOutline", Size = 16 },
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(compact ? 8 : 12),
        }.Id("EditNameBtn");
        AutomationProperties.SetName(rename, Translation.GetText("change-name"));
        rename.OnPress(() => UserProfileCreateModal.Open(startGame: false, changed));

        var name = Pose.Text(ManagerList.GetName(0), compact ? "heading" : "title", "clubOn", "name");
        name.Margin = new Thickness(0, 0, 24, 0);
        string type = UserManagerProfileController.GetManagerTypeName(),
            badge = UserManagerReputation.GetCurrentBadgeName();
        var words = Pose.Column(
            compact ? 2 : 6,
            name,
            Pose.Label(profile.CurManagerBadge == ManagerBadge.None || type == "" ? badge : Written.Named(badge, type), "clubOn")
        );
        if (!compact && profile.CurManagerBadge != ManagerBadge.None)
            words.Children.Add(
                new Picture(RankRecipe.Of(profile.CurManagerBadge), 84)
                {
                    HorizontalAlignment = HorizontalAlignment.Left,
                    Margin = new Thickness(0, 12, 0, 0),
                }
            );
        (words.VerticalAlignment, words.Margin) = (VerticalAlignment.Center, new Thickness(0, 0, 12, 0));
        var face = new Picture(Looks.User(), compact ? 104 : 236) { VerticalAlignment = VerticalAlignment.Bottom };
        var look = Pose.Button(Translation.GetText("manager-change-look"), "small").Id("EditManagerBtn");
        look.HorizontalAlignment = HorizontalAlignment.Left;
        look.Margin = new Thickness(0, compact ? 2 : 8, 0, 0);
        UI.GetInstance().Link(look, Constants.MANAGER_CREATION_SCREEN);
        words.Children.Add(look);
        var picture = new Panel
        {
            Height = compact ? 104 : 252,
            Children =
            {
                PitchLines.OfClub(),
                new DockPanel { HorizontalSpacing = compact ? 8 : 16, Children = { face, words } },
                rename,
            },
        };
        var way = ManagerXPSlider.Now();
        way.Margin = compact ? new Thickness(12, 2, 12, 8) : new Thickness(20, 8, 20, 18);
        Child = Pose.Column(0, picture, way);
    }
}
