namespace ME;

/// <summary>The present moment of a match: times given to a time line count from it, unless a name ends in Abs.</summary>
public sealed class SimTime
{
    public float now;

    /// <summary>The table of drag that all flights of the match share.</summary>
    public DragTable Drag { get; } = new();

    /// <summary>Makes another moment the present until the scope is left.</summary>
    public Scope At(float time) => new(this, time);

    public readonly ref struct Scope
    {
        private readonly SimTime sim;
        private readonly float before;

        internal Scope(SimTime sim, float time)
        {
            this.sim = sim;
            before = sim.now;
            sim.now = time;
        }

        public void Dispose() => sim.now = before;
    }
}
