namespace Zor.World;

/// <summary>The trophies of national teams among the cups.</summary>
public enum CupID
{
    FifaWorldCup = 1,
    Euros = 13,
    AfcAsianCup = 37,
    CopaAmerica = 39,
    AfricaCupOfNations = 41,
}
