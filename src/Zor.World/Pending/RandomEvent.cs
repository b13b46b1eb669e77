namespace Zor.World;

/// <summary>Questions of the press.</summary>
[Pending("Decision events: nobody asks the user anything.")]
public static class RandomEvent
{
    public enum QuestionType
    {
        Cup = 2,
    }

    public static void ClearOldMessages()
    {
    }

    public static void SendMediaQuestion(QuestionType type, Fixture fix, int one, int two, int three, int four) =>
        DebugZor.Log($"The press would ask about {Club.GetName((short)three, false, false)} v {Club.GetName((short)four, false, false)}.");
}
