namespace Zor.World;

/// <summary>The sponsor in a finance report.</summary>
public sealed class SponsorDetail
{
    public SponsorData CurrentSponsorData { get; } = new();

    public bool ShouldGenerateSponsor => Game.GetInstance().CurrentManagedClub.ShouldGenerateSponsors;

    public int CurrentSponsorID => CurrentSponsor.ID;

    public Sponsor CurrentSponsor => Game.GetInstance().CurrentManagedClub.CurrentSponsor;
}
