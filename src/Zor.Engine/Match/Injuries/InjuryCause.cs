namespace ME;

/// <summary>What an injury comes from.</summary>
public enum InjuryCause
{
    ANY = 0,
    CHALLENGE = 1,
    RUN = 2,
}
