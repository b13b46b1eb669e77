namespace Zor.World;

/// <summary>A title or a promotion that the user has won, for the dialog that celebrates it.</summary>
/// <param name="Prize">The prize money; 0 where there is none.</param>
/// <param name="NextLeague">The league into which the club goes up with it; 0 for none.</param>
/// <param name="IsTitle">Whether there is a trophy for it. Who goes up without the title has none.</param>
public sealed record CompetitionWin(CompetitionType Type, int CompetitionID, int Prize, int NextLeague = 0, bool IsTitle = true)
{
    /// <summary>Opens that dialog, except while the calendar runs unattended.</summary>
    public void Celebrate()
    {
        if (!App.DEBUG_TOOLS_PROCESSING)
            Shell.Current.ShowModal(GameModal.CompetitionWinners, this);
    }
}
