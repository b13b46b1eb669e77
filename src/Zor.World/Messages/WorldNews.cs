namespace Zor.World;

/// <summary>The news of the football world: the stories on the news page, and the headlines of the last days.</summary>
public static class WorldNews
{
    public const int MinWorldNewsMessages = 5,
        MaxWorldNewsMessages = 35;

    private const int HeadlinesTaken = 9;

    private static readonly MessageID[] AwardTemplates =
    [
        MessageID.Goal50,
        MessageID.ZoZe_Best_U19,
        MessageID.Team_Month,
        MessageID.League_Team_Month,
        MessageID.League_Team_Year,
        MessageID.League_Player_Year,
        MessageID.League_Player_Month,
        MessageID.Conti_Team_Year,
        MessageID.League_Young_Player_Year,
        MessageID.World_Goalkeeper_Year,
        MessageID.World_Player_Year,
    ];

    private static List<Message> Stored => Game.LastUserClub?.newsMessages ?? [];

    public static bool CheckIfAwardMessage(Message message) => AwardTemplates.Contains(message.TemplateID);

    /// <summary>Deletes stories that are older than a month. The last few always stay, so that the page is never empty.</summary>
    public static void DropOldStories()
    {
        if (Game.LastUserClub is { } user)
            user.newsMessages = [.. Recent(Stored).OrderBy(message => message.Id)];
    }

    /// <summary>The stories for the page, the newest first.</summary>
    public static List<Message> Latest() => [.. Stored.OrderByDescending(message => message.Id).Take(MaxWorldNewsMessages)];

    /// <summary>Titles for the ticker, the newest first.</summary>
    public static List<string> Headlines() => [.. Recent(Stored).Take(HeadlinesTaken).Select(message => message.title)];

    private static IEnumerable<Message> Recent(List<Message> stored)
    {
        int taken = 0;
        foreach (var message in Enumerable.Reverse(stored))
        {
            if (!message.MessageWithinLastMonth && taken >= MinWorldNewsMessages)
                continue;
            taken++;
            yield return message;
        }
    }
}
