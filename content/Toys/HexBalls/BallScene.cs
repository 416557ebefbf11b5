using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;

namespace BrindleCove.Content.Toys.HexBalls;

/// <summary>A board on which balls are shot at balls: net, cannon, the ball beside it, and the dots that show the way.</summary>
public abstract class BallScene : ToyScene
{
    /// <summary>From the row that no ball may reach down to the cannon.</summary>
    internal const int CannonBelowLine = 150;

    private const int Dots = 25, Sparks = 14, SlotX = -190, SwapX = -108, QueueX = 118;

    protected BallNet Net { get; private set; } = null!;

    protected BallCannon Cannon { get; private set; } = null!;

    /// <summary>Between the walls.</summary>
    protected abstract float Width { get; }

    /// <summary>Of the uppermost row, from the middle of the field.</summary>
    protected abstract float Top { get; }

    /// <summary>The row that no ball may reach.</summary>
    protected abstract int LastRow { get; }

    /// <summary>In the order of the colours of the rules.</summary>
    protected abstract IReadOnlyList<(ToySign Sign, Painting Look)> Balls { get; }

    protected abstract Painting Barrel { get; }

    /// <summary>The second ball lies in it.</summary>
    protected abstract Painting Bowl { get; }

    /// <summary>The next ball waits on it.</summary>
    protected abstract Painting Chute { get; }

    protected abstract SoundRecipe Shot { get; }

    protected abstract SoundRecipe Swap { get; }

    /// <summary>A ball comes to rest.</summary>
    protected abstract SoundRecipe Rest { get; }

    /// <summary>For the balls of a burst, each higher than the one before.</summary>
    protected abstract IEnumerable<SoundRecipe> Bursts { get; }

    protected float Left => -Width / 2;

    /// <summary>Lays out what all boards of this kind have, the net last.</summary>
    protected void PutCannon()
    {
        Field.Add<ClipArea>();
        var touch = Field.Put<Image>("touch").Filling();
        touch.Opacity = 0;
        Cannon = touch.Object.Add<BallCannon>();
        (Cannon.Sound, Cannon.ShotClip, Cannon.SwapClip) = (Field.Add<AudioSource>(), Use(Shot), Use(Swap));
        var height = Top - LastRow * HexBallCore.Row - CannonBelowLine;
        for (var i = 0; i < Dots; i++)
        {
            var dot = Put("dot", BallPaintings.Dot, 0, height);
            dot.Opacity = 0;
            Cannon.Dots.Add(dot);
        }
        Put("bowl", Bowl, SlotX, height - 2);
        Put("chute", Chute, QueueX, height - 12);
        Cannon.Queue = Field.AddChild("queue").At(Side.Middle, QueueX + 18, height + 7, 1, 1);
        Cannon.Slot = Field.AddChild("slot").At(Side.Middle, SlotX, height + 3, 1, 1);
        Cannon.SwapSign = Put("swap", BallPaintings.Swap, SwapX, height);
        Cannon.Barrel = Put("barrel", Barrel, 0, height).Object;
        Cannon.Streak = Field.AddChild("streak").At(Side.Middle, 0, 0, 1, 1);
        var streak = Cannon.Streak.Add<Trail>();
        (streak.Width, streak.Seconds, streak.Opacity) = (38, 0.16f, 0.35f);
        Cannon.Streak.Hide();

        Net = Cannon.Net = Field.AddChild("net").At(Side.Middle, Left, Top, 1, 1).Add<BallNet>();
        (Net.Sound, Net.CatchClip) = (Cannon.Sound, Use(Rest));
        Net.BurstClips.AddRange(Bursts.Select(sound => Use(sound)));
        foreach (var (sign, look) in Balls)
        {
            Net.Looks.Add(Use(look));
            Net.Lights.Add(Colour.Hex($"#{sign.Colour.Lit(0.35f).ToString()[3..]}"));
        }
        for (var i = 0; i < Sparks; i++)
        {
            var spark = Field.Put<Particles>("sparks").At(Side.Middle, 0, 0, 60, 60);
            (spark.Preset, spark.PlaysWhenShown, spark.Amount) = (ParticlePreset.Burst, false, 0.6f);
            Net.Sparks.Add(spark);
        }
    }
}
