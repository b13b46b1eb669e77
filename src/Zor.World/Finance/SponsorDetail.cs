namespace Zor.World;

/// <summary>The sponsor in a finance report.</summary>
public sealed class SponsorDetail
{
    public Sponsor CurrentSponsor => Game.GetInstance().CurrentManagedClub.CurrentSponsor;
}
