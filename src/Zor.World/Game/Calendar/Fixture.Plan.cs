namespace Zor.World;

public partial class Fixture
{
    /// <summary>How strong a side each club fields in a match, and how much it wants to win.</summary>
    public sealed class PreMatchPlan
    {
        public (int Strength, int Aim) HomeTeam { get; set; } = (1, 1);

        public (int Strength, int Aim) AwayTeam { get; set; } = (1, 1);

        public void Init() => HomeTeam = AwayTeam = (1, 1);
    }
}
