namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class TasklistTests : IDisposable
{
    public TasklistTests() => Game.instance = new Game { CurrentDate = new DateTime(2026, 11, 13) };

    private static string Left =>
        string.Join(
            ' ',
            Game.GetInstance()
                .App.g_taskListManager.Tasklist.Select(task => $"{task.Type}{(task.OptionalData < 0 ? "" : task.OptionalData)}")
        );

    public void Dispose() => Game.instance = null;

    [Fact]
    public void TasksGoWhenTheirMatterIsDealtWith()
    {
        TasklistManager.CreateTask(TaskType.TransferOffer, false, Constants.INBOX_SCREEN, 5);
        TasklistManager.CreateTask(TaskType.ScoutReturned, true, Constants.SCOUT_REPORTS_SCREEN);
        TasklistManager.CreateTask(TaskType.TransferOffer, false, Constants.INBOX_SCREEN, 6);
        TasklistManager.CreateTask(TaskType.ScoutReturned, true, Constants.SCOUT_REPORTS_SCREEN);
        TasklistManager.CreateTask(TaskType.NxGen, true, Constants.WORLD_NEWS_SCREEN);
        TasklistManager.CreateTask(TaskType.NxGen, true, Constants.WORLD_NEWS_SCREEN);

        TasklistManager.CheckForMessageID(6);
        Assert.Equal("TransferOffer5 ScoutReturned ScoutReturned NxGen NxGen", Left);

        // Opening one report ends the tasks for all of them; an offer stays until it is answered.
        foreach (var task in Game.GetInstance().App.g_taskListManager.Tasklist.DistinctBy(task => task.Type).ToArray())
            TasklistManager.Open(task);
        Assert.Equal("TransferOffer5", Left);
    }
}
