using System.Globalization;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Changes the open career at a press, so that a developer need not play for weeks to see what he has made. Its words are not translated.</summary>
[Screen(Constants.DEBUG_TOOLS_PANEL)]
public sealed class DebugTools : GamePage
{
    private const int TopLevel = 10;

    /// <summary>An injury that nobody is told the name of.</summary>
    private const int DebugInjury = 100;

    private static readonly (string Name, Facility Facility)[] Sites =
    [
        ("Training", Facility.Training),
        ("Youth", Facility.YouthAcademy),
        ("Scouting", Facility.Scouting),
        ("Club zone", Facility.ClubZone),
    ];

    private static Game Game => World.Game.GetInstance();

    protected override Control Draw(bool compact)
    {
        bool leads = Game.LedClubID > 0;
        var page = Pose.Page(
            leads ? [Results(), Final(), Money()] : [Results(), Final()],
            leads
                ? [Player(), Levels()]
                : [Pose.Box("No club", Pose.Text("Squad, money and facilities come back with the next job.", "t2", "wrap"))]
        );
        page.Margin = default;
        return new ScrollViewer { Content = page };
    }

    /// <summary>A player is out from today for so many days.</summary>
    public static void InjurePlayer(int playerID, int days)
    {
        Game.g_injuredPlayers.AddPlayerInjury(playerID, Game.CurrentDate, Game.CurrentDate.AddDays(days), DebugInjury);
        Helpers.ShowToast("(DEBUG) Player injured");
    }

    /// <summary>A player misses so many more matches of his league, or of one competition.</summary>
    public static void SuspendPlayer(int playerID, int matches, Competition? competition)
    {
        var bans = competition?.MatchBan ?? Game.g_association[World.Game.playerData(playerID).AssociationID].MatchBan;
        bans[playerID] = bans.GetValueOrDefault(playerID) + matches;
        Helpers.ShowToast(
            competition == null ? "(DEBUG) Player suspended from league" : $"(DEBUG) Player Suspended for {competition.Name}"
        );
    }

    private static Border Results() =>
        Pose.Box(
            "Results of the user",
            new StepBar(
                "Every match ends",
                ["as played", "won", "lost", "drawn"],
                (int)Game.debugForceResults,
                chosen => Game.debugForceResults = (Game.DebugForceResults)chosen
            )
        );

    private static Border Final()
    {
        short own = World.Game.GetCurrentUserClubID();
        var home = new ClubCascade("Home", own);
        var away = new ClubCascade("Away", Game.clubData(own)?.League.ClubIDs.Select(id => (short)id).FirstOrDefault(id => id != own) ?? 0);
        return Pose.Box(
            "Play a final",
            home,
            away,
            Do(
                "Kick off",
                () =>
                {
                    if (home.ClubID == away.ClubID)
                        Helpers.ShowToast("A club cannot play against itself", ToastKind.Bad);
                    else
                        MatchStandalone.Play(home.ClubID, away.ClubID);
                }
            )
        );
    }

    private static Border Money()
    {
        var amount = Number("50000000");
        return Pose.Box(
            "Club and job",
            Line(amount, Do("Pay into the club", () => Change(() => World.Game.CurrentUserClub!.Balance += Read(amount)))),
            Do(
                "Sack the user",
                () =>
                {
                    Game.LeaveManagedClub();
                    Hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN, forceRedraw: true);
                    SackedModal.Open();
                }
            )
        );
    }

    private static Border Player()
    {
        var squad = World.Game.CurrentUserClubData!.squad.playerData;
        var player = new ChoiceBox("Player", squad.Select(one => (ChoiceView)$"{one.ShortName}, {one.DisplayRating}"))
        {
            Width = double.NaN,
        };
        var days = Number("21");
        var matches = Number("3");
        var competitions = Game.g_competitions.Values.ToList();
        var where = new ChoiceBox("Competition", competitions.Select(one => (ChoiceView)one.Name).Prepend("his league"))
        {
            Width = double.NaN,
        };
        return Pose.Box(
            "Player",
            player,
            Line(days, Do("Injure him for so many days", () => Change(() => InjurePlayer(squad[player.SelectedIndex].Id, Read(days))))),
            where,
            Line(
                matches,
                Do(
                    "Ban him for so many matches",
                    () =>
                        Change(() =>
                            SuspendPlayer(
                                squad[player.SelectedIndex].Id,
                                Read(matches),
                                where.SelectedIndex > 0 ? competitions[where.SelectedIndex - 1] : null
                            )
                        )
                )
            )
        );
    }

    private Border Levels()
    {
        var levels = Game.CurrentFacilities.FacilityLevels;
        var rows = new List<Control>();
        foreach (var (name, facility) in Sites)
        {
            var level = Number($"{Facilities.GetFacilityLevel(facility)}");
            rows.Add(Line(level, Do($"Set {name}", () => Change(() => levels[facility] = Read(level)))));
        }
        rows.Add(
            Do(
                "All to the top",
                () =>
                    Change(() =>
                    {
                        foreach (var (_, facility) in Sites)
                            levels[facility] = TopLevel;
                        Redraw();
                    })
            )
        );
        return Pose.Box("Facilities", [.. rows]);
    }

    /// <summary>What depends on what has just changed is worked out anew.</summary>
    private static void Change(Action action)
    {
        action();
        Game.g_trainingManager.SetDrillsAvailable();
        Hub.Frame.Refresh();
    }

    private static Button Do(string name, Action action) => Pose.Button(name, () => Hub.WhenFree(action));

    private static NumberField Number(string text) =>
        new()
        {
            Text = text,
            Width = 140,
            MaxLength = 9,
        };

    private static int Read(TextBox field) => int.TryParse(field.Text, CultureInfo.InvariantCulture, out int number) ? number : 0;

    private static StackPanel Line(Control field, Control button) => Pose.Row(12, field, button);
}
