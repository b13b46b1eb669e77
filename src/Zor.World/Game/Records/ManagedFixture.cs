namespace Zor.World;

/// <summary>A match with its date and the association that holds it.</summary>
public sealed class ManagedFixture
{
    public ManagedFixture() { }

    public ManagedFixture(DateTime date, int associationid, Fixture fixture)
    {
        this.date = date;
        this.associationid = associationid;
        this.fixture = fixture;
    }

    public DateTime date { get; set; }

    public int associationid { get; set; }

    public Fixture fixture { get; set; } = new();
}
