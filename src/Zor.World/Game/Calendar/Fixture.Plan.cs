namespace Zor.World;

public partial class Fixture
{
    /// <summary>How strong a side each club sends into a match, and what it wants from it.</summary>
    public sealed class PreMatchPlan
    {
        public (int Strength, int Aim) HomeTeam { get; set; } = (1, 1);

        public (int Strength, int Aim) AwayTeam { get; set; } = (1, 1);

        public void Init() => HomeTeam = AwayTeam = (1, 1);
    }
}
