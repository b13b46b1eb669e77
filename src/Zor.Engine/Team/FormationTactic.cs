namespace ME;

/// <summary>The formations that rules know by their shape.</summary>
public enum FormationTactic
{
    _Unknown,
    _442,
    _4231,
    _4222,
    _442Diamond,
    _433,
    _343,
    _352,
    _3331,
}
