namespace Zor.Desktop;

/// <summary>Traits in words.</summary>
public static class TraitTexts
{
    private const int OldestYoungPlayer = 23;

    /// <summary>What a level gives; honours give nothing else.</summary>
    public static string Benefit(ManagerTraitLevel level, int trait, int number) =>
        level.AffectAmount == 0
            ? Translation.GetText("honour")
            : UserManagerProfileController.GetTraitBenefitText(trait, number).Trim().Replace('-', level.AffectAmount < 0 ? '−' : '–');

    public static string Benefit(ManagerTraitLevelDrawable level) => Benefit(level, level.TraitID, level.Level);

    /// <summary>The same with room for words: a band of ratings says nothing by itself.</summary>
    public static string Explain(ManagerTraitLevel level, ManagerTrait trait, int number) =>
        trait.Area is ManagerTraitArea.BigGamePlayers or ManagerTraitArea.TrainingRate
            ? Translation.GetText("players-rated", ("Ratings", Benefit(level, trait.TraitID, number)))
            : Benefit(level, trait.TraitID, number);

    public static string Describe(ManagerTrait trait) =>
        Translation.GetText(TextKey.Unchecked(trait.Description), ("AGE", OldestYoungPlayer.ToString(AppState.Culture)));

    /// <summary>Who can have it: everybody can buy it, but only one kind of manager gets it with his badges.</summary>
    public static string Kind(ManagerTrait trait) =>
        trait.Type == ManagerType.Basic
            ? Translation.GetText("every-manager")
            : UserManagerProfileController.GetManagerTypeName(trait.Type);

    /// <summary>Whether the user gets its levels with his badges.</summary>
    public static bool ComesByItself(ManagerTrait trait) =>
        trait.BaseTrait
        && (trait.Type == ManagerType.Basic || trait.Type == UserManagerProfileController.GetUserManagerProfileCurrent().BaseManagerType);
}
