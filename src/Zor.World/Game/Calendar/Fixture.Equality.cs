namespace Zor.World;

/// <remarks>A save holds several copies of a match. Copies with the same time and teams count as the same match.</remarks>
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
