namespace Zor.World;

/// <remarks>Nobody is called up yet beyond those whom the data name.</remarks>
public partial class InternationalTeam
{
    public void BuildSquadIfNeeded(Fixture? fixture = null)
    {
    }
}
