/*
 * Shows an English cup that has been decided, with scenes for its statistics and history.
 */
namespace Zor.Desktop;

/// <summary>A cup that is decided: its last rounds and its winner.</summary>
public sealed class CupGalleryPage() : CareerPage("Domestic cup", Constants.DOMESTICCUP_SCHEDULE_SCREEN, 216)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("statistics", () => UI.GetInstance().ChangeScreen(Constants.DOMESTICCUP_STATS_SCREEN)),
            new("history", () => UI.GetInstance().ChangeScreen(Constants.DOMESTICCUP_HISTORY_SCREEN)),
            new(
                "last season",
                () =>
                {
                    // The history screen must be open before its season box can be found.
                    // Choose(1) takes the second entry.
                    var hub = UI.GetInstance();
                    hub.ChangeScreen(Constants.DOMESTICCUP_HISTORY_SCREEN);
                    hub.Frame.Node<ChoiceBox>("SeasonChoice").Choose(1);
                }
            ),
        ];

    /// <summary>
    /// A cup counts as decided when one club is left in it and it has more than one round. Find
    /// takes the first match, or null if there is none.
    /// </summary>
    protected override object? Subject =>
        Association.GetAllCups(Association.EnglandID).Find(cup => cup is { NumRounds: > 1, InCup.Count: 1 });
}
