namespace Zor.World;

/// <summary>The transfer market of a career.</summary>
public partial class TransfersController
{
    public LoanManager LoanManager { get; set; } = new();

    public static TransfersController GetInstance() => Game.GetInstance().transfersControllerInstance;
}
