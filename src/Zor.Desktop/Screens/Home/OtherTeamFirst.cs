using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// Announces a match of the user's other team when it comes before the next one of the team on the page. A press switches to that team.
/// </summary>
public static class OtherTeamFirst
{
    /// <summary>Null when the team on the page plays first.</summary>
    public static Button? Of(UI hub)
    {
        var game = Game.GetInstance();
        if (Game.CurrentUserClub == null || !game.ManagesInternationalTeam)
            return null;
        var ofClub = Next(Game.GetCurrentUserClubID(), GameMode.Club);
        var ofCountry = Next(game.CurrentManagedAssociationId, GameMode.International);
        var (own, other) = UI.IsClubMode ? (ofClub, ofCountry) : (ofCountry, ofClub);
        if (other == null || own?.Time <= other.Time)
            return null;
        var team = UI.IsClubMode ? Looks.Nation(game.CurrentManagedAssociationId) : Looks.Club(Game.GetCurrentUserClubID());
        return HomeStrip
            .Of(
                new Picture(team.Badge, HomeStrip.Mark),
                Translation.GetText(
                    "other-team-first",
                    ("Home", other.GetHomeTeamName()),
                    ("Away", other.GetAwayTeamName()),
                    ("Day", MatchTexts.Day(other.Time)),
                    ("Time", TimeDateHelpers.FormatTimeOnly(other.Time))
                ),
                () => hub.WhenFree(hub.ToggleMode)
            )
            .Id("OtherTeamFirst");
    }

    /// <summary>
    /// A team's next match. Played matches stay in the calendar's current hour until all other results are in, so they are left out.
    /// </summary>
    public static Fixture? Next(short team, GameMode mode) =>
        Game.GetInstance()
            .g_season.Schedule.Index.OfTeamBetween(team, mode, Game.GetInstance().CurrentDate, DateTime.MaxValue)
            .FirstOrDefault(match => !match.IsPlayed);
}
