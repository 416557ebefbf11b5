using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>He fears nothing but the dark, and that's where he was put.</summary>
    private Collectable Gorilla(Thing far, Place[] dens, Thing sad, Thing content)
    {
        var view = ZoomShot(47, far, GorillasCorner.Ground).Refuses("Pell_L24_Wrong_4", Salt).Refuses("Pell_L24_NotHisSea", Jug);
        view.Area(GorillasCorner.Banana).Says("Pell_L24_Banana");
        var ask = StepsIn(30, view, inOrder: true);
        var (afraid, glad, plastered) = (view.Part(GorillasCorner.Afraid), view.Part(GorillasCorner.Glad).Hidden(), view.Part(GorillasCorner.Plastered).Hidden());
        var (shade, light, vial) = (view.Part(GorillasCorner.Shade), view.Part(GorillasCorner.NightLight).Hidden(), view.Part(GorillasCorner.Drop).Hidden());
        var glow = view.Part(GorillasCorner.Glow).Hidden();
        view.Greets(Line(33), of: afraid);
        vial.Says("Pell_L24_FirstAPlaster");
        plastered.Says("Pell_L24_After_0");
        foreach (var den in dens)
            den.FromAfar(-364, 422, 529, light);
        var drop = view.Collectable(GorillaDrop, GorillasCorner.Drop).Hidden();
        ask.Drop(NightLight, SKRectI.Create(860, 160, 360, 560)).Says(Line(33)).Refuses("Pell_L24_NotHisSea", Jug).Sounds(HouseSounds.LampOn).Plays(2, clip => clip
            .Appear(light, 0.1f, 0.4f).Appear(glow, 0.3f, 1.4f).Vanish(shade, 0.3f, 1.4f).Hide(afraid, 1.1f).Show(glad, 1.1f)).Hides(afraid, shade, sad).Shows(light, glow, glad, content);
        ask.Drop(Vial, SKRectI.Create(420, 200, 420, 500)).Says(Line(34)).Refuses("Pell_L24_NotHisSea", Jug).SaysFirst("Pell_L24_LightFirst").Sounds(HouseSounds.WaterDrop).Plays(1.5f, clip => clip.Show(vial).Shift(vial, -150, 130, 0, 0).Shift(vial, 0, 0, 0.9f, 1.4f));
        ask.Drop(Plasters, SKRectI.Create(420, 200, 420, 500)).Says(Line(35)).Refuses("Pell_L24_NotHisSea", Jug).Sounds(HouseSounds.Cloth).Hides(glad, vial).Shows(plastered, drop);
        return drop;
    }
}

/// <summary>A corner that the moon forgets. He holds out his hand.</summary>
internal sealed class GorillasCorner() : DenView(centimetre: 4.5f, above: 6, floor: 70)
{
    private static readonly Vector3 Hand = new(44, -66, 62);

    private static readonly Material Skin = new(new(204, 164, 158), Grain.Leather, 1, 0.3f);

    private static readonly GorillasCorner View = new();
    public static Painting Ground { get; } = View.Background("gorillas-corner");
    public static Painting Banana { get; } = View.Detail("banana-in-the-corner", Finds.Banana);
    public static Painting Afraid { get; } = View.Part("gorilla-in-the-dark");
    public static Painting Glad { get; } = View.Part("gorilla-holds-out-a-finger");
    public static Painting Plastered { get; } = View.Part("gorilla-with-a-plaster");
    public static Painting Shade { get; } = View.Part("dark-corner");
    public static Painting NightLight { get; } = View.Part("night-light-beside-him");
    public static Painting Glow { get; } = View.Part("light-in-his-corner");
    public static Painting Drop { get; } = View.Part("drop-of-the-gorilla");

    protected override void Build(Set set)
    {
        Den(set, moon: -92, wide: 370);
        set.Put(WinterClay.Bench, -4, Floor, -30, scale: 1.15f);
        Crate(set, 84, 0);
        set.Put(Finds.Banana, 92, Floor, 40, 30);
        set.Apart("gorilla-in-the-dark", Kit.Gorilla.In(GorillaPose.HandsOnKnees(new(Look: new(0.5f, 0.2f), Brows: 1, Smile: -0.5f)) with { Blanket = BlanketWorn.OverHisHead }), -4, Floor - 18, -10, scale: 0.84f);
        var givesAFinger = new GorillaPose(new(Look: new(0.2f, 0.4f), Brows: 0.3f, Smile: 0.7f), new(-43, -46, 46), Hand, Turn: 6, Tilt: 4);
        set.Apart("gorilla-holds-out-a-finger", Kit.Gorilla.In(givesAFinger, OpenHand), -4, Floor - 18, -10, scale: 0.84f);
        set.Apart("gorilla-with-a-plaster", Kit.Gorilla.In(givesAFinger with { Face = new(Lids: 1, Brows: 0, Smile: 1), Tilt = 8 }, c =>
        {
            OpenHand(c);
            using var there = c.At(Hand.X - 7, Hand.Y - 13.4f, Hand.Z + 9.4f, scale: 0.9f);
            c.Put(WinterFinds.Strip);
        }), -4, Floor - 18, -10, scale: 0.84f);
        set.Apart("night-light-beside-him", FathersFinds.NightLight, 90, Floor - 32, -2, scale: 2.4f);
        set.Apart("drop-of-the-gorilla", WinterFinds.GorillasDrop, 70, Floor - 32, 8, scale: 1.15f);
    }

    /// <summary>His fist opens: a palm, four short fingers and a thumb.</summary>
    private static void OpenHand(Clay c)
    {
        c.Block(Skin, Hand, new(50, 50, 50), 0, 0, cut: true);        // without the fingers of the fist
        using var palm = c.At(Hand.X, Hand.Y, Hand.Z, 0, 0, 8);
        c.Ball(Skin, new(0, 0, 3), new Vector3(11.4f, 11, 6.4f));
        for (var i = 0; i < 4; i++)
            c.Bend(Skin, 3.5f, 3.3f, 1.6f, new(-7.4f + i * 5, -6, 4), new(-8.8f + i * 5.8f, -12, 5), new(-10 + i * 6.6f, i is 1 or 2 ? -18.6f : -16.4f, 6.4f));
        c.Bend(Skin, 3.8f, 3.4f, 1.6f, new(-7, 3, 4), new(-13, 0, 5.4f), new(-16.4f, -5, 6.4f));
    }

    protected override void Air(Scenery s)
    {
        s.Apart("dark-corner", p =>
        {
            using var dark = Paths.Oval(new SKRect(240, -60, 1300, 900));
            p.SoftFill(dark, new SKColor(14, 18, 48).Fade(0.56f), 90);
        });
        s.Apart("light-in-his-corner", p => p.Later(q => q.Glow(1080, 470, 520, new(255, 200, 110), 0.5f)));
    }
}
