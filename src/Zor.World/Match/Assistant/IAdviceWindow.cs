namespace Zor.World;

/// <summary>Where the assistant's buttons lead. Whoever shows the match answers for it.</summary>
public interface IAdviceWindow
{
    /// <summary>Holds the match and opens the user's side, on which a change can be prepared; he still has to confirm it.</summary>
    void OpenTactics(Action? prepare);

    /// <summary>Holds the match and draws a problem on a small pitch.</summary>
    void ShowIssue(PitchIssue issue);

    /// <summary>Holds the match and shows the opponent's side.</summary>
    void ShowOpponent();
}
