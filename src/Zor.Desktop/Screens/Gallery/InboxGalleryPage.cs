namespace Zor.Desktop;

/// <summary>The inbox of the sample career, with something of every kind in it.</summary>
public sealed class InboxGalleryPage() : CareerPage("Inbox", Constants.INBOX_SCREEN, 207)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            Scene(MessageID.Fixture_List_Published),
            Scene(MessageID.Player_Long_Term_Injured),
            Scene(MessageID.Scout_Next_Opposition),
            Scene(MessageID.Board_Happy_With_Result),
            Scene(MessageID.Chairman_Invests),
            Scene(MessageID.Stadium_Expansion_Completion),
        ];

    protected override object? Subject
    {
        get
        {
            if (Find(MessageID.Contract_Expiry) is { } there)
                return there;
            short club = Game.GetCurrentUserClubID();
            var players = Game.CurrentUserClubData!.squad.players;
            Season.SendNewSeasonFixtureMessage();
            MessageManager.ChairmanInvests(club, 12_000_000);
            MessageManager.StadiumExpansionCompletion(StadiumPos.SOUTH, 17_520);
            MessageManager.BoardHappyWithResult(FixtureListHelpers.GetLastFixture(club)!.fixture);
            MessageManager.PlayerLongTermInjured(players[3], 61, 401);
            MessageManager.PlayerBannedFromLastMatch(
                players[5],
                3,
                0,
                (int)CompetitionType.League,
                FixtureListHelpers.GetLastFixture(club)!.fixture.OpponentId(club)
            );
            MessageManager.PlayersLowFitness(players.GetRange(6, 2));
            Matchday.CreatePreviewMatchMessage(FixtureListHelpers.GetNextFixtureForTeam(club, GameMode.Club)!.fixture);
            MessageManager.ContractExpiry(players.GetRange(0, 5));
            return Find(MessageID.Contract_Expiry);
        }
    }

    private static GalleryScene Scene(MessageID kind) =>
        new(kind.ToString().Replace('_', ' '), () => UI.GetInstance().ChangeScreen(Constants.INBOX_SCREEN, Find(kind), forceRedraw: true));

    private static object? Find(MessageID kind) => Game.LastUserClub?.messages.Find(message => message.TemplateID == kind)?.Id;
}
