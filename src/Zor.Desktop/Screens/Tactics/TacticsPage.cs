using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The user's side for his next match.</summary>
[Screen(Constants.TACTICS_SCREEN, IsOfOwnClub = true)]
public sealed class TacticsPage : GamePage
{
    private readonly TacticsBoard board = new();

    /// <summary>While men of the side cannot play today, Continue means that others take their places.</summary>
    public override PageStep? NextStep =>
        Game.GetInstance() is { Matchday.FlowPosition: FlowPosition.Tactics } game
        && TacticsController.NextMatch?.Time == game.CurrentDate
        && TacticsController.Absent.Any()
            ? new(Translation.GetText("replace"), board.ReplaceAbsent)
            : null;

    protected override void OnOpened() => board.EndBoosts();

    protected override Control Draw(bool compact)
    {
        board.Draw(compact);
        return board;
    }
}
