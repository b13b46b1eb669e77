using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Any two clubs meet in a final, now and outside the calendar; what was kept of such matches is watched again, and the zones of roles are changed.</summary>
public sealed class FinalTab : DeveloperTab
{
    public override string Name => "Match";

    public override Control Draw()
    {
        short own = World.Game.GetCurrentUserClubID();
        var home = new ClubCascade("Home", own);
        var away = new ClubCascade(
            "Away",
            World.Game.clubData(own)?.League.ClubIDs.Select(id => (short)id).FirstOrDefault(id => id != own) ?? 0
        );
        // The last of them is a side's own, which it has without being told.
        string[] ways =
        [
            "In its own way",
            .. TacticsPresetController.InitPresetInstructions(new()).SkipLast(1).Select(way => Translation.GetText(way.PresetNameKey)),
        ];
        var (homeWay, awayWay) = (Choice("How the home side begins", ways), Choice("How the away side begins", ways));
        var final = Pose.Box(
            "Two clubs meet",
            home,
            homeWay,
            away,
            awayWay,
            Do(
                "Kick off",
                () =>
                {
                    if (home.ClubID == away.ClubID)
                        Say("A club cannot play against itself", ToastKind.Bad);
                    else
                        MatchStandalone.Play(home.ClubID, away.ClubID, WayOf(homeWay), WayOf(awayWay));
                }
            )
        );
        return Page([final, Pose.Box("Where a role ranges", new ZoneEditor())], [Recordings()]);
    }

    private static int? WayOf(ChoiceBox choice) => choice.SelectedIndex > 0 ? choice.SelectedIndex - 1 : null;

    private static Border Recordings()
    {
        var shown = new Panel { Height = 420 };
        var names = MatchRecordings.Names;
        if (names.Count == 0)
            return Pose.Box("Recordings", Pose.Text("Press \"Record\" in the developer's panel of a match.", "t2", "wrap"));
        var choice = Choice("Recording", names, 0, at => Show(names[at]));
        Show(names[0]);
        return Pose.Box("Recordings", choice, shown);

        void Show(string name)
        {
            shown.Children.Clear();
            try
            {
                shown.Children.Add(new RecordingView(MatchRecordings.Open(name)));
            }
            catch (Exception fault) when (fault is IOException or InvalidDataException or UnauthorizedAccessException)
            {
                shown.Children.Add(Pose.Text(fault.Message, "t2", "wrap"));
            }
        }
    }
}
