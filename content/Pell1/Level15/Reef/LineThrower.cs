using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>The knife becomes its tip.</summary>
    private void ShaftPanel()
    {
        var panel = Container(5, Shaft, ArrowPanel.Ground);
        var join = StepsIn(20, panel);
        var both = Empties(Shaft, panel.Collectable(Arrow, ArrowPanel.Arrow).Hidden());
        var alone = panel.Part(ArrowPanel.Shaft);
        join.Drop(Knife, ArrowPanel.Shaft).Says(Line(42)).Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Vanish(alone, 0.1f, 0.5f).Appear(both, 0.1f, 0.5f));
    }

    /// <summary>It threw lines to people in need.</summary>
    private void AtLineThrower()
    {
        reef.Part(ReefRoom.Thrower);
        var bow = ZoomShot(31, reef.Area("line thrower", 600, 330, 190, 170), LineThrower.Ground);
        var shoot = StepsIn(21, bow, inOrder: true);
        var (bare, strung, loaded) = (bow.Part(LineThrower.Bare), bow.Part(LineThrower.Strung).Hidden(), bow.Part(LineThrower.Loaded).Hidden());
        var lever = bow.Area("lever", 380, 420, 260, 220).Hidden();
        shoot.Drop(Cord, new SKRectI(250, 180, 1060, 760)).Says(Line(43)).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Appear(strung, 0, 0.4f).Vanish(bare, 0.3f, 0.6f));
        shoot.Drop(Arrow, new SKRectI(250, 180, 1060, 760)).Says(Line(44)).SaysFirst(Line(43)).Refuses(Line(42), Shaft).Sounds(HouseSounds.LockNotch)
            .Plays(0.6f, clip => clip.Appear(loaded, 0, 0.4f).Vanish(strung, 0.3f, 0.6f)).Shows(lever);
        var press = shoot.Click(lever).Sounds(ReefSounds.Twang).Plays(1.1f, clip => clip.Appear(bare, 0, 0.05f).Hide(loaded, 0.05f).Shift(bare, -22, 0, 0.05f, 0.12f).Shift(bare, 0, 0, 0.12f, 0.5f)).Hides(lever, bow);
        press.Started.Says(Line(45));
        press.Completed.Calls(script.OnArrowShot);
    }
}

/// <summary>An old bow on the rail of the wreck. It threw lines to people in need.</summary>
internal sealed class LineThrower() : ReefGround(700, 380, centimetre: 8.4f, above: 13, far: 200)
{
    private const float Deck = 36;

    private static readonly LineThrower View = new();
    public static Painting Ground { get; } = View.Background("line-thrower");
    public static Painting Bare { get; } = View.Part("bow-without-a-cord");
    public static Painting Strung { get; } = View.Part("bow-with-a-cord");
    public static Painting Loaded { get; } = View.Part("bow-with-an-arrow");

    protected override float RippledFrom => 860;

    protected override void Build(Set set)
    {
        set.Boards(ReefClay.Hull.Lit(0.1f), 0, Deck, 0, 190, 66, 7);
        set.Shape(c =>
        {
            foreach (var x in new[] { -64f, -22, 22, 64 })
            {
                c.Rod(ReefClay.Brass.Lit(-0.1f), 1.8f, 1.8f, 0, new(x, Deck, -26), new(x, Deck - 40, -26));
                c.Ball(ReefClay.Brass, new(x, Deck - 41, -26), 2.6f);
            }
            c.Bend(ReefClay.Brass.Lit(-0.1f), 2, 2, 0, new(-90, Deck - 38, -26), new(-20, Deck - 40, -26), new(30, Deck - 39, -26), new(90, Deck - 43, -26));
        });
        set.Put(Finds.Lifebelt, -58, Deck, -18, 14, -12, scale: 1.1f);
        set.Put(ReefClay.Branches(ReefClay.Pink, 0.4f), 58, Deck, -14);
        set.Put(ReefClay.Kelp(4, 22, 52, 3, 6), -72, Deck, -8);
        set.Put(ReefClay.Star, 44, Deck, 18, 12, scale: 0.5f);
        set.Put(Finds.Mug, 62, Deck, 12, 40, 0, 84);
        set.Put(ReefClay.Fish(new(255, 206, 110)), -62, -44, -10, 10);
        set.Put(ReefClay.Fish(new(255, 206, 110)), -46, -34, -16, 14, scale: 0.8f);
        foreach (var (name, hasCord, hasArrow) in new[] { ("bow-without-a-cord", false, false), ("bow-with-a-cord", true, false), ("bow-with-an-arrow", true, true) })
            set.Apart(name, ReefWreck.Thrower(hasCord, hasArrow), 0, Deck, 2, 20, scale: 1.12f);
    }
}

/// <summary>A shaft without a tip, and what becomes of it.</summary>
internal sealed class ArrowPanel() : SmallSet(Mood.Lamplight, centimetre: 14, above: 32, far: 170)
{
    private static readonly ArrowPanel View = new();
    public static Painting Ground { get; } = View.Background("arrow-panel");
    public static Painting Shaft { get; } = View.Part("shaft-without-a-tip");
    public static Painting Arrow { get; } = View.Part("arrow-with-a-tip");

    protected override void Behind(Painter p) => p.BlurredAround(ReefRoom.Ground, 700, 560);

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(new(new(62, 128, 140), Grain.Cloth, 1, 0.8f), new(0, 15, 2), new(80, 1.6f, 42), 0.7f));
        set.Apart("shaft-without-a-tip", Set.Lying(ReefClay.Shaft, 76), 0, 14, 0, scale: 1.2f);
        set.Apart("arrow-with-a-tip", Set.Lying(ReefClay.Arrow, 76), 0, 14, 0, scale: 0.9f);
    }
}
