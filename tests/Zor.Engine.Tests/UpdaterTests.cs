namespace ME.Tests;

public class UpdaterTests
{
    private readonly Pitch pitch = new();
    private readonly cUpdater queue;

    public UpdaterTests() => queue = new(pitch.Match);

    [Fact]
    public void AtOneTimeTheEarliestEventGivesWayAndOthersDoNot()
    {
        var men = Enumerable.Range(0, 4).Select(_ => pitch.Stand(0f, 0f)).ToArray();
        (int man, float time)[] added = [(0, 5f), (1, 3f), (2, 3f), (3, 5f)];
        foreach (var (man, time) in added)
            queue.add(time, cEvent.Type.PERSON, men[man], eventStates.NONE);
        int[] order = new int[4];
        for (int i = 0; i < 4; i++)
        {
            Assert.Equal(cEvent.Type.PERSON, queue.updateOne(10f));
            order[i] = Array.FindIndex(men, m => m.Updates.Count == 1);
            men[order[i]].Updates.Add(0f);
        }
        Assert.Equal([2, 1, 0, 3], order);
        Assert.Equal(float.PositiveInfinity, queue.nextEventTime());
    }

    [Fact]
    public void OnlyWhatIsDueIsDone()
    {
        var man = pitch.Stand(0f, 0f);
        queue.add(4f, cEvent.Type.PERSON, man, eventStates.NONE);
        queue.add(4.01f, cEvent.Type.PERSON, man, eventStates.NONE);
        Assert.True(queue.update(4f));
        Assert.Equal([4f], man.Updates);
        Assert.Equal(cEvent.Type.NONE, queue.updateOne(4f));
    }

    [Fact]
    public void OnePersonsEventsCanBeRemoved()
    {
        var man = pitch.Stand(0f, 0f);
        queue.add(1f, cEvent.Type.MATCH);
        queue.add(2f, cEvent.Type.PERSON, man, eventStates.NONE);
        queue.add(3f, cEvent.Type.PERSON, pitch.Stand(0f, 0f), eventStates.NONE);
        Assert.True(queue.removeType(cEvent.Type.PERSON, man));
        Assert.False(queue.removeType(cEvent.Type.PERSON, man));
        Assert.Equal(2, queue.Count);
    }

    /// <summary>If nothing were due any more, whoever plays the match to its end after a fault would wait for ever.</summary>
    [Fact]
    public void AStateThatCannotBeMadeStaysDue()
    {
        pitch.Match.nextEngineState = 0;
        queue.add(1f, cEvent.Type.MATCH);
        for (int tries = 0; tries < 2; tries++)
            Assert.Throws<InvalidOperationException>(() => queue.updateOne(2f));
    }
}
