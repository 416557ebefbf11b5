using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtTrunk(Thing blocked)
    {
        var suitcases = attic.ByLight.Part(AtticRoom.Suitcases).Says("Pell_L1_Inter_33");
        var trunk = ZoomShot(13, attic.ByLight.Area("trunk", 300, 740, 300, 190).Hidden(), Trunk.Ground)
            .Hides(suitcases, blocked);
        attic.ByLight.Collectable(Gloves, AtticRoom.Gloves).Shows(trunk);
        Reads(40, trunk.Area("letter", 510, 20, 220, 160), "Pell_L1_Letter_Trunk");
        var doll = trunk.Collectable(NestingDoll, Trunk.Doll);
        doll.Below(trunk.Collectable(Radio, Trunk.Radio));
        doll.Taken.Says("Pell_L1_Suitcases");
    }
}

/// <summary>The open travelling trunk, full of blankets. The radio lies on the nesting doll.</summary>
internal sealed class Trunk() : CloseUp(HouseLight.Attic)
{
    private static readonly Material Leather = Material.Leather.Lit(0.04f), Iron = Material.Iron.Lit(0.12f) with { Gloss = 0.5f };
    private static readonly Material Wool = Material.Linen.Of(new(150, 66, 58)), Blue = Material.Linen.Of(new(84, 112, 128)),
        Cream = Material.Linen.Of(new(206, 186, 150));

    private static readonly Trunk View = new();
    public static Painting Ground { get; } = View.Background("trunk");
    /// <summary>The nesting doll, under the radio.</summary>
    public static Painting Doll { get; } = View.Part("trunk-doll");
    /// <summary>The radio, lying on the doll.</summary>
    public static Painting Radio { get; } = View.Part("trunk-radio");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.AtticWood.Lit(-0.2f), 170, length: 1500);
            Lid(p);
            Blankets(p);
            Front(p);
        });
        s.Apart("trunk-doll", p => p.Put(Items.NestingDoll with { Turn = -72 }, 720, 600, 220, Footing.Hanging));
        s.Apart("trunk-radio", p => p.Put(Items.Radio with { Turn = -9 }, 660, 600, 222, Footing.Hanging));
    }

    private static void Lid(Painter p)
    {
        using var lid = Paths.Polygon(new(110, -30), new(1150, -30), new(1120, 300), new(140, 300));
        p.Form(lid, Leather.Lit(-0.2f), 8, 20);
        using (var lining = Paths.Polygon(new(160, -30), new(1100, -30), new(1076, 274), new(184, 274)))
        {
            using (p.Inside(lining))
                p.Papered(new SKRect(150, -40, 1110, 300), Material.Wallpaper.Of(new(150, 128, 110)), 130);
            p.Hollow(lining, 40);
        }
        foreach (var (x, lean) in new[] { (400f, -6f), (830, 6) })
            p.Form($"M{x} -30L{x + 44} -30L{x + 44 + lean} 280L{x + lean} 280Z", Material.Leather.Lit(-0.1f), 3,
                5, upright: true);
        p.Letter(new SKRect(520, 30, 720, 170), turn: -7, lines: 5);
        p.Engrave("game-icons:sailboat", 960, 120, 110, new(120, 66, 54), 8, 1);
    }

    private static void Blankets(Painter p)
    {
        var inside = new SKRect(130, 286, 1130, 760);
        foreach (var wall in new[] { new SKRect(96, 286, 142, 730), new SKRect(1118, 286, 1164, 730) })
            p.Form(wall, Leather.Lit(-0.1f), 4, upright: true);
        using var clip = p.Inside(inside);
        p.Shape(inside, Leather.Lit(-0.6f));
        p.Drape("M130 420C220 320 420 330 560 360C700 390 980 300 1130 400L1130 760L130 760Z", Blue, 34,
            "M260 360C320 440 300 560 380 700", "M880 340C840 440 900 560 860 700", "M1040 360C1030 460 1080 580 1050 700");
        p.Drape("M130 520C260 440 420 470 540 510C660 550 760 530 900 490C1000 462 1080 490 1130 540L1130 780L130 780Z", Cream,
            34, "M300 490C340 580 320 660 360 760", "M520 520C560 600 520 680 560 760", "M980 500C940 600 1000 680 960 760");
        p.Drape("M130 640C300 560 480 640 640 610C820 580 960 660 1130 620L1130 800L130 800Z", Wool, 36,
            "M260 610C280 680 250 730 270 780", "M560 630C600 690 580 730 600 780", "M900 620C880 690 920 730 900 780");
        for (var i = 0; i < 3; i++)
            using (var stripe = Paths.Parse($"M130 {672 + i * 22}" + $"C300 {592 + i * 22} 480 {672 + i * 22} 640 {642 + i * 22}"
                + $"C820 {612 + i * 22} 960 {692 + i * 22} 1130 {652 + i * 22}"))
                p.SoftLine(stripe, new SKColor(236, 206, 150).Fade(0.6f), 7, 1);
        p.Hollow(inside, 46);
    }

    private static void Front(Painter p)
    {
        var front = new SKRect(96, 712, 1164, 900);
        p.Shadow(front, 18);
        p.Shape(front, Leather);
        p.Raise(front, 6);
        var rim = new SKRect(80, 700, 1180, 738);
        p.Form(rim, Iron, 6);
        for (var x = 110; x < 1170; x += 65)
            p.Rivet(x, 719, 8, Iron);
        foreach (var x in new[] { 250f, 950 })
        {
            p.Plate(Paths.Rect(x, 738, 60, 160), Iron, 0, 4);
            p.Rivet(x + 30, 776, 9, Iron);
        }
        p.Plate(new SKRect(560, 712, 700, 830), Material.Brass, 12, 5);
        p.Keyhole(630, 776, 26, Material.Brass.Lit(-0.3f));
    }
}
