namespace Zor.Desktop;

/// <summary>Traits in words.</summary>
public static class TraitTexts
{
    private const int OldestYoungPlayer = 23;

    /// <summary>What a level of a trait does. Some are mere honours without an effect.</summary>
    public static string Benefit(ManagerTraitLevel level, int trait, int number) =>
        level.AffectAmount == 0
            ? Translation.GetText("honour")
            : UserManagerProfileController.GetTraitBenefitText(trait, number).Trim().Replace('-', level.AffectAmount < 0 ? '−' : '–');

    public static string Benefit(ManagerTraitLevelDrawable level) => Benefit(level, level.TraitID, level.Level);

    /// <summary>The effect in more words, where the short form would be only a range of ratings.</summary>
    public static string Explain(ManagerTraitLevel level, ManagerTrait trait, int number) =>
        trait.Area is ManagerTraitArea.BigGamePlayers or ManagerTraitArea.TrainingRate
            ? Translation.GetText("players-rated", ("Ratings", Benefit(level, trait.TraitID, number)))
            : Benefit(level, trait.TraitID, number);

    public static string Describe(ManagerTrait trait) =>
        Translation.GetText(TextKey.Unchecked(trait.Description), ("AGE", OldestYoungPlayer.ToString(AppState.Culture)));

    /// <summary>The kind of manager who gets the trait with his badges. All others can buy it.</summary>
    public static string Kind(ManagerTrait trait) =>
        trait.Type == ManagerType.Basic
            ? Translation.GetText("every-manager")
            : UserManagerProfileController.GetManagerTypeName(trait.Type);

    /// <summary>Whether the user gets the levels of this trait with his badges, without buying them.</summary>
    public static bool ComesByItself(ManagerTrait trait) =>
        trait.BaseTrait
        && (trait.Type == ManagerType.Basic || trait.Type == UserManagerProfileController.GetUserManagerProfileCurrent().BaseManagerType);
}
