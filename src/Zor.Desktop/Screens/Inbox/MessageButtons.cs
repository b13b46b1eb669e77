using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The buttons of a message. One whose page does not exist is left out.</summary>
public static class MessageButtons
{
    private const int Most = 3,
        Nominees = 3;

    public static IEnumerable<Button> Of(UI hub, Message message)
    {
        foreach (var info in message.ButtonTypes.Take(Most))
        {
            var button = new Button
            {
                Content = Translation.GetText(TextKey.Unchecked(info.TextKey)),
                HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
                Padding = new Avalonia.Thickness(4, 0),
            }.Id(info.Type.ToString());
            if (Replies(info.Type) && World.Messages.WantsAnswer(message))
                button.Classes.Add("primary");
            if (Link(hub, button, info.Type, message))
                yield return button;
        }
    }

    /// <summary>Whether a button is the one with which the user deals with the message; others refuse or only lead to a page.</summary>
    private static bool Replies(MessageButtonType type) =>
        type
            is MessageButtonType.Respond_To_Offer
                or MessageButtonType.Respond_To_Loan_Bid
                or MessageButtonType.Negotiate_Contract
                or MessageButtonType.Loan_To_Buy_Accept
                or MessageButtonType.Accept_Job_Offer;

    private static bool Link(UI hub, Button button, MessageButtonType type, Message message)
    {
        if (!World.Messages.StillOffers(message, type))
            return false;
        var player = Game.GetInstance().g_PlayerData.GetValueOrDefault(message.Player.PlayerId)!;
        switch (type)
        {
            case MessageButtonType.Show_Player_Profile_Modal when message.Player.PlayerId > 0:
                hub.LinkToPlayer(button, message.Player.PlayerId);
                break;
            case MessageButtonType.Respond_To_Offer:
                Answers(() =>
                {
                    hub.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id, forceRedraw: true);
                    PlayerProfileHelpers.RespondToBid(player);
                });
                break;
            case MessageButtonType.Negotiate_Contract:
                Answers(() => PlayerProfileHelpers.OfferContract(player));
                break;
            case MessageButtonType.Respond_To_Loan_Bid:
                Answers(() => LoanResponseModal.Open(player, World.Messages.LoanBidIn(message)!));
                break;
            case MessageButtonType.Loan_To_Buy_Accept:
                Does(() => ConfirmLoanToBuy(hub, message, player));
                break;
            case MessageButtonType.Loan_To_Buy_Reject:
                Answers(() => TransfersController.GetInstance().TransferBidManager.WithdrawTransferBid(player.Id, 1));
                break;
            case MessageButtonType.Move_To_First_Team:
                Answers(() => Player.MoveToFirstTeamNewPlayer(player.Id));
                break;
            case MessageButtonType.Move_To_Reserves:
                Does(() =>
                {
                    if (!PlayerProfileHelpers.MoveToReserves(player))
                        return;
                    message.HasResponses = false;
                    PlayerProfileHelpers.Refresh();
                });
                break;
            case MessageButtonType.Set_Squad_Number:
                Answers(() => SquadNumberModal.Open(player.SquadNo == 0 ? player.Id : 0));
                break;
            case MessageButtonType.Jobs_Page or MessageButtonType.New_Vacancies:
                hub.Link(button, Constants.BOARD_SCREEN, BoardPage.JobOffers);
                break;
            case MessageButtonType.InternationalJobOffers:
                Does(InternationalJobOffersModal.Open);
                break;
            case MessageButtonType.Accept_Job_Offer:
                Does(() => Game.GetInstance().jobApplicationManager.ConfirmTakeJob(message.Club.ClubId));
                break;
            case MessageButtonType.Reject_Job_Offer:
                Does(() =>
                {
                    MessageManager.JobOfferRejected(message.Club.ClubId);
                    World.Messages.DeleteByID(message.Id);
                    hub.RedrawPage();
                });
                break;
            case MessageButtonType.Show_Club_Page when message.Club.ClubId > 0:
                hub.LinkToClub(button, message.Club.ClubId);
                break;
            case MessageButtonType.Manager_Screen when Game.GetInstance().eventSystemController.EventOf(message) is { } running:
                hub.Link(button, Constants.MANAGER_SCREEN);
                if (button.IsHitTestVisible)
                    Does(() => EventSystemController.Answer(running, 0));
                break;
            case MessageButtonType.Loan_Report_Modal:
                Does(LoanReportModal.Open);
                break;
            case MessageButtonType.Show_Next_Match_Preview when InboxRules.OpponentIn(message) is > 0 and var opponent:
                hub.Link(button, Constants.UNMANAGED_OVERVIEW_SCREEN, new ClubLineUp(opponent));
                break;
            case MessageButtonType.Continental_Comp_Screen:
                int competition = message.Club.CompetitionID >= 0 ? message.Club.CompetitionID : message.Match.MessageFixture.competitionid;
                hub.Link(
                    button,
                    Competition.IsCompetitionInternational(competition)
                        ? Constants.INTERNATIONALCUP_TABLE_SCREEN
                        : Constants.CONTINENTALCUP_TABLE_SCREEN,
                    competition
                );
                break;
            case MessageButtonType.Squad_List_Screen when World.Messages.IsOfCountry(message):
                if (!InboxRules.IsOfPresentCountry(message))
                    return false;
                hub.Link(button, Constants.INTERNATIONAL_SQUAD_SCREEN);
                break;
            // The country misses the player, so the club's line-up does not matter.
            case MessageButtonType.Tactics_Screen when InboxRules.IsMissedByCountry(message):
                if (!World.Messages.ConcernsCountry(message) || !InboxRules.IsOfPresentCountry(message))
                    return false;
                hub.Link(button, Constants.INTERNATIONAL_SQUAD_SCREEN);
                break;
            case MessageButtonType.View_Match_Report_Modal when message.Match.MessageFixture.GetFixtureObject() is { IsPlayed: true } match:
                hub.LinkToMatch(button, match);
                break;
            case MessageButtonType.Show_Award_Nominations when message.Players.Count > 0:
                int[] nominees = [.. message.Players.Take(Nominees).Select(player => player.PlayerId)];
                Shows(hub, button, dialogs => dialogs.ShowAwardNominationsModal(message.Club.AwardType, nominees, nominees[0]));
                break;
            case MessageButtonType.Team_Of_The_Month:
                Shows(
                    hub,
                    button,
                    dialogs => dialogs.ShowTeamOfMonth(message.Date.AddMonths(-1).Month, message.Club.LeagueID, message.Club.SeasonID)
                );
                break;
            case MessageButtonType.Team_Of_The_Year:
                Shows(hub, button, dialogs => dialogs.ShowTeamOfYear(message.Club.LeagueID));
                break;
            case MessageButtonType.Continental_Team_Of_The_Year:
                Shows(hub, button, dialogs => dialogs.ShowContinentalTeamOfYear(message.Club.CompetitionID));
                break;
            case MessageButtonType.Goal_Top_50 or MessageButtonType.NxtGn_Top_50:
                Shows(
                    hub,
                    button,
                    dialogs => dialogs.ShowTop50Modal(type == MessageButtonType.Goal_Top_50 ? AwardType.Goal50 : AwardType.ZoZeU19)
                );
                break;
            default:
                if (ScreenOf(type) is not { } screen)
                    return false;
                hub.Link(button, screen);
                break;
        }
        return button.IsHitTestVisible;

