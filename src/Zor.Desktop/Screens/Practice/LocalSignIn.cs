namespace Zor.Desktop;

/// <summary>Whoever sits at this machine is the one who plays.</summary>
public sealed class LocalSignIn : ISignIn
{
    private const string Setting = "practiceuser";

    public string UserID
    {
        get
        {
            if (Settings.GetString(Setting) == "")
                Settings.SetString(Setting, Guid.NewGuid().ToString("N")[..8]);
            return Settings.GetString(Setting);
        }
    }
}
