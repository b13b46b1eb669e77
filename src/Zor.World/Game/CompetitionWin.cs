namespace Zor.World;

/// <summary>A title that the user has won, for the dialog that celebrates it.</summary>
/// <param name="Prize">The prize money; 0 where there is none.</param>
public sealed record CompetitionWin(CompetitionType Type, int CompetitionID, int Prize)
{
    /// <summary>Opens that dialog, except while the calendar runs unattended.</summary>
    public static void Celebrate(CompetitionType type, int competitionID, int prize)
    {
        if (!App.DEBUG_TOOLS_PROCESSING)
            Shell.Current.ShowModal(GameModal.CompetitionWinners, new CompetitionWin(type, competitionID, prize));
    }
}
