using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level24;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>The guard has gone home. Half a swallow marks where he stopped to read, the other half fell into his soup.</summary>
    private void GuardsLunch()
    {
        var chair = ZoomShot(14, hall.Area(ShutterRoom.Chair), ChairNear.Ground).Greets("Pell_L25_Chair");
        chair.Area(ChairNear.News).Says("Pell_L25_Chair_News").Sounds(HouseSounds.Paper);
        chair.Area(ChairNear.Glasses).Says("Pell_L25_Chair_Glasses");
        chair.Collectable(LeftWing, ChairNear.Wing);
        var pot = ZoomShot(15, hall.Area("soup of the guard", ShutterRoom.PotAt), SoupNear.Ground).Greets(Line(28));
        var above = pot.Framed("above the soup");
        var (ladle, fished) = (above.Part(SoupNear.Ladle), above.Part(SoupNear.Fished).Hidden());
        var glint = pot.Part(SoupNear.Glint);
        Steam(pot, 590, 190, 360, 200);
        Steam(hall, ShutterRoom.PotAt.Left + 20, ShutterRoom.PotAt.Top - 50, 90, 120);
        StepsIn(16, pot).Click(ladle).Sounds(HouseSounds.WaterDrop).Plays(1.5f, clip => clip
            .Shift(ladle, -40, -26, 0, 0.4f).Shift(ladle, 30, -30, 0.4f, 0.8f).Shift(ladle, 0, 150, 0.8f, 1.3f).Hide(glint, 0.8f).At(0.9f, Sound(HouseSounds.GlassClink).Play).Hide(ladle, 1.34f).Show(fished, 1.34f))
            .Shows(pot.Collectable(RightWing, SoupNear.Wing).Hidden());
    }
}

/// <summary>The chair of a man who has read the weather, and nothing else.</summary>
internal sealed class ChairNear() : ShutterView(1420, 800, centimetre: 15, above: 52, far: 170)
{
    protected override Painting Hall => ShutterRoom.WithoutChair;

    private static readonly ChairNear View = new();
    public static Painting Ground { get; } = View.Background("chair-of-the-guard");
    public static Painting Wing { get; } = View.Part("half-a-swallow-in-the-news");
    public static Painting News { get; } = View.Detail("news-of-midsummer");
    public static Painting Glasses { get; } = View.Detail("glasses-on-the-news", Finds.Spectacles);

    protected override void Build(Set set)
    {
        const float seat = 6;
        set.Put(Furniture.KitchenChair, 0, seat + 64, -2, -12, scale: 1.25f);
        set.Apart("half-a-swallow-in-the-news", Set.Lying(ShutterFinds.LeftWing, -14), -16.5f, seat - 1.6f, 1, scale: 1.2f);
        set.Named("news-of-midsummer", new(c =>
        {
            c.Block(Makings.White.Lit(-0.1f), new(0.8f, -0.8f, 0.6f), new(34, 1.4f, 25), 0.4f);
            c.Block(Makings.White, new(0, -2, 0), new(34, 1.2f, 25), 0.4f);
            using var sheet = c.At(0, -2.7f, 0, 0, -90);
            c.Raise(Makings.Dark, "MIDSUMMER: FINE", new(0, -7.2f, 0), 3.4f, 0.3f);
            c.Ball(new(new(250, 196, 78), Grain.Paper), new(-9.4f, 4.4f, 0), new Vector3(4.2f, 4.2f, 0.4f));
            for (var i = 0; i < 10; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
                c.Rod(new(new(250, 196, 78), Grain.Paper), 0.5f, 0.3f, 0, new(sin * 5.4f - 9.4f, cos * 5.4f + 4.4f, 0), new(sin * 6.8f - 9.4f, cos * 6.8f + 4.4f, 0));
            }
            for (var line = 0; line < 7; line++)
                c.Rod(Makings.Dark.Lit(0.5f), 0.25f, 0.25f, 0, new(0, line * 1.9f - 2.4f, 0), new(15 - line % 3 * 2.4f, line * 1.9f - 2.4f, 0));
        }), 3, seat - 2.2f, 3, 10);
        set.Put(Finds.Spectacles, 12, seat - 5, 12, -24, scale: 0.9f);
    }
}

/// <summary>It has been on since Thursday.</summary>
internal sealed class SoupNear() : ShutterView(1610, 800, centimetre: 14, above: 40, far: 170)
{
    private const float Ground0 = 46, Top = Ground0 - ShutterClay.SoupHigh;

    protected override Painting Hall => ShutterRoom.WithoutSoup;

    private static readonly SoupNear View = new();
    public static Painting Ground { get; } = View.Background("soup-of-the-guard");
    public static Painting Glint { get; } = View.Part("something-glints");
    public static Painting Ladle { get; } = View.Part("ladle-in-the-soup");
    public static Painting Fished { get; } = View.Part("ladle-on-the-rim");
    public static Painting Wing { get; } = View.Part("half-a-swallow-in-the-ladle");

    protected override void Build(Set set)
    {
        set.Stones(ShutterClay.Violet, 0, Ground0, 0, 200, 200, 44);
        set.Put(ShutterClay.StoveWithPot, 0, Ground0, 0);
        set.Put(new(c =>
        {
            foreach (var (x, z, colour) in new[] { (-9f, 5f, Makings.Apricot), (-4, -8, Makings.Moss), (6, 9, Makings.Apricot), (10, -4, Makings.Moss), (-12, -3, Makings.Apricot), (1, 2, Makings.Moss) })
                c.Ball(Makings.Glaze(colour), new(x, 0, z), new Vector3(2.6f, 1, 2.2f));
        }), 0, Top, 0);
        set.Put(CorridorClay.SoupPot(hasLid: true), -62, Ground0 + 6, -34, 20, 0, 0, 0.8f);
        set.Put(Finds.Loaf, 52, Ground0, 6, -30, scale: 1.6f);
        set.Apart("something-glints", new(c =>
        {
            c.Ball(Makings.Brass.Lit(0.3f) with { Glow = 0.5f }, default, new Vector3(1.9f, 0.8f, 1.1f));
            c.Ball(new(new(255, 246, 206), Grain.None) { Glow = 0.9f }, new(-0.4f, -0.5f, 0), 0.5f);
        }), -7, Top - 0.4f, 7);
        set.Apart("ladle-in-the-soup", Finds.Ladle, 2, Top + 4, 3, -30, 0, 22, 1.5f);
        set.Apart("ladle-on-the-rim", Finds.Ladle, 2, Top - 7, 7, -30, 0, 22, 1.5f);
        set.Apart("half-a-swallow-in-the-ladle", ShutterFinds.RightWing, 1, Top - 12, 9, 10, -20, -12, 1.1f);
    }
}
