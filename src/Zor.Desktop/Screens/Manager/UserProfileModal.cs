using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The user's manager in all his careers: what he has learned, how he has fared, and every trophy of his clubs.</summary>
public class UserProfileModal : Border
{
    private static readonly ModalRow Row = new("Modals/GlobalManagerModal");

    private static readonly (TextKey Name, Func<UserProfileModal, bool, Control> Draw)[] Sections =
    [
        ("overview", (modal, compact) => new TraitGrid(compact, modal.Draw)),
        ("stats", (_, compact) => Careers(compact)),
        (
            "trophies",
            (_, compact) =>
                new TrophyCabinet(WonTrophy.Of(UserManagerProfileController.GetUserManagerProfileCurrent().TrophiesEarned, Winner), compact)
        ),
    ];

    /// <summary>The dialog opens at the results of all careers, which no other page shows.</summary>
    private int section = 1;

    public static void Open() => ModalController.Instance.Show<UserProfileModal>(Row).Draw();

    /// <summary>Opens the dialog from the first page. The clubs' names need the world, so it is loaded first.</summary>
    public static async Task OpenWithWorld()
    {
        if (Game.instance is { g_ClubData.Count: > 0 } || await ClubPickerScreen.LoadWorld())
            Open();
    }

    /// <summary>Draws the whole dialog, also again after a purchase.</summary>
    private void Draw()
    {
        bool compact = Stage.GetCompact(this);
        var profile = UserManagerProfileController.GetUserManagerProfileCurrent();
        var close = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = "Close", Size = 18 },
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("CloseBtn");
        AutomationProperties.SetName(close, Translation.GetText("close"));
        close.OnPress(ModalController.Instance.CloseModal);
        double badge = compact ? 40 : 64;
        var name = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                Pose.Text(ManagerList.GetName(ManagerController.UserManagerID), compact ? "heading" : "title", "name"),
                Pose.Text(
                    Written.List([
                        UserManagerReputation.GetCurrentBadgeName(),
                        Translation.GetText("level-number", ("Level", profile.ManagerLevel.ToString(AppState.Culture))),
                    ]),
                    "small",
                    "t2"
                ),
                Pose.Text(Origin(), "small", "t2"),
            },
        };
        var body = new Decorator { Child = Sections[section].Draw(this, compact) };
        var tabs = new Tabs
        {
            Height = compact ? 44 : 60,
            Margin = new Thickness(compact ? 16 : 32, 0),
            ItemsSource = Sections.Select(section => Translation.GetText(section.Name)).ToArray(),
            SelectedIndex = section,
        }.Id("NavBar");
        tabs.SelectionChanged += (_, _) =>
        {
            section = tabs.SelectedIndex;
            body.Child = Sections[section].Draw(this, compact);
        };
        var head = new DockPanel
        {
            HorizontalSpacing = 16,
            [DockPanel.DockProperty] = Dock.Top,
            Children = { close, new Picture(RankRecipe.Of(profile.CurManagerBadge), badge), name, tabs },
        };
        AutomationProperties.SetName(this, Translation.GetText("manager"));
        Padding = new Thickness(FrameSizes.Of(compact).Margin);
        Child = new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { head, body } };
    }

    /// <summary>The manager's date of birth and, in an open career, his nationality.</summary>
    private static string Origin()
    {
        string born = Translation.GetText("born-in", ("Date", TimeDateHelpers.Write(DateOfBirth.GetSelectedDate(), "MMMM yyyy")));
        return Save.SaveSlotLoaded
            ? Written.List([CountryData.GetNationality(Game.GetInstance().managerCreationSaveData.NationalityID), born])
            : born;
    }

    /// <summary>The club that won a trophy. A club that the user has founded had the id of another one, so the season decides.</summary>
    private static ClubLook Winner(short club, string season) =>
        UserManagerProfileController
            .GetAllCareerEntries()
            .Find(job => job.ClubID == club && job.Founded != null && job.seasonHistory.ContainsKey(season))
            is { } founded
            ? CareerSeason.ClubOf(founded)
            : Looks.Club(club);

    private static Grid Careers(bool compact)
    {
        var seasons = CareerSeason.Of(UserManagerProfileController.GetAllCareerEntries(), (_, season) => season.TrophiesWon);
        var table = new Border
        {
            Classes = { "panel" },
            Child = CareerSeason.Table(seasons, compact),
            [Grid.ColumnProperty] = 1,
        };
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "304,*" : "440,*"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                new ResultsPanel(Translation.GetText("all-careers"), UserManagerProfileController.GetAllSeasonsStats(), compact),
                table,
            },
        };
    }
}
