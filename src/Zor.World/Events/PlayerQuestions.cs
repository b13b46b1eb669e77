namespace Zor.World;

/// <summary>Keeps the squad from talking to the user all at once: worries wait for their turn, the gravest first, and lapse when their reason goes.</summary>
public static class PlayerQuestions
{
    private const int MostInAnHour = 2;
    private const int MostInAWeek = 4;
    private const int DaysOfAWeek = 7;

    private const int DaysOfAWorry = 30;
    private const int DaysOfAMood = 60;
    private const int DaysToSettle = 30;

    /// <summary>What was asked lately; a question that waits has no date yet.</summary>
    private static List<EventDebugData> Asked => Game.GetInstance().EventHistory;

    private static DateTime Now => Game.GetInstance().CurrentDate;

    /// <param name="type">What is to be asked.</param>
    /// <param name="playerID">Who wants to ask; he has one thing on his mind a week.</param>
    public static bool MayAsk(EventTypes type, int playerID)
    {
        string name = type.ToString();
        var (lastWeek, lastTime) = (Now.AddDays(-DaysOfAWeek), Now.AddDays(-DaysOf(type)));
        int thisHour = 0,
            thisWeek = 0;
        foreach (var question in Asked)
        {
            if (question.IsWaiting)
                continue;
            bool isOfThisWeek = question.StartDate > lastWeek;
            if (isOfThisWeek && question.PlayerID == playerID || question.StartDate > lastTime && question.EventID == name)
                return false;
            thisHour += question.StartDate == Now ? 1 : 0;
            thisWeek += isOfThisWeek ? 1 : 0;
        }
        return thisHour < MostInAnHour && thisWeek < MostInAWeek;
    }

    public static void Note(EventTypes type, int playerID)
    {
        Asked.RemoveAll(question => !question.IsWaiting && question.StartDate <= Now.AddDays(-DaysOfAMood));
        Asked.Add(
            new EventDebugData
            {
                EventID = type.ToString(),
                PlayerID = playerID,
                StartDate = Now,
            }
        );
    }

    /// <summary>A worry that has grown is brought up within the hour, or as soon as the others have been heard.</summary>
    public static void Wait(EventTypes type, int playerID)
    {
        if (!Asked.Exists(question => question.IsWaiting && question.EventID == type.ToString() && question.PlayerID == playerID))
            Asked.Add(new EventDebugData { EventID = type.ToString(), PlayerID = playerID });
    }

    /// <summary>The next ones in turn, once an hour.</summary>
    public static void Hear()
    {
        var waiting = Asked.FindAll(question => question.IsWaiting);
        foreach (
            var (question, worry) in waiting
                .Select(question => (question, Worry: WorryOf(question)))
                .OrderBy(entry => EffectOf(entry.Worry, entry.question))
        )
        {
            var type = Enum.Parse<EventTypes>(question.EventID);
            if (worry != null && !(MayAsk(type, question.PlayerID) && IsMomentFor(type, question.PlayerID)))
                continue;
            Asked.Remove(question);
            if (worry != null)
                EventSystemFactory.Start(type, question.PlayerID);
        }
    }

    public static void Forget() => Asked.Clear();

    /// <summary>Nobody asks any more what he did not get to ask.</summary>
    public static void Drop(EventTypes type) => Asked.RemoveAll(question => question.IsWaiting && question.EventID == type.ToString());

    /// <summary>
    /// Whoever is on his way out or with his country says nothing, and whoever has only just come says nothing yet, unless he hears that nobody
    /// needs him. Nobody asks for a place that he could not take, while nobody plays or the day after he has played, nor for more money in his
    /// bed, at the seaside, without having played or when he can soon leave for nothing.
    /// </summary>
    private static bool IsMomentFor(EventTypes type, int playerID)
    {
        var player = Game.playerData(playerID);
        var now = new Moment { Player = player };
        bool wantsToPlay =
            type == EventTypes.ConcernGameTime
            || type == EventTypes.ConcernTransferRequest && player.TransferWantedReason == ePlayerWantsTransferReason.MoreGameTime;
        return !now.IsLeaving
            && !player.IsOnInternationalDuty
            && !(
                wantsToPlay
                && (now.HasJustHadHisMatch || EventSystemController.PlayerEventAlreadyExists(EventTypes.ConcernGameTime, playerID))
            )
            && (type == EventTypes.ConcernNotNeeded || now.DaysWithManager >= DaysToSettle)
            && (type != EventTypes.ConcernTransferRequest || now is { CanBeListed: true, CanBeSoldInTime: true, IsFreeSoon: false })
            && (type != EventTypes.ConcernContractWage || !player.IsInjured && !now.SeldomPlays && !now.IsFreeSoon && !Moment.IsHoliday)
            && (type != EventTypes.ConcernGameTimeTooHigh || now.IsRegular)
            && (type is not (>= EventTypes.ConcernSquadStatusTooLow and <= EventTypes.ConcernGameTimeTooHigh) || !player.IsInjured)
            && (
                type != EventTypes.ConcernGameTime
                || player is { IsInjured: false, IsAbsentFromSquad: false } && now.CouldHavePlayed && Moment.IsMatchNear
            );
    }

    /// <summary>How long nobody brings up the same again. A worry cannot wait as long as what comes from a match or a mood.</summary>
    private static int DaysOf(EventTypes type) =>
        type is >= EventTypes.ConcernGameTime and <= EventTypes.ConcernTransferRequest ? DaysOfAWorry : DaysOfAMood;

    /// <summary>Null when he is content by now, or has left.</summary>
    private static PlayerConcern? WorryOf(EventDebugData question)
    {
        if (Game.playerData(question.PlayerID) is not { IsAtUserClub: true } player)
            return null;
        var type = Enum.Parse<EventTypes>(question.EventID);
        foreach (var handler in PlayerConcernsManager.GetAllConcerns(player))
            if (handler is PlayerConcern { IsConcerned: true } concern && concern.Question == type)
                return concern;
        return null;
    }

    private static int EffectOf(PlayerConcern? worry, EventDebugData question) =>
        worry?.GetMoraleEffect(Game.playerData(question.PlayerID)) ?? 0;
}
