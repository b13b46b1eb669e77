namespace ME;

/// <summary>A piece of a time line, in force from its start until the next piece starts.</summary>
public interface ITimeSection
{
    float Start { get; }
}
