using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Symbols of a reward. They burst out of the place where it was earned, and after a moment fly to the counter that it raises.
/// </summary>
public class ParticleController : Control
{
    /// <summary>Seconds after which the symbols turn towards the counter.</summary>
    public const float Rest = 2f;

    private const int UsualCount = 10;
    private const double Lifetime = 4,
        Arrived = 5,
        Drag = 3.2;

    private readonly Point source;
    private readonly Picks picks;
    private Particle[] particles = [];
    private Control? topBarDestination;
    private bool notEnoughFundsModal;
    private float lerpT;

    /// <param name="source">The place where the reward was earned, in the coordinates of the layer on which it is shown.</param>
    public ParticleController(Point source, ParticleTarget target, int count = UsualCount)
    {
        this.source = source;
        this.target = target;
        particleCount = count == 0 ? UsualCount : count;
        picks = new Picks(particleCount * 31 + (int)target);
        IsHitTestVisible = false;
    }

    /// <summary>The counter to which the symbols fly. It is found automatically if it is not set.</summary>
    public Control? pointToMoveTo { get; set; }

    public ParticleTarget target { get; }

    /// <summary>Whether the reward was bought in the shop. The symbols then fly to the shop's own counters if possible.</summary>
    public bool isAShopPurchase { get; init; }

    public int particleCount { get; }

    public float timer { get; private set; }

    public bool shouldDestinationBeShopBar =>
        isAShopPurchase && target is ParticleTarget.CASH or ParticleTarget.COINS or ParticleTarget.BOOSTFITNESS;

    /// <summary>Lets symbols burst out of a control, above everything else in the window.</summary>
    public static ParticleController Fly(Control from, ParticleTarget target, int count = UsualCount, bool isAShopPurchase = false)
    {
        var layer = Stage.Current!.Toasts;
        var source = from.TranslatePoint(new Rect(from.Bounds.Size).Center, layer) ?? default;
        var flight = new ParticleController(source, target, count) { isAShopPurchase = isAShopPurchase };
        layer.Children.Add(flight);
        return flight;
    }

    public void SetTargetForParticlesToMoveTo()
    {
        string bar =
                "CurrencyBar/"
                + target switch
                {
                    ParticleTarget.CASH => "Cash",
                    ParticleTarget.COINS => "Credits",
                    _ => "Morale",
                },
            icon = bar + "/Left/Icon";
        if (target is not (ParticleTarget.CASH or ParticleTarget.COINS or ParticleTarget.BOOSTFITNESS))
            pointToMoveTo = TopBar(icon);
        else if (notEnoughFundsModal)
            pointToMoveTo = Node.Find("InsufficientModal/TopPanel/" + bar);
        else if (isAShopPurchase && Node.Find("ShopModal") is { } shop)
            pointToMoveTo = shop.TryNode(target == ParticleTarget.BOOSTFITNESS ? bar : icon);
        else
            pointToMoveTo = topBarDestination = TopBar(bar);
    }

    public override void Render(DrawingContext context)
    {
        var (icon, colour) = target switch
        {
            ParticleTarget.CASH => ("Cash", Paint.Pos),
            ParticleTarget.COINS => ("CircleMultiple", Paint.Gold),
            ParticleTarget.MANAGER => ("StarCircle", Paint.Gold),
            _ => ("Flash", Paint.Bib),
        };
        if (Icons.Outline(icon) is not { } outline)
            return;
        foreach (var particle in particles.Where(particle => particle.IsAlive))
        {
            double scale = particle.Size / Icons.Grid;
            using (
                context.PushTransform(
                    Matrix.CreateTranslation(-Icons.Grid / 2, -Icons.Grid / 2)
                        * Matrix.CreateScale(scale, scale)
                        * Matrix.CreateTranslation(particle.Position.X, particle.Position.Y)
                )
            )
            using (context.PushOpacity(Math.Min(1, (particle.StartLifetime - particle.RemainingLifetime) * 6)))
                context.DrawGeometry(colour, null, outline);
        }
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        particles = [.. Enumerable.Range(0, particleCount).Select(_ => Burst())];
        notEnoughFundsModal = Node.Find("InsufficientModal") != null;
        if (pointToMoveTo == null)
            SetTargetForParticlesToMoveTo();
        Routines.Current.Start(Live(), this);
    }

    private static Control? TopBar(string path) => Node.Find(path);

    private Particle Burst()
    {
        double angle = picks.Next() * 2 * Math.PI,
            speed = 180 + picks.Next() * 260,
            lifetime = Lifetime + picks.Next() * .5;
        return new Particle
        {
            Position = source,
            Velocity = new Vector(Math.Cos(angle), Math.Sin(angle)) * speed,
            StartLifetime = lifetime,
            RemainingLifetime = lifetime,
            Size = 20 + picks.Next() * 10,
        };
    }

    private IEnumerable<Wait> Live()
    {
        while (particles.Any(particle => particle.IsAlive))
        {
            yield return Wait.NextFrame;
            float frame = Routines.Current.FrameTime;
            for (int i = 0; i < particles.Length; i++)
            {
                ref var particle = ref particles[i];
                particle.RemainingLifetime -= frame;
                particle.Position += particle.Velocity * frame;
                particle.Velocity *= Math.Exp(-Drag * frame);
            }
            // The shop may have been opened meanwhile, so its counter is looked for.
            if (shouldDestinationBeShopBar && pointToMoveTo == topBarDestination)
                SetTargetForParticlesToMoveTo();
            timer += frame;
            if (timer >= Rest)
                Steer(frame);
            InvalidateVisual();
        }
        ((Panel)Parent!).Children.Remove(this);
        AudioController.Instance.PlayTopBarCurrencyUpdate();
    }

    private void Steer(float frame)
    {
        var destination = pointToMoveTo?.TranslatePoint(new Rect(pointToMoveTo.Bounds.Size).Center, this) ?? source;
        lerpT += frame / 2;
        if (lerpT >= 1)
            return;
        for (int i = 0; i < particles.Length; i++)
        {
            ref var particle = ref particles[i];
            // Symbols with a short life fly straight to the counter.
            double part =
                particle.StartLifetime <= Rest
                    ? 1
                    : Math.Clamp(Math.Pow(lerpT, 3 * particle.RemainingLifetime / (particle.StartLifetime - Rest)), 0, 1);
            particle.Position += (destination - particle.Position) * part;
            if (((Vector)(destination - particle.Position)).Length < Arrived)
                particle.RemainingLifetime = 0;
        }
    }
}
