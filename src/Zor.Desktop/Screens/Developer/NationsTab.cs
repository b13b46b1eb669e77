using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Makes the user manage any national team, and injures or suspends its players.</summary>
public sealed class NationsTab : DeveloperTab
{
    private const int DebugInjury = 200;

    public override string Name => "Countries";

    public override Control Draw()
    {
        var teams = Game.g_InternationalTeam.Values.ToList();
        var team = Choice(
            "Country",
            teams.Select(one => one.Name),
            Math.Max(0, teams.FindIndex(one => one.AssociationID == Game.CurrentManagedAssociationId))
        );
        return Page(
            [Pose.Box("National team", team, Change("Lead it", () => Lead(teams[team.SelectedIndex].AssociationID)))],
            // No players can be called up between tournaments.
            Game.ManagesInternationalTeam && Game.CurrentManagedInternationalTeam is { Squad.playerData.Count: > 0 } own
                ? [Squad(own)]
                : []
        );
    }

    private static void Lead(short country)
    {
        if (Game.CurrentManagedAssociationId == country)
        {
            Say("Already managing selected Team");
            return;
        }
        ModalController.Instance.CloseAllModals();
        InternationalJobController.TakeInternationalJob(country);
        Hub.RedrawPage();
    }

    private static Border Squad(InternationalTeam team)
    {
        var squad = team.Squad.playerData;
        var player = Choice("Player", squad.Select(one => one.FullName));
        var (days, matches) = (Number("21"), Number("2"));
        return Pose.Box(
            $"Squad of {team.Name}",
            player,
            Line(
                days,
                Change(
                    "Injure him for so many days",
                    () =>
                    {
                        Game.g_injuredPlayers.AddPlayerInjury(
                            squad[player.SelectedIndex].Id,
                            Game.CurrentDate,
                            Game.CurrentDate.AddDays(Read(days)),
                            DebugInjury
                        );
                        Say("Added Injury");
                    }
                )
            ),
            Line(
                matches,
                Change(
                    "Ban him for so many matches",
                    () =>
                    {
                        if (team.TournamentAhead is not { } competition)
                        {
                            Say("No international comp exists to apply ban", ToastKind.Bad);
                            return;
                        }
                        competition.Suspensions.AddBan(squad[player.SelectedIndex].Id, Read(matches));
                        Say("Added ban");
                    }
                )
            )
        );
    }
}
