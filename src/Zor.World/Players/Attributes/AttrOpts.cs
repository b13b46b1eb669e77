namespace Zor.World;

/// <summary>How attributes are derived.</summary>
public sealed class AttrOpts
{
    public AttrOpts() => SetDefaultAttrOpts();

    /// <summary>The day whose rating and age count.</summary>
    public DateTime date { get; set; }

    /// <summary>Whether the age changes on a random day of the player's own instead of his birthday.</summary>
    public bool randonage { get; set; }

    /// <summary>Whether the voters' ranking of his attributes counts.</summary>
    public bool usevotes { get; set; }

    public void SetDefaultAttrOpts()
    {
        date = Game.GetInstance().CurrentDate;
        randonage = true;
        usevotes = true;
    }
}
