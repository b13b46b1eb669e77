namespace Zor.Desktop;

/// <summary>What the scouts have found.</summary>
public sealed class ScoutReportGalleryPage() : CareerPage("Scout reports", Constants.SCOUT_REPORTS_SCREEN, 233)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("filter", () => ((Avalonia.Controls.Button)Node.Find("Filter")!).Press()),
            new(
                "profile",
                () =>
                    UI.GetInstance()
                        .ChangeScreen(
                            Constants.PLAYER_PROFILE_SCREEN,
                            new PlayerReport(
                                World
                                    .Scouting.GetReportedPlayers()
                                    .Find(report => Game.playerData(report.Found.playerid).RatingState == PlayerRatingState.INCREASING)
                                    .Found.playerid
                            ),
                            forceRedraw: true
                        )
            ),
        ];

    protected override object? Subject
    {
        get
        {
            SampleScouts.Report();
            return null;
        }
    }
}
