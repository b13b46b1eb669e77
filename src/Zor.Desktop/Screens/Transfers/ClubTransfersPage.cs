using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The transfers of the user's club, or of another one.</summary>
[Screen(Constants.CLUB_TRANSFERS_SCREEN), Screen(Constants.UNMANAGED_TRANSFERS_SCREEN, IsAboutOne = true)]
public sealed class ClubTransfersPage : GamePage
{
    protected override Control Draw(bool compact) => new ClubTransfersPanel(SubjectTeam ?? Game.LastUserClub!.ClubID, compact);
}