        // The matter can be over by the time of the press, since days may have passed behind an open message.
        void Does(Action action) =>
            button.OnPress(() =>
                hub.WhenFree(() =>
                {
                    if (World.Messages.StillOffers(message, type))
                        action();
                    else
                        PlayerProfileHelpers.Refresh();
                })
            );

        void Answers(Action action) =>
            Does(() =>
            {
                message.HasResponses = false;
                action();
                PlayerProfileHelpers.Refresh();
            });
    }

    private static void Shows(UI hub, Button button, Action<ModalController> show) =>
        button.OnPress(() => hub.Look(() => show(ModalController.Instance)));

    /// <summary>
    /// Buys a borrowed player for the agreed price. While the user's club cannot pay it, the message can still be answered.
    /// </summary>
    private static void ConfirmLoanToBuy(UI hub, Message message, PlayerData player)
    {
        // A price that was agreed with the loan holds.
        if (Game.CurrentUserClub!.Balance <= Math.Max(player.OptionToBuyFee, player.LoanOptionToBuyFee))
        {
            Helpers.ShowToast(Translation.GetText("insufficient-funds"), ToastKind.Bad);
            MessageManager.LoanToBuyFailedLackOfFunds(
                new TransferBase
                {
                    PlayerId = player.Id,
                    ClubBidFromId = Game.GetCurrentUserClubID(),
                    ClubBidToId = message.Player.ClubToID,
                }
            );
            PlayerProfileHelpers.Refresh();
            return;
        }
        message.HasResponses = false;
        hub.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id, forceRedraw: true);
        PlayerProfileHelpers.OfferContract(player);
        PlayerProfileHelpers.Refresh();
    }

    private static int? ScreenOf(MessageButtonType type) =>
        type switch
        {
            MessageButtonType.All_Transfers => Constants.TRANSFER_PLAYER_SEARCH_SCREEN,
            MessageButtonType.Search_Screen => Constants.SEARCH_SCREEN,
            MessageButtonType.Finance_Screen or MessageButtonType.Finances_Screen => Constants.FINANCE_SCREEN,
            MessageButtonType.Squad_List_Screen => Constants.SQUAD_LIST_SCREEN,
            MessageButtonType.Manager_Screen => Constants.MANAGER_SCREEN,
            MessageButtonType.Tactics_Screen => Constants.TACTICS_SCREEN,
            MessageButtonType.Board_Page => Constants.BOARD_SCREEN,
            MessageButtonType.Youth_Screen => Constants.YOUTH_SCREEN,
            MessageButtonType.Training_Screen => Constants.TRAINING_SCREEN,
            MessageButtonType.View_Training_Report => Constants.TRAINING_REPORTS_SCREEN,
            MessageButtonType.Facilities_Overview_Screen => Constants.FACILITIES_OVERVIEW_SCREEN,
            MessageButtonType.Stadium_Screen => Constants.STADIUM_SCREEN,
            MessageButtonType.Schedule_Screen => Constants.SCHEDULE_GRID_SCREEN,
            MessageButtonType.League_Tables_Screen => Constants.LEAGUE_TABLE_SCREEN,
            _ => null,
        };
}
