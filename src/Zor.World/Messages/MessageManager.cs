namespace Zor.World;

/// <summary>Writes every kind of message to the user, with one method for each. The callers decide when to send it.</summary>
public static partial class MessageManager
{
    private static void Send(MessageID id, ClubMessage club, int wording = -1, List<MatchMessage>? matches = null) =>
        MessageFactory.Create(Template(id, wording), club, matches);

    private static void Send(MessageID id, ClubMessage club, MatchMessage match) => MessageFactory.Create(Template(id), club, match);

    private static void Send(MessageID id, PlayerMessage player) => MessageFactory.Create(Template(id), player);

    private static void Send(MessageID id, IEnumerable<int> players, int wording = -1) =>
        MessageFactory.Create(Template(id, wording), Messages.CreatePlayerList(players));

    private static void Send(MessageID id, MatchMessage match, int wording = -1) => MessageFactory.Create(Template(id, wording), match);

    private static MessageTemplate Template(MessageID id, int wording = -1)
    {
        var template = Messages.GetTemplate(id);
        if (wording >= 0)
            template.StringToUse = wording;
        return template;
    }
}
