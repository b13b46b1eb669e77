namespace Zor.World;

/// <summary>The inbox with a message that needs an answer, or for which the calendar has stopped.</summary>
public sealed class ChangeScreenInboxResponseCommand(int messageID) : ChangeScreenCommand
{
    public int MessageID => messageID;

    public override int ScreenID => Constants.INBOX_SCREEN;

    /// <summary>Opens the inbox of the club or of the country, depending on the message.</summary>
    public override void Execute() =>
        Open(
            Game.GetInstance().ManagesInternationalTeam
            && Game.LastUserClub?.messages.Find(message => message.Id == MessageID) is { } letter
            && Messages.IsOfCountry(letter)
                ? Constants.INTERNATIONAL_INBOX_SCREEN
                : ScreenID,
            MessageID
        );
}
