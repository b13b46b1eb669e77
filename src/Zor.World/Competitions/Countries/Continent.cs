namespace Zor.World;

/// <summary>The continents as the data number them; 0 is none.</summary>
public enum Continent
{
    Europe = 1,
    SouthAmerica = 2,
    NorthAmerica = 3,
    Asia = 4,
    Africa = 5,
    Australia = 6,
}
