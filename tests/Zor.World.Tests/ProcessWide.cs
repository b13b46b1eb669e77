namespace Zor.World.Tests;

/// <summary>For the classes that open a world or touch other state of the whole process: they run one after another.</summary>
[CollectionDefinition(Name, DisableParallelization = true)]
public sealed class ProcessWide
{
    public const string Name = "process-wide state";
}
