namespace Zor.World;

/// <summary>
/// Brings the worries of players before the user within the hour, the most serious first. While he has enough to answer, the others wait,
/// and are dropped when their reason is gone.
/// </summary>
public static class PlayerQuestions
{
    private const int DaysOfHistory = 60;

    /// <summary>The questions of the last weeks, for developers, and those that still wait, which have no date.</summary>
    private static List<EventDebugData> Asked => Game.GetInstance().EventHistory;

    private static DateTime Now => Game.GetInstance().CurrentDate;

    public static void Note(EventTypes type, int playerID)
    {
        Asked.RemoveAll(question => !question.IsWaiting && question.StartDate <= Now.AddDays(-DaysOfHistory));
        Asked.Add(
            new EventDebugData
            {
                EventID = type.ToString(),
                PlayerID = playerID,
                StartDate = Now,
            }
        );
    }

    /// <summary>Puts a player's concern on the list of waiting questions.</summary>
    public static void Wait(EventTypes type, int playerID)
    {
        if (!Asked.Exists(question => question.IsWaiting && question.EventID == type.ToString() && question.PlayerID == playerID))
            Asked.Add(new EventDebugData { EventID = type.ToString(), PlayerID = playerID });
    }

    /// <summary>Lets the players ask their questions; called once an hour.</summary>
    public static void Hear()
    {
        foreach (
            var (question, worry) in Asked
                .FindAll(question => question.IsWaiting)
                .Select(question => (question, Worry: WorryOf(question)))
                .OrderBy(entry => entry.Worry?.GetMoraleEffect(Game.playerData(entry.question.PlayerID)) ?? 0)
        )
        {
            if (worry != null && !(EventSystemController.HasTimeForPlayers && CanBeGranted(question)))
                continue;
            Asked.Remove(question);
            if (worry != null)
                EventSystemFactory.Start(question.Type, question.PlayerID);
        }
    }

    public static void Forget() => Asked.Clear();

    /// <summary>Whoever wants to leave waits until he can be sold. Before, the user could only refuse.</summary>
    private static bool CanBeGranted(EventDebugData question) =>
        question.Type != EventTypes.ConcernTransferRequest || new Moment { Player = Game.playerData(question.PlayerID) }.CanBeListed;

    /// <summary>The concern behind a question; null when the player is content again, or has left.</summary>
    private static PlayerConcern? WorryOf(EventDebugData question)
    {
        if (Game.playerData(question.PlayerID) is not { IsAtUserClub: true } player)
            return null;
        foreach (var handler in PlayerConcernsManager.GetAllConcerns(player))
            if (handler is PlayerConcern { IsConcerned: true } concern && concern.Question == question.Type)
                return concern;
        return null;
    }
}
