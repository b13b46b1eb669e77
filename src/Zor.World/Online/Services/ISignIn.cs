namespace Zor.World;

/// <summary>Knows who plays.</summary>
public interface ISignIn
{
    string UserID { get; }
}
