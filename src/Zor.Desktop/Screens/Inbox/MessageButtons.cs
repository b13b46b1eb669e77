using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The buttons of a message. One whose page does not exist is left out.</summary>
public static class MessageButtons
{
    private const int Most = 3;

    public static IEnumerable<Button> Of(UI hub, Message message)
    {
        foreach (var info in message.ButtonTypes.Take(Most))
        {
            var button = new Button { Content = Translation.GetText(info.TextKey), HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch, Padding = new Avalonia.Thickness(4, 0) }.Id(info.Type.ToString());
            if (Link(hub, button, info.Type, message))
                yield return button;
        }
    }

    private static bool Link(UI hub, Button button, MessageButtonType type, Message message)
    {
        switch (type)
        {
            case MessageButtonType.Show_Player_Profile_Modal when message.Player.PlayerId > 0:
                hub.LinkToPlayer(button, message.Player.PlayerId);
                break;
            case MessageButtonType.Show_Next_Match_Preview when InboxRules.OpponentIn(message) is > 0 and var opponent:
                hub.LinkToClub(button, opponent);
                break;
            case MessageButtonType.Continental_Comp_Screen:
                hub.Link(button, Constants.CONTINENTALCUP_TABLE_SCREEN, message.Club.CompetitionID >= 0 ? message.Club.CompetitionID : message.Match.MessageFixture.competitionid);
                break;
            case MessageButtonType.View_Match_Report_Modal when message.Match.MessageFixture.GetFixtureObject() is { IsPlayed: true } match:
                hub.LinkToMatch(button, match);
                break;
            default:
                if (ScreenOf(type) is not { } screen)
                    return false;
                hub.Link(button, screen);
                break;
        }
        return button.IsHitTestVisible;
    }

    private static int? ScreenOf(MessageButtonType type) => type switch
    {
        MessageButtonType.All_Transfers => Constants.TRANSFER_PLAYER_SEARCH_SCREEN,
        MessageButtonType.Finance_Screen or MessageButtonType.Finances_Screen => Constants.FINANCE_SCREEN,
        MessageButtonType.Squad_List_Screen => Constants.SQUAD_LIST_SCREEN,
        MessageButtonType.Manager_Screen or MessageButtonType.New_Vacancies => Constants.MANAGER_SCREEN,
        MessageButtonType.Tactics_Screen => Constants.TACTICS_SCREEN,
        MessageButtonType.Board_Page or MessageButtonType.Jobs_Page => Constants.BOARD_SCREEN,
        MessageButtonType.Youth_Screen => Constants.YOUTH_SCREEN,
        MessageButtonType.Schedule_Screen => Constants.SCHEDULE_GRID_SCREEN,
        MessageButtonType.League_Tables_Screen => Constants.LEAGUE_TABLE_SCREEN,
        _ => null,
    };
}
