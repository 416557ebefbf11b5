using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Coins, confetti, sparks and bursts come once at each play, all others without end.</summary>
public enum ParticlePreset
{
    Sparkle, Dust, Fireflies, Steam, Fire, Embers, Bubbles, Rain, Leaves, Sparks, Coins, Confetti, Burst,
}

/// <summary>How the particles of a kind look and fly. Lengths are interface units, times seconds, angles degrees.</summary>
internal sealed record ParticleStyle
{
    private static readonly Dictionary<ParticlePreset, ParticleStyle> styles = new()
    {
        [ParticlePreset.Sparkle] = new()
        {
            Look = ParticleLook.Star, Area = new(110, 110), Rate = 3.5f, Life = (0.7f, 1.2f), Size = (24, 60), Swells = true,
            Colours = [Colour.Hex("#FFF6D8"), Colour.Hex("#FFE3A0"), Colour.Hex("#FFFFFF")], Shines = true,
        },
        [ParticlePreset.Dust] = new()
        {
            Look = ParticleLook.Dot, Area = new(760, 420), Rate = 7, Life = (5, 9), Speed = (3, 12), Size = (4, 10), Sway = 9,
            FadeIn = 0.3f, FadeOut = 0.4f, Pulse = 0.8f, Colours = [Colour.Hex("#FFEFD099")], Shines = true, IsWide = true,
        },
        [ParticlePreset.Fireflies] = new()
        {
            Look = ParticleLook.Dot, Area = new(900, 380), Rate = 1.6f, Life = (5, 9), Speed = (10, 30), Size = (14, 24), Sway = 38,
            FadeIn = 0.2f, FadeOut = 0.2f, Pulse = 3, Colours = [Colour.Hex("#D9FF7A"), Colour.Hex("#B6F25C")], Shines = true, IsWide = true,
        },
        [ParticlePreset.Steam] = new()
        {
            Look = ParticleLook.Puff, Area = new(16, 4), Rate = 12, Life = (1.8f, 3.2f), Speed = (85, 150), Spread = 16, Size = (22, 38),
            Growth = 3.4f, Drag = 0.3f, Sway = 16, Spin = (5, 25), FadeIn = 0.2f, FadeOut = 0.8f, Colours = [Colour.Hex("#FFFFFF48")],
        },
        [ParticlePreset.Fire] = new()
        {
            Look = ParticleLook.Flame, Area = new(76, 6), Rate = 64, Life = (0.4f, 0.95f), Speed = (90, 230), Spread = 10, Size = (62, 118),
            Growth = 0.45f, Swells = true, Sway = 14, FadeIn = 0.01f, FadeOut = 0.3f,
            Colours = [Colour.Hex("#FFDF6B"), Colour.Hex("#FFC445"), Colour.Hex("#FFAE2E")], Ends = Colour.Hex("#E2401A"),
        },
        [ParticlePreset.Embers] = new()
        {
            Look = ParticleLook.Dot, Area = new(90, 10), Rate = 7, Life = (1.2f, 2.6f), Speed = (50, 130), Spread = 30, Size = (5, 11),
            Growth = 0.4f, Sway = 45, FadeOut = 0.4f, Pulse = 9,
            Colours = [Colour.Hex("#FFC765"), Colour.Hex("#FF9A3D")], Ends = Colour.Hex("#E5401A"), Shines = true,
        },
        [ParticlePreset.Bubbles] = new()
        {
            Look = ParticleLook.Bubble, Area = new(46, 6), Rate = 5, Life = (1.2f, 2.4f), Speed = (35, 80), Spread = 14, Size = (8, 24),
            Growth = 1.3f, Sway = 16, FadeIn = 0.15f, FadeOut = 0.12f, Colours = [Colour.Hex("#FFFFFFCC")],
        },
        [ParticlePreset.Rain] = new()
        {
            Look = ParticleLook.Streak, Area = new(2500, 300), Rate = 420, Life = (0.85f, 0.95f), Speed = (1350, 1750), Direction = -97, Spread = 1,
            Size = (50, 110), FadeIn = 0.05f, FadeOut = 0.1f, PointsAhead = true, Colours = [Colour.Hex("#BFD4FF73"), Colour.Hex("#DDE9FF59")], IsWide = true,
        },
        [ParticlePreset.Leaves] = new()
        {
            Look = ParticleLook.Leaf, Area = new(2300, 60), Rate = 2.2f, Life = (8, 11), Speed = (95, 170), Direction = -62, Spread = 26, Size = (24, 44),
            Sway = 70, Spin = (20, 90), Tumbles = true, FadeIn = 0.03f, FadeOut = 0.08f,
            Colours = [Colour.Hex("#C98A2E"), Colour.Hex("#A6552A"), Colour.Hex("#8E8B3A"), Colour.Hex("#D9A93F")], IsWide = true,
        },
        [ParticlePreset.Sparks] = new()
        {
            Look = ParticleLook.Streak, Area = new(6, 6), Burst = 26, Life = (0.25f, 0.7f), Speed = (160, 560), Spread = 360, Size = (14, 34),
            Growth = 0.3f, Gravity = 620, Drag = 1.5f, FadeIn = 0.01f, FadeOut = 0.5f, PointsAhead = true,
            Colours = [Colour.Hex("#FFF3C4"), Colour.Hex("#FFD469"), Colour.Hex("#BFE6FF")], Shines = true,
        },
        [ParticlePreset.Coins] = new()
        {
            Look = ParticleLook.Coin, Area = new(60, 20), Burst = 22, Life = (1.1f, 1.5f), Speed = (420, 880), Spread = 54, Size = (34, 50),
            Gravity = 1500, Spin = (20, 140), Tumbles = true, FadeIn = 0.01f, FadeOut = 0.2f, Colours = [Colour.White],
        },
        [ParticlePreset.Confetti] = new()
        {
            Look = ParticleLook.Scrap, Area = new(120, 20), Burst = 90, Life = (2, 3.6f), Speed = (420, 1500), Spread = 76, Size = (14, 26),
            Gravity = 330, Drag = 1.9f, Sway = 60, Spin = (60, 320), Tumbles = true, FadeIn = 0.01f, FadeOut = 0.25f,
            Colours = [Colour.Hex("#E9B949"), Colour.Hex("#D9553F"), Colour.Hex("#4F9BD9"), Colour.Hex("#5FB67A"), Colour.Hex("#F4EAD2")],
        },
        [ParticlePreset.Burst] = new()
        {
            Look = ParticleLook.Dot, Area = new(20, 20), Burst = 24, Life = (0.3f, 0.65f), Speed = (90, 380), Spread = 360, Size = (14, 34),
            Growth = 0.2f, Drag = 3, FadeIn = 0.01f, FadeOut = 0.6f, Colours = [Colour.White], Shines = true,
        },
    };

