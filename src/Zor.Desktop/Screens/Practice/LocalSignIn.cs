namespace Zor.Desktop;

/// <summary>Signs in the user of this computer without asking for a name.</summary>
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
