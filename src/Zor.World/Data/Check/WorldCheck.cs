namespace Zor.World;

/// <summary>Loads a built world as the game does and tests everything that the game relies on.</summary>
public static class WorldCheck
{
    /// <summary>A new rule is one class and one entry here. The last one changes the loaded world.</summary>
    private static readonly IWorldRule[] Rules =
    [
        new CountryRule(),
        new LeagueRule(),
        new ClubRule(),
        new StadiumRule(),
        new SquadRule(),
        new PersonRule(),
        new AgeRule(),
        new BoysRule(),
        new HomeRule(),
        new ManagerRule(),
        new NationalTeamRule(),
        new CupRule(),
        new ContinentalRule(),
        new FormationRule(),
        new TierRule(),
        new TransferPartnerRule(),
        new HostRule(),
        new PackRule(),
        new TextRule(key => Translation.Has(key)),
        new TemplateRule(),
        new ProjectionRule(),
        new ObjectiveRule(),
        new MessageTemplateRule(),
        new SquadStatusRule(),
        new ContractLengthRule(),
        new ManagerTraitRule(),
        new ManagerSkillRule(),
        new ManagerLevelRule(),
        new BreakRule(),
        new RestRule(),
        new CupScheduleRule(),
        new ContinentalScheduleRule(),
        new TournamentRule(),
        new TransferWindowRule(),
        new DivisionRule(),
        new PlacesRule(),
        new PotentialRule(),
    ];

    /// <summary>Opens the world in a folder. Disposing of the result brings back the world that was open before.</summary>
    public static OpenedWorld Open(string folder) => new(folder);

    public static List<WorldFinding> Run(Game game) => [.. Rules.SelectMany(rule => Run(rule, game))];

    /// <summary>Runs one rule. A world that breaks another rule may make it fail; that is a finding too, and the check goes on.</summary>
    private static List<WorldFinding> Run(IWorldRule rule, Game game)
    {
        var findings = new List<WorldFinding>();
        try
        {
            findings.AddRange(rule.Check(game));
        }
        catch (Exception fault)
            when (fault is KeyNotFoundException or InvalidOperationException or ArgumentException or DivideByZeroException)
        {
            findings.Add(new(StaticDataParser.DataFileName, rule.GetType().Name, $"could not finish: {fault.Message}"));
        }
        return findings;
    }

    /// <summary>A built world that the game has loaded from a folder of its own.</summary>
    public sealed class OpenedWorld : IDisposable
    {
        private readonly string? folderBefore = Assets.World;
        private readonly Game? gameBefore = Game.instance;

        internal OpenedWorld(string folder)
        {
            Assets.World = folder;
            try
            {
                Game = WorldLoader.Load();
            }
            catch
            {
                Assets.World = folderBefore;
                throw;
            }
        }

        public Game Game { get; }

        public void Dispose()
        {
            Game.sqLiteDataService?.CloseConnection();
            Game.instance = gameBefore;
            Assets.World = folderBefore;
        }
    }
}
