namespace Zor.Desktop;

/// <remarks>The window shows either the user's club or his national team.</remarks>
public sealed partial class UI
{
    public event Action<GameMode>? OnGameModeSwitched;

    private static readonly Constants.ScreenGroup[] OfClub =
    [
        Constants.ScreenGroup.Home,
        Constants.ScreenGroup.Squad,
        Constants.ScreenGroup.Manager,
        Constants.ScreenGroup.YouthAcademy,
        Constants.ScreenGroup.Scouting,
        Constants.ScreenGroup.Training,
        Constants.ScreenGroup.ClubZone,
    ];

    /// <summary>The team that the window showed before it turned to the other by itself; null once the user has chosen one.</summary>
    private GameMode? interrupted;

    public static bool IsClubMode => Shell.Mode == GameMode.Club;

    public void SwitchMode(GameMode mode)
    {
        interrupted = null;
        if (Shell.Mode == mode)
            return;
        Shell.Mode = mode;
        OnGameModeSwitched?.Invoke(mode);
        ChangeScreen(HomeScreen, forceRedraw: true);
    }

    /// <summary>
    /// Opens a page that the user has not asked for. If it belongs to his other team, the next press of Continue brings the present team
    /// back.
    /// </summary>
    public void Interrupt(int screenID, object? opts = null)
    {
        interrupted ??= Shell.Mode;
        ChangeScreen(screenID, opts, forceRedraw: true);
    }

    /// <summary>Brings back the team that the user has chosen, once the match is over for which the other team came to the front.</summary>
    private void ComeBack()
    {
        var game = Game.GetInstance();
        if (
            interrupted is not { } mode
            || game.Matchday.FlowPosition is not (FlowPosition.Off or FlowPosition.Finish)
            || (IsClubMode ? game.ClubHasUnplayedMatchOnDate() : game.InternationalHasUnplayedMatchOnDate()) != null
        )
            return;
        // A user who was called to his country stays there for as long as its matches come first.
        if (mode == GameMode.Club && !IsClubMode && IsCountryNext)
            return;
        if (mode == GameMode.Club || IsCountryNext)
            SwitchMode(mode);
        interrupted = null;
    }

    /// <summary>
    /// Whether the country needs the user before his club plays, or may still do so. Otherwise he has nothing to do there. In summer, the
    /// club's next matches are not known yet, but come before those of a country that plays in no tournament now.
    /// </summary>
    private static bool IsCountryNext =>
        Game.CurrentUserManagedAssociation is { } country
        && (
            country.RequiresSquadSelection
            || country.Data!.MayStillGoOut
            || country.Data.NextFixure?.Time == NextOwnMatch && (country.Data.HasMatchesLeft || !IsReviewBefore(NextOwnMatch))
        );

    /// <summary>The page on which a career opens: the home page of the team that needs the user next.</summary>
    public static int FirstScreen =>
        Game.CurrentUserClub != null && IsCountryNext ? Constants.INTERNATIONAL_OVERVIEW_SCREEN : Constants.CLUB_OVERVIEW_SCREEN;

    private static DateTime NextOwnMatch => Game.GetInstance().g_season.Schedule.UnplayedScheduleDateForCustomer;

    /// <summary>Brings a team to the front when one of its pages opens. The page about the user himself belongs to neither team.</summary>
    private void FollowMode(int screenID)
    {
        if (screenID == Constants.MANAGER_SCREEN)
            return;
        var (isGrouped, group) = Constants.GetScreenGroup(screenID);
        var mode =
            isGrouped && OfClub.Contains(group) || screenID is Constants.END_OF_SEASON_SCREEN or Constants.CUP_DRAW_SCREEN ? GameMode.Club
            : isGrouped && group == Constants.ScreenGroup.InternationalHome
            || screenID is Constants.INTERNATIONAL_INBOX_SCREEN or Constants.INTERNATIONAL_MANAGER_SCREEN
                ? GameMode.International
            : Shell.Mode;
        if (mode == Shell.Mode || mode == GameMode.International && !Game.GetInstance().ManagesInternationalTeam)
            return;
        Shell.Mode = mode;
        OnGameModeSwitched?.Invoke(mode);
    }

    /// <summary>Shows the user's other team. He has asked for it, so no notice tells him.</summary>
    public void ToggleMode()
    {
        SwitchMode(IsClubMode ? GameMode.International : GameMode.Club);
        Frame.EndNotices();
    }
}