    public static ParticleStyle Of(ParticlePreset preset) => styles[preset];

    public required ParticleLook Look { get; init; }

    /// <summary>Where they begin.</summary>
    public Vector2 Area { get; init; }

    /// <summary>New ones a second.</summary>
    public float Rate { get; init; }

    /// <summary>How many come at once when it is played.</summary>
    public int Burst { get; init; }

    public required (float From, float To) Life { get; init; }
    public required (float From, float To) Size { get; init; }
    public (float From, float To) Speed { get; init; }

    /// <summary>To either side by chance.</summary>
    public (float From, float To) Spin { get; init; }

    /// <summary>The middle of the directions that they start in; 90 is up.</summary>
    public float Direction { get; init; } = 90;

    public float Spread { get; init; } = 360;
    public float Gravity { get; init; }

    /// <summary>The share of speed lost in a second.</summary>
    public float Drag { get; init; }

    /// <summary>Speed of drifting to both sides.</summary>
    public float Sway { get; init; }

    /// <summary>Size at the end as a share of that at the start.</summary>
    public float Growth { get; init; } = 1;

    /// <summary>Grows from nothing and shrinks to nothing.</summary>
    public bool Swells { get; init; }

    /// <summary>Shares of the life.</summary>
    public float FadeIn { get; init; } = 0.1f;

    public float FadeOut { get; init; } = 0.3f;

    /// <summary>How fast its light comes and goes.</summary>
    public float Pulse { get; init; }

    public required Colour[] Colours { get; init; }

    /// <summary>The colour at the end of life, if it changes.</summary>
    public Colour? Ends { get; init; }

    /// <summary>Adds light instead of covering.</summary>
    public bool Shines { get; init; }

    /// <summary>Turns its flat side to and from the player.</summary>
    public bool Tumbles { get; init; }

    public bool PointsAhead { get; init; }

    /// <summary>Fills a part of the scene and moves with its object.</summary>
    public bool IsWide { get; init; }
}
