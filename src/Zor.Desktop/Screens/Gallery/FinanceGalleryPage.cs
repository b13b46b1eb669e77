namespace Zor.Desktop;

/// <summary>The money of the user's club.</summary>
public sealed class FinanceGalleryPage() : CareerPage("Finances", Constants.FINANCE_SCREEN, 216);
