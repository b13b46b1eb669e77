namespace ME;

/// <summary>Somebody's way over the match from a state's start on, for going back to it.</summary>
public sealed class cRunLine
{
    private SectionList<cRunSection> sections = new();
    private float stop;

    public void Keep(cNewRun run, float time)
    {
        sections.CopyFrom(run.sections, time);
        stop = run.stop;
    }

    public void Restore(cNewRun run, float time)
    {
        run.sections.Restore(sections, time);
        run.stop = stop;
    }
}
