/*
 * Takes requests for press questions and puts none: SendMediaQuestion ignores its arguments and
 * answers false, so callers have to go on without one.
 */
namespace Zor.World;

/// <summary>Questions of the press.</summary>
[Pending("Decision events: nobody asks the user anything.")]
public static class RandomEvent
{
    public enum QuestionType
    {
        LowBalance = 0,
        Discipline = 1,
        Cup = 2,
        NextFixture = 3,
        HighMorale = 6,
    }

    public static void ClearOldMessages()
    {
    }

    /// <summary>Whether a question was put.</summary>
    public static bool SendMediaQuestion(QuestionType type, Fixture? fix, int one, int two, int three, int four) => false;
}
