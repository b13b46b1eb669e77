namespace ME;

/// <summary>Watches a match without showing it.</summary>
public sealed class HeadlessHost : IMatchHost
{
    public float time { get; set; }

    public bool InFastMode => true;

    public int highlightMode => 0;

    public DebugSwitches debug { get; } = new();

    public void LiveUpdate(cState state)
    {
    }

    public void ChangeEnds()
    {
    }

    public void StartGameIntro()
    {
    }
}
