namespace Zor.World;

/// <summary>A title that the user has won, for the dialog that celebrates it.</summary>
/// <param name="Prize">The prize money; 0 where there is none.</param>
/// <param name="NextLeague">The league into which the club goes up with it; 0 for none.</param>
public sealed record CompetitionWin(CompetitionType Type, int CompetitionID, int Prize, int NextLeague = 0)
{
    /// <summary>Opens that dialog, except while the calendar runs unattended.</summary>
    public void Celebrate()
    {
        if (!App.DEBUG_TOOLS_PROCESSING)
            Shell.Current.ShowModal(GameModal.CompetitionWinners, this);
    }
}
