namespace Zor.World;

/// <summary>What the press and the club's accountants want of the user: one matter at a time.</summary>
public static partial class RandomEvent
{
    private const int LOW_BALANCE_PROMPT_CHANCE = 500;
    private const int LastLowBalanceDraw = 4;
    private const int FirstPreMatchType = 604;
    private const int LastPreMatchType = 611;
    private const int OtherPreMatchType = 651;

    /// <summary>At this difference in rating a cup draw is no story.</summary>
    private const int PlainDifference = 6;

    public enum QuestionType
    {
        LowBalance = 0,
        Discipline = 1,
        Cup = 2,
        NextFixture = 3,
        NewSigning = 4,
        Goal = 5,
        HighMorale = 6,
    }

    public static bool MEDIA_QUESTIONS_ON { get; set; } = true;

    /// <summary>Whether the user has heard from the press since he went on. It ends with the day, so that a career does not depend on where it was stopped.</summary>
    public static bool MEDIA_QUESTION_SENT_TODAY
    {
        get => Current.App.MediaQuestionDate == Current.CurrentDate.Date;
        set => Current.App.MediaQuestionDate = value ? Current.CurrentDate.Date : DateTime.MinValue;
    }

    private static Game Current => Game.GetInstance();

    /// <param name="type">What it is about.</param>
    /// <param name="fix">The match, when it is about one.</param>
    /// <param name="one">For a cup draw the association.</param>
    /// <param name="two">For a cup draw the round.</param>
    /// <param name="three">For a cup draw the user's club.</param>
    /// <param name="four">For a cup draw its opponent.</param>
    /// <returns>Whether the user has heard from the press today, now or before.</returns>
    public static bool SendMediaQuestion(QuestionType type, Fixture? fix, int one, int two, int three, int four)
    {
        if (MEDIA_QUESTIONS_ON && !MEDIA_QUESTION_SENT_TODAY)
        {
            if (type == QuestionType.LowBalance)
                CheckBalance();
            else if (type == QuestionType.Cup)
                CheckCupDraw((short)three, (short)four);
            else if (type == QuestionType.NextFixture && fix is { IsUserTeamInvolved: true })
                MEDIA_QUESTION_SENT_TODAY = AskAboutNextFixture(fix);
        }
        return MEDIA_QUESTION_SENT_TODAY;
    }

    /// <summary>What was written before a match is of no interest after it.</summary>
    public static void ClearOldMessages() => Game.LastUserClub?.messages.RemoveAll(IsPreMatchMessage);

    public static bool IsPreMatchMessage(Message message) =>
        MEDIA_QUESTIONS_ON && message.Type is (>= FirstPreMatchType and <= LastPreMatchType) or OtherPreMatchType;

    /// <summary>Whether the user's club has less than half of what such clubs begin with.</summary>
    public static bool IsMoneyShort =>
        Game.CurrentUserClub is { } user && user.Balance < Economy.CalcStartBalance(Game.CurrentUserClubData!) / 2;

    private static void CheckBalance()
    {
        if (Current.Random.GetRand(LOW_BALANCE_PROMPT_CHANCE) > LastLowBalanceDraw || !IsMoneyShort)
            return;
        MessageManager.RandevLowBalance();
        MEDIA_QUESTION_SENT_TODAY = true;
        if (!TasklistManager.ContainsType(TaskType.LowFinances))
            TasklistManager.CreateTask(TaskType.LowFinances, true, Constants.FINANCE_SCREEN);
    }

    /// <summary>The draw itself is what the papers write about; nobody asks for anything else on that day.</summary>
    private static void CheckCupDraw(short club, short opponent)
    {
        if (
            Game.clubData(club) is not { } own
            || Game.clubData(opponent) is not { } other
            || own.AverageRating - other.AverageRating == PlainDifference
        )
            return;
        Current.Random.GetRand(3);
        if (Current.CurrentDate != Current.StartDate)
            MEDIA_QUESTION_SENT_TODAY = true;
    }
}
