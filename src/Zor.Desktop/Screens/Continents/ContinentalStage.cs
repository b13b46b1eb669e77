namespace Zor.Desktop;

/// <summary>The parts of a continental competition that its page can show.</summary>
public enum ContinentalStage
{
    Qualifiers,
    Groups,
    Knockout,
}
