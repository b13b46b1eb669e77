namespace Zor.World;

/// <summary>The inbox with a message that wants an answer, or for which the calendar has stopped.</summary>
public sealed class ChangeScreenInboxResponseCommand(int messageID) : ChangeScreenCommand
{
    public int MessageID => messageID;

    public override int ScreenID => Constants.INBOX_SCREEN;

    public override void Execute() => Open(ScreenID, MessageID);
}
