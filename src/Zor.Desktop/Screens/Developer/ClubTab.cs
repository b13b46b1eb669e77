using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Gives money to any club, and changes the user's players, his club's buildings and his job.</summary>
public sealed class ClubTab : DeveloperTab
{
    private const int TopLevel = 10;

    /// <summary>An injury without a name.</summary>
    private const int DebugInjury = 100;

    private static readonly (string Name, Facility Facility)[] sites =
    [
        ("Training", Facility.Training),
        ("Youth", Facility.YouthAcademy),
        ("Scouting", Facility.Scouting),
        ("Club zone", Facility.ClubZone),
    ];

    public override string Name => "Clubs";

    public override Control Draw() => Game.CurrentUserClub != null ? Page([Money(), Job()], [Player(), Levels()]) : Page([Money()], []);

    /// <summary>Injures a player from today for some days.</summary>
    public static void InjurePlayer(int playerID, int days)
    {
        Game.g_injuredPlayers.AddPlayerInjury(playerID, Game.CurrentDate, Game.CurrentDate.AddDays(days), DebugInjury);
        Say("(DEBUG) Player injured");
    }

    /// <summary>Suspends a player for some more matches of his league, or of one competition.</summary>
    public static void SuspendPlayer(int playerID, int matches, Competition? competition)
    {
        var bans = competition?.MatchBan ?? Game.g_association[World.Game.playerData(playerID).AssociationID].MatchBan;
        bans[playerID] = bans.GetValueOrDefault(playerID) + matches;
        Say(competition == null ? "(DEBUG) Player suspended from league" : $"(DEBUG) Player Suspended for {competition.Name}");
    }

    private static Border Money()
    {
        var club = new ClubCascade("Club", World.Game.GetCurrentUserClubID());
        var amount = Number("10000000");
        return Pose.Box("Money", club, Line(amount, Change("Give it to the club", () => Pay(club.ClubID, Read(amount)))));
    }

    /// <summary>Clubs that no user manages have a transfer budget and no balance.</summary>
    private static void Pay(short clubID, int amount)
    {
        var club = World.Game.clubData(clubID)!;
        bool isLed = Game.IsUserClub(clubID);
        if (isLed)
            World.Game.CurrentUserClub!.Balance += amount;
        else
            club.TransferBudget += amount;
        double now = isLed ? World.Game.CurrentUserClub!.Balance : club.TransferBudget;
        Say($"Cash added: {club.Name} now has {MonetaryHelpers.GetLongValueText((long)now, false)}");
    }

    private static Border Job() =>
        Pose.Box(
            "Job",
            Change(
                "Sack the user",
                () =>
                {
                    Game.LeaveManagedClub();
                    Hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN, forceRedraw: true);
                    SackedModal.Open();
                }
            )
        );

    private static Border Player()
    {
        var squad = UserSquad;
        var player = Choice("Player", squad.Select(one => $"{one.ShortName}, {one.DisplayRating}"));
        var days = Number("21");
        var matches = Number("3");
        var competitions = Game.g_competitions.Values.ToList();
        var where = Choice("Competition", competitions.Select(one => one.Name).Prepend("his league"));
        return Pose.Box(
            "Player",
            player,
            Line(days, Change("Injure him for so many days", () => InjurePlayer(squad[player.SelectedIndex].Id, Read(days)))),
            where,
            Line(
                matches,
                Change(
                    "Ban him for so many matches",
                    () =>
                        SuspendPlayer(
                            squad[player.SelectedIndex].Id,
                            Read(matches),
                            where.SelectedIndex > 0 ? competitions[where.SelectedIndex - 1] : null
                        )
                )
            )
        );
    }

    private static Border Levels()
    {
        var levels = Game.CurrentFacilities.FacilityLevels;
        var fields = sites.ToDictionary(site => site.Facility, site => Number($"{Facilities.GetFacilityLevel(site.Facility)}"));
        return Pose.Box(
            "Facilities",
            [
                .. sites.Select(site =>
                    Line(fields[site.Facility], Change($"Set {site.Name}", () => levels[site.Facility] = Read(fields[site.Facility])))
                ),
                Change(
                    "All to the top",
                    () =>
                    {
                        foreach (var (facility, field) in fields)
                        {
                            levels[facility] = TopLevel;
                            field.Text = $"{TopLevel}";
                        }
                    }
                ),
            ]
        );
    }
}
