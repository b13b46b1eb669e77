using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The club's money, the credits and the boosts. A press on one of them asks for the shop's page about it.</summary>
public class CurrencyBar : StackPanel
{
    private const double Count = .6;

    public static readonly StyledProperty<double> CashProperty = AvaloniaProperty.Register<CurrencyBar, double>(nameof(Cash));
    public static readonly StyledProperty<int> CreditsProperty = AvaloniaProperty.Register<CurrencyBar, int>(nameof(Credits));
    public static readonly StyledProperty<int> BoostsProperty = AvaloniaProperty.Register<CurrencyBar, int>(nameof(Boosts));

    private readonly Button cash,
        credits,
        boosts;
    private readonly Dictionary<Button, string> names = [];
    private Routine? counting;
    private bool isRead;
    private (double Cash, double Credits, double Boosts) shown;

    public CurrencyBar()
    {
        Orientation = Orientation.Horizontal;
        Node.SetId(this, "CurrencyBar");
        cash = Counter("Cash", "Wallet", "current-balance");
        credits = Counter("Credits", "CircleMultiple", "credits");
        boosts = Counter("Morale", "Flash", "boosts");
        Write();
    }

    public double Cash
    {
        get => GetValue(CashProperty);
        set => SetValue(CashProperty, value);
    }

    public int Credits
    {
        get => GetValue(CreditsProperty);
        set => SetValue(CreditsProperty, value);
    }

    public int Boosts
    {
        get => GetValue(BoostsProperty);
        set => SetValue(BoostsProperty, value);
    }

    /// <summary>Whether the club's money is shown. It is not while the user leads no club.</summary>
    public bool HasCash
    {
        get => cash.IsVisible;
        set => cash.IsVisible = value;
    }

    /// <summary>Whether the bar takes less room, for narrow windows.</summary>
    public bool IsTight
    {
        set
        {
            foreach (var counter in new[] { cash, credits, boosts })
            {
                counter.Padding = new Thickness(value ? 6 : 12, 0);
                counter.Node<StackPanel>("Left").Spacing = value ? 4 : 8;
                counter.Node<GameIcon>("Left/Icon").Size = value ? 16 : 20;
            }
        }
    }

    /// <summary>Sets what a press on each counter does.</summary>
    public void OnPress(Action onCash, Action onCredits, Action onBoosts)
    {
        cash.OnPress(onCash);
        credits.OnPress(onCredits);
        boosts.OnPress(onBoosts);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property.OwnerType != typeof(CurrencyBar))
            return;
        counting?.Stop();
        if (!isRead || Motion.Less || !IsEffectivelyVisible)
        {
            isRead = true;
            Write();
            return;
        }
        var from = shown;
        counting = Routines.Current.Animate(
            Count,
            Easing.In,
            part =>
                Write(
                    from.Cash + (Cash - from.Cash) * part,
                    from.Credits + (Credits - from.Credits) * part,
                    from.Boosts + (Boosts - from.Boosts) * part
                ),
            this,
            Write
        );
    }

    protected void Write() => Write(Cash, Credits, Boosts);

    private void Write(double money, double coins, double bottles)
    {
        shown = (money, coins, bottles);
        Write(cash, MonetaryHelpers.GetValueTextPrecise(money, true), MonetaryHelpers.GetLongValueText(Cash, true));
        Write(credits, Math.Round(coins).ToString("N0", AppState.Culture), null);
        Write(boosts, Math.Round(bottles).ToString("N0", AppState.Culture), null);
    }

    private void Write(Button counter, string amount, string? whole)
    {
        counter.Node<TextBlock>("Left/Amount").Text = amount;
        string name = names[counter];
        AutomationProperties.SetName(counter, Written.Named(name, whole ?? amount));
        ToolTip.SetTip(counter, whole == null ? name : Written.Named(name, whole));
    }

    private Button Counter(string id, string icon, TextKey name)
    {
        var left = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            Children =
            {
                new GameIcon
                {
                    Icon = icon,
                    Size = 20,
                    Foreground = Paint.T3,
                }.Id("Icon"),
                new TextBlock { Classes = { "bold" }, VerticalAlignment = VerticalAlignment.Center }.Id("Amount"),
            },
        }.Id("Left");
        var counter = new Button
        {
            Classes = { "bare" },
            MinHeight = 40,
            Padding = new Thickness(12, 0),
            Content = left,
        }.Id(id);
        names[counter] = Translation.GetText(name);
        Children.Add(counter);
        return counter;
    }
}
