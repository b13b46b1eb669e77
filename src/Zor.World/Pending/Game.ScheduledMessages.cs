namespace Zor.World;

/// <remarks>Messages for a later day go nowhere yet.</remarks>
public partial class Game
{
    public void ScheduleMessage(object[] msgTypeAndParams, DateTime date) => DebugZor.Log($"Message {msgTypeAndParams[0]} on {date:d}");

    public List<FirstFixtureDetails> GetImportantFixtures(int clubid) => [];
}
