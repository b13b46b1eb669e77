namespace Zor.World;

/// <remarks>A save keeps several copies of a match; they are the same when time and teams are.</remarks>
public partial class Fixture : IEquatable<Fixture>
{
    public static bool operator ==(Fixture? one, Fixture? other) => one is null ? other is null : one.Equals(other);

    public static bool operator !=(Fixture? one, Fixture? other) => !(one == other);

    public bool Equals(Fixture? other) =>
        other is not null
        && GetType() == other.GetType()
        && Time == other.Time
        && HomeTeamID == other.HomeTeamID
        && AwayTeamID == other.AwayTeamID;

    public override bool Equals(object? obj) => Equals(obj as Fixture);

    public override int GetHashCode() => HomeTeamID.GetHashCode() ^ AwayTeamID.GetHashCode() ^ Time.GetHashCode();
}
