using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// Plays a final between any two clubs or the next match outside the calendar, replays recorded stretches of matches, and edits the zones
/// of the roles.
/// </summary>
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
        MatchStandalone? match = null;
        var tactics = new Panel { IsVisible = false };
        var final = Pose.Box(
            "Two clubs meet",
            home,
            away,
            Line(
                Do(
                    "Change their tactics",
                    () =>
                    {
                        if (Pick() is not { } picked)
                            return;
                        tactics.Children.Clear();
                        tactics.Children.Add(Pose.Box("Before the kick-off", new SidesEditor(picked)));
                        tactics.IsVisible = true;
                    }
                ),
                Do(
                    "Kick off",
                    () =>
                    {
                        var picked = Pick();
                        match = null;
                        picked?.KickOff();
                    }
                ),
                Do(
                    "Try the next match",
                    () =>
                    {
                        if (MatchStandalone.OfNext() is { } next)
                            next.KickOff();
                        else
                            Say("The club has no match ahead", ToastKind.Bad);
                    }
                )
            )
        );
        return Page([final, Pose.Box("Where a role ranges", new ZoneEditor())], [tactics, Recordings()]);

        // The match with its changed tactics is kept until the developer chooses other clubs.
        MatchStandalone? Pick()
        {
            if (home.ClubID == away.ClubID)
            {
                Say("A club cannot play against itself", ToastKind.Bad);
                return null;
            }
            return match = match?.Fixture.TeamIDs.SequenceEqual([home.ClubID, away.ClubID]) == true ? match : new(home.ClubID, away.ClubID);
        }
    }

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
