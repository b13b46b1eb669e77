/*
 * Shows the national team's home screen, and its scenes lead to the other screens and dialogs of
 * that job. LeadsCountry makes the base page give the user a team first, which the scenes rely on.
 * Most scenes go through Go, which always redraws. Letters, Preview and LeaveCountry also change
 * game state before they draw.
 */
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The user's work with a national team: its home, and everything that he reaches from there.</summary>
public sealed class CountryGalleryPage() : CareerPage("Country", Constants.INTERNATIONAL_OVERVIEW_SCREEN, 260)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("squad", () => Go(Constants.INTERNATIONAL_SQUAD_SCREEN)),
            new("search", Search),
            new("tactics", () => Go(Constants.TACTICS_SCREEN)),
            new("opponent", () => Go(Constants.TACTICS_SQUAD_SCREEN)),
            new("calendar", () => Go(Constants.SCHEDULE_GRID_SCREEN)),
            new("letters", Letters),
            new("board", () => Go(Constants.INTERNATIONAL_MANAGER_SCREEN)),
            new("career", () => Manager(1)),
            new("records", () => Manager(3)),
            new("preview", Preview),
            new("squad selection", InternationalSquadSelectionModal.Open),
            new("offers", InternationalJobOffersModal.Open),
            new(
                "title",
                () => CompetitionWinnersModal.Open(new CompetitionWin(CompetitionType.International, (int)CompetitionID.Euros, 0)),
                1.5
            ),
            new("countries", InternationalTeamSelectModal.Open),
            new("other team", () => UI.GetInstance().ToggleMode()),
            new("without a country", LeaveCountry),
        ];

    protected override bool LeadsCountry => true;

    private static void Go(int screen) => UI.GetInstance().ChangeScreen(screen, forceRedraw: true);

    private static void Letters()
    {
        // A letter is created only when the country's inbox is empty, so repeating the scene does
        // not pile up letters.
        if (InboxRules.OfCountry().Count == 0)
            MessageManager.InternationalSquadConfirmed(
                (int)CompetitionID.FifaWorldCup,
                Game.GetInstance().CurrentManagedInternationalTeam!.Name
            );
        Go(Constants.INTERNATIONAL_INBOX_SCREEN);
    }

    private static void Search()
    {
        // The screen must change first, because Lists searches the controls of the frame now
        // showing.
        Go(Constants.INTERNATIONAL_SQUAD_SCREEN);
        Lists("SquadLists").SelectedIndex = 1;
    }

    private static void Manager(int view)
    {
        Go(Constants.INTERNATIONAL_MANAGER_SCREEN);
        Lists("NavBar").SelectedIndex = view;
    }

    /// <summary>
    /// CountryMatchGalleryPage uses this too. It needs a managed national team with a next match,
    /// and runs PreFixture at the match's own time before handing it over.
    /// </summary>
    internal static Fixture NextMatch()
    {
        var fixture = Game.GetInstance().CurrentManagedInternationalTeam!.NextFixure!;
        fixture.PreFixture(fixture.Time);
        return fixture;
    }

    private static void Preview()
    {
        var game = Game.GetInstance();
        // The match and the boost are in place before Go draws the preview. Both are set to null
        // afterwards, so they do not stay behind in the game for later pages.
        game.g_matchday_nextfix = NextMatch();
        game.App.matchdayBoost = new MatchdayBoost();
        game.App.matchdayBoost.FillPlayerOptions();
        Go(Constants.MATCH_PREVIEW_SCREEEN);
        (game.g_matchday_nextfix, game.App.matchdayBoost) = (null, null);
    }

    /// <summary>Draws the page for a user without a national team, and gives his team back at once for the next page.</summary>
    private static void LeaveCountry()
    {
        var countries = InternationalController.Instance;
        // The team is held here while an empty ManagedAssociation takes its place for the drawing.
        // Shell.Mode stays at Club, and CareerPage sets it anew when it builds its next page.
        var led = countries.ManagedAssociation;
        (countries.ManagedAssociation, Shell.Mode) = (new ManagedAssociation(), GameMode.Club);
        Go(Constants.INTERNATIONAL_COMP_OVERVIEW);
        countries.ManagedAssociation = led;
    }

    /// <summary>
    /// First throws if the screen has no tabs with this id, so a renamed node breaks the scene.
    /// </summary>
    private static Tabs Lists(string id) =>
        UI.GetInstance().Frame.GetVisualDescendants().OfType<Tabs>().First(tabs => Node.GetId(tabs) == id);
}
