namespace Zor.World;

/// <summary>Messages of the press and of the club's accountants to the user, at most one a day.</summary>
public static partial class RandomEvent
{
    private const int LOW_BALANCE_PROMPT_CHANCE = 500;
    private const int LastLowBalanceDraw = 4;
    private const int FirstPreMatchType = 604;
    private const int LastPreMatchType = 611;
    private const int OtherPreMatchType = 651;

    /// <summary>At exactly this difference in rating the press does not write about a cup draw.</summary>
    private const int PlainDifference = 6;

    /// <summary>The first line of the accountants' letter.</summary>
    private static readonly TextKey MoneyIsShort = "randev-low-balance-a";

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

    /// <summary>
    /// Whether the press has already written to the user today. It is kept by date, so that stopping the calendar in between changes
    /// nothing.
    /// </summary>
    public static bool MEDIA_QUESTION_SENT_TODAY
    {
        get => Current.App.MediaQuestionDate == Current.CurrentDate.Date;
        set => Current.App.MediaQuestionDate = value ? Current.CurrentDate.Date : DateTime.MinValue;
    }

    private static Game Current => Game.GetInstance();

    /// <param name="type">The subject of the message.</param>
    /// <param name="fix">The match, when it is about one.</param>
    /// <param name="one">For a cup draw the association.</param>
    /// <param name="two">For a cup draw the round.</param>
    /// <param name="three">For a cup draw the user's club.</param>
    /// <param name="four">For a cup draw its opponent.</param>
    /// <returns>Whether the press has written to the user today, now or earlier.</returns>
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

    /// <summary>Deletes messages about a match that has been played.</summary>
    public static void ClearOldMessages() => Game.LastUserClub?.messages.RemoveAll(IsPreMatchMessage);

    public static bool IsPreMatchMessage(Message message) =>
        MEDIA_QUESTIONS_ON && message.Type is (>= FirstPreMatchType and <= LastPreMatchType) or OtherPreMatchType;

    /// <summary>Whether the user's club has less than half of the money with which such a club begins.</summary>
    public static bool IsMoneyShort =>
        Game.CurrentUserClub is { } user && user.Balance < Economy.CalcStartBalance(Game.CurrentUserClubData!) / 2;

    /// <summary>Lets the accountants write about the club's money, at most once a year.</summary>
    private static void CheckBalance()
    {
        if (Current.Random.GetRand(LOW_BALANCE_PROMPT_CHANCE) > LastLowBalanceDraw || !IsMoneyShort || Wordings.IsUsed(MoneyIsShort.Name))
            return;
        MessageManager.RandevLowBalance();
        MEDIA_QUESTION_SENT_TODAY = true;
        if (!TasklistManager.ContainsType(TaskType.LowFinances))
            TasklistManager.CreateTask(TaskType.LowFinances, true, Constants.FINANCE_SCREEN);
    }

    /// <summary>Counts a cup draw as the press's subject of the day, so that it asks about nothing else.</summary>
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
