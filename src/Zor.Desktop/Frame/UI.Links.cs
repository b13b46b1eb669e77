using Avalonia.Controls;

namespace Zor.Desktop;

/// <remarks>Where presses lead. Nothing leads to a page that does not exist.</remarks>
public sealed partial class UI
{
    /// <summary>Makes a button open a page. If there is no such page, the button can't be pressed, and is hidden on request.</summary>
    public void Link(Button button, int screenID, object? opts = null, bool hides = false)
    {
        bool exists = Registry.Has(screenID);
        button.OnPress(exists ? () => ChangeScreen(screenID, opts, forceRedraw: opts != null) : null);
        (button.IsHitTestVisible, button.Focusable) = (exists, exists);
        if (hides)
            button.IsVisible = exists;
    }

    /// <summary>Makes a button open the page of a club. For the user's own club, that is his squad.</summary>
    public void LinkToClub(Button button, int clubID)
    {
        var (screen, opts) = PageOfClub(clubID);
        Link(button, screen, opts);
    }

    /// <summary>Opens the page of a club, or the user's squad for his own.</summary>
    public void OpenClub(int clubID)
    {
        var (screen, opts) = PageOfClub(clubID);
        TryOpen(screen, opts);
    }

    /// <summary>Opens a page if it exists.</summary>
    public void TryOpen(int screenID, object? opts)
    {
        if (Registry.Has(screenID))
            ChangeScreen(screenID, opts, forceRedraw: opts != null);
    }

    /// <summary>Opens the page of a cup. Cups that begin with groups have theirs among the continental competitions.</summary>
    public void OpenCup(Cup? cup)
    {
        if (cup != null && CompetitionRules.OfCup(cup.CupDataID) is { } groups)
            TryOpen(Constants.CONTINENTALCUP_TABLE_SCREEN, (int)groups.ID);
        else
            TryOpen(Constants.DOMESTICCUP_SCHEDULE_SCREEN, cup);
    }

    /// <summary>Makes a button open the page of a competition. Friendlies have none.</summary>
    public void LinkToCompetition(Button button, CompetitionType type, int competitionID)
    {
        Action? open = type switch
        {
            CompetitionType.League or CompetitionType.PromotionPlayoff or CompetitionType.RelegationPlayoff => () =>
                TryOpen(Constants.LEAGUE_TABLE_SCREEN, competitionID),
            CompetitionType.Cup => () => OpenCup(Game.GetInstance().g_season.Cups.Find(cup => cup.CupDataID == competitionID)),
            CompetitionType.Continental => () => TryOpen(Constants.CONTINENTALCUP_TABLE_SCREEN, competitionID),
            CompetitionType.International => () => TryOpen(Constants.INTERNATIONALCUP_TABLE_SCREEN, competitionID),
            _ => null,
        };
        button.OnPress(open);
        button.IsHitTestVisible = button.Focusable = open != null;
    }

    /// <summary>Opens the page with the winners of a competition.</summary>
    public void OpenHistory(CompetitionType type, int competitionID)
    {
        var (screen, subject) = type switch
        {
            CompetitionType.League => (Constants.LEAGUE_HISTORY_SCREEN, (object?)competitionID),
            CompetitionType.Cup when CompetitionRules.OfCup(competitionID) is { } groups => (
                Constants.CONTINENTALCUP_HISTORY_SCREEN,
                (int)groups.ID
            ),
            CompetitionType.Cup => (
                Constants.DOMESTICCUP_HISTORY_SCREEN,
                Game.GetInstance().g_season.Cups.Find(cup => cup.CupDataID == competitionID)
            ),
            CompetitionType.International => (Constants.INTERNATIONALCUP_HISTORY_SCREEN, competitionID),
            _ => (Constants.CONTINENTALCUP_HISTORY_SCREEN, competitionID),
        };
        TryOpen(screen, subject);
    }

    public void LinkToPlayer(Button button, int playerID) => Link(button, Constants.PLAYER_PROFILE_SCREEN, playerID);

    public void LinkToMatch(Button button, Fixture fixture)
    {
        if (fixture.IsPlayed)
            Link(button, Constants.MATCH_REPORT_SCREEN, fixture);
        else
            LinkToClub(button, fixture.OpponentId(Game.GetCurrentUserClubID()));
    }

    /// <summary>The page of a club. Ids below 0 stand for countries.</summary>
    private static (int Screen, object? Opts) PageOfClub(int clubID) =>
        clubID < 0 ? (Constants.INTERNATIONAL_SQUAD_SCREEN, (short)-clubID)
        : Game.CurrentUserClub != null && Game.IsUserClub(clubID) ? (Constants.SQUAD_LIST_SCREEN, null)
        : (Constants.UNMANAGED_OVERVIEW_SCREEN, (short)clubID);
}
