namespace Zor.World;

/// <summary>Counts what is written to the user, by kind: a message that comes every week is one that he stops reading.</summary>
public sealed class InboxWatch(Game game)
{
    private readonly SortedDictionary<MessageID, int> counts = [];
    private int next;

    /// <summary>The most frequent first.</summary>
    public IReadOnlyList<(MessageID Kind, int Count)> Counts =>
        [.. counts.OrderByDescending(entry => entry.Value).Select(entry => (entry.Key, entry.Value))];

    /// <summary>All that has come since the last time.</summary>
    public void Check()
    {
        var user = game.CurrentManagedClub;
        foreach (var message in user.messages.Where(message => message.Id >= next))
            counts[message.TemplateID] = counts.GetValueOrDefault(message.TemplateID) + 1;
        next = user.MessageCounter;
    }
}
