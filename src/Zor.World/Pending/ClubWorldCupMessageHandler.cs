namespace Zor.World;

/// <summary>News of the clubs' world cup.</summary>
[Pending("The clubs' world cup: it is not played.")]
public static class ClubWorldCupMessageHandler
{
    public static void TriggerScheduleMessageStartDecember(int month)
    {
    }
}
