namespace Zor.World;

/// <summary>
/// Keeps the players from asking the user everything at once. Concerns wait for their turn, the most serious first, and are dropped when
/// their reason is gone.
/// </summary>
public static class PlayerQuestions
{
    private const int MostInAnHour = 2;
    private const int MostInAWeek = 4;
    private const int DaysOfAWeek = 7;

    private const int DaysOfAWorry = 30;
    private const int DaysOfAMood = 60;
    private const int DaysToSettle = 30;

    /// <summary>The questions of the last weeks, and those that still wait, which have no date.</summary>
    private static List<EventDebugData> Asked => Game.GetInstance().EventHistory;

    private static DateTime Now => Game.GetInstance().CurrentDate;

    /// <param name="type">The kind of question.</param>
    /// <param name="playerID">The player who wants to ask. He can ask one question a week.</param>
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

    /// <summary>Puts a player's concern on the list of waiting questions.</summary>
    public static void Wait(EventTypes type, int playerID)
    {
        if (!Asked.Exists(question => question.IsWaiting && question.EventID == type.ToString() && question.PlayerID == playerID))
            Asked.Add(new EventDebugData { EventID = type.ToString(), PlayerID = playerID });
    }

    /// <summary>Lets the next players ask their questions; called once an hour.</summary>
    public static void Hear()
    {
        var waiting = Asked.FindAll(question => question.IsWaiting && MayAsk(question.Type, question.PlayerID));
        foreach (
            var (question, worry) in waiting
                .Select(question => (question, Worry: WorryOf(question)))
                .OrderBy(entry => EffectOf(entry.Worry, entry.question))
        )
        {
            var type = question.Type;
            if (worry != null && !(MayAsk(type, question.PlayerID) && IsMomentFor(type, question.PlayerID)))
                continue;
            Asked.Remove(question);
            if (worry != null)
                EventSystemFactory.Start(type, question.PlayerID);
        }
    }

    public static void Forget() => Asked.Clear();

    /// <summary>Drops the waiting questions of one kind, of all players or of one.</summary>
    public static void Drop(EventTypes type, int? playerID = null) =>
        Asked.RemoveAll(question => question.IsWaiting && question.Type == type && (playerID == null || question.PlayerID == playerID));

    /// <summary>
    /// Whether this is a good moment for a player to ask. Players who are leaving or are with their country do not ask, nor do players who
    /// have only just come, unless they are told that they are not needed. Nobody asks to play while he could not or when there are no
    /// matches, or the day after he has played. Nobody asks for more money while he is injured or on holiday, when he seldom plays, when his
    /// contract ends soon, or when a new one would not bring him more by now.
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
            && (
                type != EventTypes.ConcernContractWage
                || !player.IsInjured && !now.IsFreeSoon && !Moment.IsHoliday && !now.SeldomPlays && player.WouldEarnMoreIfRenewed
            )
            && (type != EventTypes.ConcernGameTimeTooHigh || now.IsRegular)
            && (type is not (>= EventTypes.ConcernSquadStatusTooLow and <= EventTypes.ConcernGameTimeTooHigh) || !player.IsInjured)
            && (
                type != EventTypes.ConcernGameTime
                || player is { IsInjured: false, IsAbsentFromSquad: false } && now.CouldHavePlayed && Moment.IsMatchNear
            );
    }

    /// <summary>
    /// For how many days no player asks the same again. Concerns come back sooner than questions after a match or from a mood.
    /// </summary>
    private static int DaysOf(EventTypes type) =>
        type is >= EventTypes.ConcernGameTime and <= EventTypes.ConcernTransferRequest ? DaysOfAWorry : DaysOfAMood;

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

    private static int EffectOf(PlayerConcern? worry, EventDebugData question) =>
        worry?.GetMoraleEffect(Game.playerData(question.PlayerID)) ?? 0;
}
