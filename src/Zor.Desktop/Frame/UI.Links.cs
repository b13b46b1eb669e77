using Avalonia.Controls;

namespace Zor.Desktop;

/// <remarks>Where presses lead. A link to a page that does not exist is no link.</remarks>
public sealed partial class UI
{
    /// <summary>Makes a button open a page; without that page the button lies there as a picture, or goes when told so.</summary>
    public void Link(Button button, int screenID, object? opts = null, bool hides = false)
    {
        bool exists = Registry.Has(screenID);
        button.OnPress(exists ? () => ChangeScreen(screenID, opts, forceRedraw: opts != null) : null);
        (button.IsHitTestVisible, button.Focusable) = (exists, exists);
        if (hides)
            button.IsVisible = exists;
    }

    /// <summary>The user's own club leads to his squad.</summary>
    public void LinkToClub(Button button, int clubID)
    {
        if (clubID == Game.GetCurrentUserClubID())
            Link(button, Constants.SQUAD_LIST_SCREEN);
        else
            Link(button, Constants.UNMANAGED_OVERVIEW_SCREEN, (short)clubID);
    }

    public void LinkToPlayer(Button button, int playerID) => Link(button, Constants.PLAYER_PROFILE_SCREEN, playerID);

    public void LinkToMatch(Button button, Fixture fixture)
    {
        if (fixture.IsPlayed)
            Link(button, Constants.MATCH_REPORT_SCREEN, fixture);
        else
            LinkToClub(button, fixture.OpponentId(Game.GetCurrentUserClubID()));
    }
}
