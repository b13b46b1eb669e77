namespace Zor.World;

/// <summary>A country that looks for a manager.</summary>
public sealed class InternationalHiring
{
    public int CountryID { get; set; }

    public List<int> Candidates { get; set; } = [];

    public DateTime StartDate { get; set; }

    public DateTime LastSearch { get; set; }

    public bool HasMediaMessage { get; set; }
}
