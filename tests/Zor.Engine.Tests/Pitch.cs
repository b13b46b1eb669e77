namespace ME.Tests;

/// <summary>A match in which nothing happens by itself, with players whom a test can send anywhere.</summary>
internal sealed class Pitch
{
    public Pitch(int seed = 7)
    {
        Engine = new cSoccerEngine(TestMatch.Create(seed, ClipTable.BuiltIn), new HeadlessHost());
        Match.persons.Clear();
    }

    public cSoccerEngine Engine { get; }

    public cMatch Match => Engine.match;

    public Man Stand(float x, float y, float vx = 0f, float vy = 0f)
    {
        var man = new Man(Match) { startPosition = new(x, y), startVelocity = new(vx, vy) };
        man.newRun.Reset(new(x, y), Match.simTime);
        man.newRun.sections[0] = new(Match.simTime, new(x, y), new(vx, vy), default);
        return man;
    }

    internal sealed class Man(cMatch match) : cPerson(match)
    {
        public int Alerts { get; private set; }

        public List<float> Updates { get; } = [];

        public override void alert(alerts type, float liveTime) => Alerts++;

        public override void update(float time, cEvent ev) => Updates.Add(time);
    }
}
