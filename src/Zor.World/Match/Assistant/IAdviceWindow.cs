namespace Zor.World;

/// <summary>The pages that the assistant's buttons can open. The match view implements it.</summary>
public interface IAdviceWindow
{
    /// <summary>
    /// Pauses the match and opens the user's tactics, with a change already prepared if there is one. The user still has to confirm it.
    /// </summary>
    void OpenTactics(Action? prepare);

    /// <summary>Holds the match and draws a problem on a small pitch.</summary>
    void ShowIssue(PitchIssue issue);

    /// <summary>Pauses the match and shows the opponent's tactics.</summary>
    void ShowOpponent();
}
