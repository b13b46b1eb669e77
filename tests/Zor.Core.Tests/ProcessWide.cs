namespace Zor.Core.Tests;

/// <summary>For tests that touch what the whole process shares: career, language, settings, log. They run one at a time.</summary>
[CollectionDefinition(Name, DisableParallelization = true)]
public sealed class ProcessWide
{
    public const string Name = "process-wide";
}
