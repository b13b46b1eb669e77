using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Any two clubs meet in a final, now and outside the calendar.</summary>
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
        return Page(
            [
                Pose.Box(
                    "Play a final",
                    home,
                    away,
                    Do(
                        "Kick off",
                        () =>
                        {
                            if (home.ClubID == away.ClubID)
                                Say("A club cannot play against itself", ToastKind.Bad);
                            else
                                MatchStandalone.Play(home.ClubID, away.ClubID);
                        }
                    )
                ),
            ],
            []
        );
    }
}
