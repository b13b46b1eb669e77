namespace ME;

/// <summary>How far a person is moved aside in the picture so that no two overlap. The match itself does not read it.</summary>
/// <param name="index">his number among the people of the match, by which pairs are told apart</param>
public sealed class cPersonCollisionInfo(int index)
{
    public readonly int index = index;

    /// <summary>Where he would be shown if nobody were in his way, and how far he is moved aside.</summary>
    public v3d pos;
    public v3d offset;
}
