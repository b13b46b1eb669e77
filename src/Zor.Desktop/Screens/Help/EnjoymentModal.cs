namespace Zor.Desktop;

/// <summary>Asks the user a single time, after some weeks of play, whether he likes the game, and what could be better if he does not.</summary>
public static class EnjoymentModal
{
    private const int Matches = 15;
    private const string Asked = "TotalMatchPlayedReview";

    private static readonly ModalRow Row = new("Modals/PlainModal") { Name = "EnjoyModal" };

    /// <returns>Whether the question was asked.</returns>
    public static bool LaunchIfRequired()
    {
        if (Settings.GetInt(Constants.PREFS_GAMES_PLAYED) < Matches || Settings.HasKey(Asked))
            return false;
        Settings.SetInt(Asked, 1);
        Poster.Open(
            Row,
            Translation.GetText("enjoying-game"),
            Translation.GetText("enjoying-game-text"),
            new TrophyRecipe(TrophyKind.International, 1),
            Poster.Buttons(
                (Translation.GetText("not-quite"), "No", BugReportModal.Show),
                (Translation.GetText("yes"), "Yes", () => Helpers.ShowToast(Translation.GetText("enjoying-thanks"), ToastKind.Good))
            )
        );
        return true;
    }
}
