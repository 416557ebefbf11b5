using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// Many small pictures that come out of an object: dust in the light, steam, rain, a shower of coins.
/// Its colour tints them. On a canvas sizes are interface units, in the open world they look the same.
/// </summary>
public sealed class Particles : Drawable
{
    private struct Particle
    {
        public Vector2 Place, Velocity;
        public float Age, Life, Size, Angle, Spin, Phase;
        public Colour Colour;
    }

    private const float WarmUpStep = 0.1f;

    private const int Most = 5000;          // at once

    private readonly SKPaint paint = new();
    private readonly List<Particle> particles = [];
    private SKRect[] cells = [];
    private SKRotationScaleMatrix[] places = [];
    private SKColor[] colours = [];
    private Vector2 lastOrigin;
    private float due;

    public ParticlePreset Preset { get; set; }

    /// <summary>Width and height of where they begin, about the object; zero is the usual one.</summary>
    public Vector2 Area { get; set; }

    /// <summary>How large each begins, as a share of the usual.</summary>
    public float StartSize { get; set; } = 1;

    /// <summary>How many there are, as a share of the usual.</summary>
    public float Amount { get; set; } = 1;

    /// <summary>Plays whenever the object is shown, as if it had always been doing so.</summary>
    public bool PlaysWhenShown { get; set; } = true;

    /// <summary>New ones keep coming. Those in the air outlast it.</summary>
    public bool IsPlaying { get; private set; }

    public override (Vector2 Min, Vector2 Max) Bounds => (-Reach / 2, Reach / 2);

    private ParticleStyle Style => ParticleStyle.Of(Preset);
    private float Unit => Object.Box is null ? 1 / Screen.UnitsPerWorld : 1;
    private Vector2 Reach => Area == Vector2.Zero ? Style.Area * Unit : Area;

    /// <summary>Begins to play; what comes in one burst comes at once.</summary>
    public void Play()
    {
        StayBehind();
        IsPlaying = Style.Rate > 0;
        due = 1;
        Emit((int)MathF.Round(Style.Burst * Amount));
    }

    /// <summary>No new ones come.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Takes away all that is in the air and plays anew.</summary>
    public void Restart()
    {
        particles.Clear();
        Play();
    }

    protected override void Created()
    {
        if (!Host.Options.IsTest)
            Host.State<ParticlePictures>();
    }

    protected override void Enabled()
    {
        lastOrigin = Object.Position;
        if (!PlaysWhenShown)
            return;
        Play();
        if (!IsPlaying)
            return;
        for (var seconds = 0f; seconds < Style.Life.To; seconds += WarmUpStep)
            Advance(WarmUpStep);
    }

    protected override void Disabled()
    {
        IsPlaying = false;
        particles.Clear();
    }

    protected override void LateFrame()
    {
        StayBehind();
        var seconds = Style.Rate > 0 ? Clock.BreathDelta : Clock.Delta;
        if (seconds <= 0 || !IsPlaying && particles.Count == 0)
            return;
        Advance(seconds);
        Changed();
    }

    /// <summary>Those in the air don't move with the object.</summary>
    private void StayBehind()
    {
        var origin = Object.Position;
        if (origin == lastOrigin)
            return;
        var way = Object.WorldToLocal(lastOrigin);
        lastOrigin = origin;
        if (Style.IsWide)
            return;
        for (var i = 0; i < particles.Count; i++)
            particles[i] = particles[i] with { Place = particles[i].Place + way };
    }

    private void Advance(float seconds)
    {
        if (IsPlaying)
        {
            due += Style.Rate * Amount * seconds;
            Emit((int)due);
            due -= (int)due;
        }
        // They keep their order, or those that overlap would flicker.
        var kept = 0;
        for (var i = 0; i < particles.Count; i++)
        {
            if (particles[i].Age + seconds < particles[i].Life)
                particles[kept++] = Moved(particles[i], seconds);
        }
        particles.RemoveRange(kept, particles.Count - kept);
    }

    private Particle Moved(Particle particle, float seconds)
    {
        particle.Age += seconds;
        particle.Velocity -= new Vector2(0, Style.Gravity * Unit * seconds);
        particle.Velocity *= Math.Max(0, 1 - Style.Drag * seconds);
        var sway = Style.Sway * Unit * MathF.Sin(particle.Age * 2 + particle.Phase);
        particle.Place += (particle.Velocity + new Vector2(sway, 0)) * seconds;
        particle.Angle += particle.Spin * seconds;
        return particle;
    }

    private void Emit(int count)
    {
        for (count = Math.Min(count, Most - particles.Count); count > 0; count--)
        {
            var direction = Style.Direction + Style.Spread * (Host.Random.NextSingle() - 0.5f);
            var (sin, cos) = Angles.SinCos(direction);
            particles.Add(new Particle
            {
                Place = Reach * new Vector2(Host.Random.NextSingle() - 0.5f, Host.Random.NextSingle() - 0.5f),
                Velocity = new Vector2(cos, sin) * Pick(Style.Speed) * Unit,
                Life = Pick(Style.Life),
                Size = Pick(Style.Size) * StartSize * Unit,
                Angle = Style.PointsAhead ? direction : Style.Spin.To == 0 ? 0 : 360 * Host.Random.NextSingle(),
                Spin = Pick(Style.Spin) * (Host.Random.Next(2) * 2 - 1),
                Phase = MathF.Tau * Host.Random.NextSingle(),
                Colour = Style.Colours[Host.Random.Next(Style.Colours.Length)],
            });
        }
    }

    private float Pick((float From, float To) range) => range.From + (range.To - range.From) * Host.Random.NextSingle();

    protected internal override void Draw(SKCanvas canvas, float opacity)
    {
        if (particles.Count == 0)
            return;
        if (cells.Length < particles.Count)
        {
            var room = particles.Count * 3 / 2;
            (cells, places, colours) = (new SKRect[room], new SKRotationScaleMatrix[room], new SKColor[room]);
        }
        for (var i = 0; i < cells.Length; i++)
            colours[i] = i < particles.Count ? Place(i, particles[i], opacity) : SKColor.Empty;
        paint.BlendMode = Style.Shines ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        canvas.DrawAtlas(Host.State<ParticlePictures>().Atlas, cells, places, colours, SKBlendMode.Modulate, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    private SKColor Place(int index, in Particle particle, float opacity)
    {
        var share = particle.Age / particle.Life;
        var size = particle.Size * (1 + (Style.Growth - 1) * share) * (Style.Swells ? MathF.Sin(MathF.PI * share) : 1);
        cells[index] = ParticlePictures.Cell(Style.Look, Style.Tumbles ? particle.Age * 9 + particle.Phase : 0);
        places[index] = SKRotationScaleMatrix.Create(
            size / ParticlePictures.Size, -particle.Angle * (MathF.PI / 180),
            particle.Place.X, -particle.Place.Y, cells[index].Width / 2, cells[index].Height / 2);

        var shine = Math.Min(1, Math.Min(share / Style.FadeIn, (1 - share) / Style.FadeOut));
        if (Style.Pulse > 0)
            shine *= 0.5f + 0.5f * MathF.Sin(particle.Age * Style.Pulse + particle.Phase);
        var colour = Style.Ends is { } end ? Colour.Blend(particle.Colour, end, share) : particle.Colour;
        return new Colour(colour.R * Colour.R, colour.G * Colour.G, colour.B * Colour.B, colour.A * opacity * shine);
    }
}
