using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The user's side for his next match.</summary>
[Screen(Constants.TACTICS_SCREEN, IsOfOwnClub = true)]
public sealed class TacticsPage : GamePage
{
    private readonly TacticsBoard board = new();

    protected override void OnOpened() => board.EndBoosts();

    protected override Control Draw(bool compact)
    {
        board.Draw(compact);
        return board;
    }
}
