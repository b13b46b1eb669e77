namespace ME;

/// <summary>From where the blow came.</summary>
public enum InjuryDirection
{
    ANY = 0,
    FRONT = 1,
    BACK = 2,
}
