/*
 * Paints the orchard from afar, as a ground picture and separate parts that the scene shows or
 * hides as the story goes on. Furnish lays the view out roughly from far to near and hands the
 * larger pieces to the painters below it. The names given to Apart there match those with which
 * the static properties ask View for their parts, so the two must be changed together. DoorPlace
 * ties the wall, the stone frame and both states of the garden door to one spot.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>The sun breaks through: one wide tree on a slope, mist as high as a knee, and bee houses like small villas.</summary>
internal sealed class OrchardRoom : OpenAir
{
    private static readonly SKColor Meadow = new(132, 168, 74), Bark = new(124, 88, 64),
        Blue = new(166, 206, 230), Pink = new(240, 182, 190);

    /// <summary>
    /// Numbers 0 and 3 get the yellow colour, 1, 2 and 4 the pale one. The five are made once and
    /// used in turn for the 46 daisies of the foreground.
    /// </summary>
    private static readonly Sculpture[] Daisies =
        [.. Enumerable.Range(0, 5)
            .Select(i => GardenClay.Daisy(i % 3 == 0 ? new(238, 190, 90) : new(230, 226, 212), i).Seen(0, 20))];

    /// <summary>
    /// This is 180 wide and 400 high, the same place as the area "garden door" in the scene, which
    /// is given there as 1504, 370, 180, 400. Move one and the other has to follow.
    /// </summary>
    private static readonly SKRect DoorPlace = new(1504, 370, 1684, 770);

    /// <summary>
    /// Has to stay above the Painting properties: static initialisers run in the order of the text,
    /// and each property below calls View.
    /// </summary>
    private static readonly OrchardRoom View = new();
    public static Painting Ground { get; } = View.Background("orchard");
    public static Painting GardenDoorOpen { get; } = View.Part("garden-door-open");
    public static Painting GardenDoorFar { get; } = View.Part("garden-door");
    public static Painting KnobOnDoor { get; } = View.Part("knob-on-the-door");
    public static Painting SignOnWall { get; } = View.Part("sign-on-the-wall");
    public static Painting PeachInNet { get; } = View.Part("peach-in-its-net");
    public static Painting NetFar { get; } = View.Part("net");
    public static Painting LadderAtTree { get; } = View.Part("ladder-at-the-tree");
    public static Painting BeeHouse { get; } = View.Part("bee-house");
    public static Painting BeeHouseWithoutBell { get; } = View.Part("bee-house-without-a-bell");
    public static Painting RungsInWood { get; } = View.Part("rungs-in-the-wood");
    public static Painting OldLadder { get; } = View.Part("old-ladder");
    public static Painting NettlesFar { get; } = View.Part("nettles");
    public static Painting SignInGrass { get; } = View.Part("sign-in-the-grass");
    public static Painting SheetInGrass { get; } = View.Part("sheet-in-the-grass");
    public static Painting PeachInGrass { get; } = View.Part("peach-in-the-grass");
    public static Painting MonkeyInTree { get; } = View.Part("monkey-in-the-tree");

    protected override Finish Finish { get; } = new(new SKColor(38, 58, 40), Contrast: 0.2f, Bloom: 0.4f, Corners: 0.4f, Grain: 2.2f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(206, 206, 176), new(170, 184, 156));
        s.Lamp(620, -60, 700, new(255, 232, 160), 0.6f, reach: 1100, size: 110);
        s.OnBack(Sky);
        s.OnBack(Rows);
        s.OnBack(TerraceWall);
        s.Apart("garden-door-open", OpenDoor);
        s.Apart("garden-door", GardenDoor);
        s.Apart("knob-on-the-door", p => p.Put(OrchardThings.Knob, 1594, 610, 26, Footing.Free));
        s.Apart("sign-on-the-wall", p => Sign(p, 1370, 506, 0));
        s.OnBack(Slope);
        s.OnBack(MoonDoor);
        s.OnBack(p =>
        {
            foreach (var (x, y, size, paint) in new[] { (778f, 706f, 74f, Blue), (690, 716, 102, Pink), (1216, 764, 118, Pink) })
                p.Put(OrchardThings.BeeVilla(paint), x, y, size);
        });
        s.OnBack(Tree);
        // Twig and fruit are drawn without the net, which is the next part. Cutting the cord takes
        // away the net alone; the peach stays until its stalk is cut.
        s.Apart("peach-in-its-net", p =>
        {
            p.Strand("M934 268C930 286 934 296 932 306", Bark, 5);
            p.Put(OrchardThings.Peach, 932, 372, 76, Footing.Free);
        });
        s.Apart("net", p => Net(p, 932, 338, 50));
        s.Apart("ladder-at-the-tree", p => p.Put(new Prop(OrchardThings.Ladder(true)) { Turn = 9 }, 930, 764, 400));
        s.Apart("bee-house", p => p.Put(OrchardThings.BeeVilla(Blue, hasKnob: true), 520, 724, 300));
        s.Apart("bee-house-without-a-bell", p => p.Put(OrchardThings.BeeVilla(Blue), 520, 724, 300));
        s.OnBack(p => p.Mist(new SKRect(-200, 690, 2100, 880), 0.24f, new(246, 244, 216)));
        s.OnBack(Firewood);
        s.Apart("rungs-in-the-wood", p =>
        {
            p.Put(OrchardThings.TwoRungs, 722, 806, 50, Footing.Free);
        });
        s.Apart("old-ladder", p => p.Put(new Prop(OrchardThings.Ladder(false)) { Turn = 24 }, 330, 884, 250, Footing.Free));
        s.Apart("nettles", Nettles);
        s.Apart("sign-in-the-grass", p => Sign(p, 1380, 826, 12, hasNails: false));
        s.Apart("sheet-in-the-grass", p => p.Put(new Prop(OrchardThings.Sheet) { Turn = -14 }, 1306, 872, 62, Footing.Lying));
        s.Apart("peach-in-the-grass", p => p.Put(OrchardThings.Peach, 890, 850, 66));
        s.Apart("monkey-in-the-tree", Thief.Far(Thief.InTheTree, 1216, 470, 2.4f, new(236, 224, 160), Footing.Free));
        s.OnBack(p => p.Grass(new SKRect(-20, 880, 1940, 1090), 62, Meadow.Lit(-0.05f), 420));
        s.OnBack(p =>
        {
            var dice = p.Dice(new SKRect(0, 880, 1920, 1080));
            for (var i = 0; i < 46; i++)
            {
                // One throw sets both place and size: 0 gives y 880 and size 20, 1 gives y 1070
                // and size 54, so flowers lower in the picture look nearer.
                var near = dice.Between(0, 1);
                p.Put(Daisies[i % Daisies.Length], dice.Between(220, 1900), 880 + near * 190, 20 + near * 34, Footing.Free);
            }
        });
        s.OnBack(p =>
        {
            p.PutAt(GardenClay.Barrow.Seen(24, 14), 560, 1104, 5.4f, Footing.Free);
            p.PutAt(GardenClay.FernBush(40, 3, 11).Seen(0, 26), 250, 1120, 5.4f, Footing.Free);
        });
        s.InAir(Beams);
        s.Motes(new SKRect(300, 200, 1800, 900), 70, new(255, 232, 150), 1.6f);
    }

    private static void Sky(Painter p)
    {
        var sky = new SKRect(0, 0, 1920, 720);
        p.Blend(sky, new(92, 150, 196), new(178, 210, 208), new(252, 232, 184));
        // The blue-grey pass comes first and lies 16 lower; the pale one then covers much of it
        // and leaves the lower edges as shade. Both start from a Dice made anew with the same
        // rectangle.
        foreach (var (down, colour) in new[] { (16f, new SKColor(168, 188, 208, 110)), (0, new(244, 232, 214, 130)) })
            p.Clouds(new SKRect(0, 60 + down, 1920, 380 + down), 11, colour, 300, new Dice(sky));
        Ridge(p, new(150, 186, 190), new(206, 214, 178), 800, (-20, 470), (260, 420), (620, 474), (980, 408), (1400, 470), (1940, 424));
        Ridge(p, new(140, 180, 140), new(190, 202, 130), 800, (-20, 560), (300, 590), (700, 528), (1100, 590), (1500, 520), (1940, 560));
        Lit(p, sky, 0.8f);
    }

    /// <summary>Its younger sisters stand in rows, and the farthest are lost in the air.</summary>
    private static void Rows(Painter p)
    {
        // Rows go from the farthest to the nearest. The gap also sets the first tree, at 420 plus
        // 0.3 of it, so the rows begin at about 448, 465 and 495 and do not line up.
        foreach (var (foot, size, apart, air) in new[] { (566f, 0.34f, 92f, 0.5f), (602, 0.6f, 150, 0.34f), (668, 1.06f, 250, 0.16f) })
        {
            // SrcATop lays the haze only where the layer has trees and keeps their soft edges. A
            // whole row is tinted at once when Restore merges the layer: air 0.5 takes half the
            // colour from the farthest row, 0.16 only a little from the nearest.
            using var far = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(new SKColor(214, 222, 190).Fade(air), SKBlendMode.SrcATop) };
            p.Canvas.SaveLayer(far);
            for (var x = 420 + apart * 0.3f; x < 1960; x += apart)
                p.PutAt(GardenClay.Tree, x, foot + MathF.Sin(x * 0.01f) * 8, size, Footing.Free);
            p.Canvas.Restore();
        }
    }

    private static void TerraceWall(Painter p)
    {
        p.PutAt(GardenClay.StoneWall(152, 62, new(156, 156, 132), 8), 1560, 800, 5, Footing.Free);
        p.PutAt(GardenClay.StoneWall(15, 74, new(170, 168, 142), 9, 1), 1196, 800, 5, Footing.Free);
        for (var i = 0; i < 9; i++)
            p.PutAt(GardenClay.FernBush(20, i, 7).Seen(0, 4), 1256 + i * 86, 494, 3 + i % 3 * 0.7f, Footing.Free);
        p.PutAt(DoorFrame, DoorPlace.MidX, DoorPlace.Bottom + 6, 4, Footing.Free);
        p.Swallow(DoorPlace.MidX, DoorPlace.Top - 31, 30, new(120, 96, 50), 1);
    }

    /// <summary>
    /// Built in quarter size, 45 by 100 for the opening of 180 by 400; TerraceWall draws it at
    /// scale 4. Up is negative y, with zero at the foot.
    /// </summary>
    private static readonly Sculpture DoorFrame = new Sculpture(c =>
    {
        Material stone = new(new(166, 164, 142), Grain.Stone, 0.8f, 0.8f);
        var (wide, high) = (DoorPlace.Width / 4, DoorPlace.Height / 4);
        c.Block(stone.Lit(-0.2f), new(0, -high / 2, -4), new(wide + 8, high, 3), 0.4f);
        // Six stones on a side share a height of 104, about 17.3 each, with 0.4 of that left as a
        // joint. The remainder makes the shades uneven: on the left, i = 0 gives -1 % 4 = -1 and a
        // slightly darker stone, i = 1 gives 2 and a lighter one.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 6; i++)
                c.Block(stone.Lit((i * 3 + side) % 4 * 0.05f), new(side * (wide / 2 + 3), -(i + 0.5f) * (high + 4) / 6, 0), new(7 + i % 2 * 1.4f, (high + 4) / 6 - 0.4f, 9), 1.1f);
        c.Block(stone.Lit(0.1f), new(0, -high - 8.6f, 1), new(wide + 20, 9, 13), 1.4f);
        c.Block(stone.Lit(0.04f) with { IsMatt = true }, new(0, 0.6f, 5), new(wide + 14, 4, 16), 1);
    }).Seen(0, 6);

    private static void GardenDoor(Painter p)
    {
        p.Boards(DoorPlace, new(new(62, 116, 84), Grain.Wood, 1, 0.6f), 5, 4, 428, 714);
        using (var brass = Paths.Circle(1594, 597, 72))
            p.Form(brass, Material.Brass.Lit(-0.1f), 4);
        for (var i = 0; i < 6; i++)
        {
            // Minus cos puts flower 0 at the top, at (1594, 549), and the others follow clockwise:
            // flower 1 stands at about (1636, 573). The close view reads the same list Around, so
            // both views show one order.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            OrchardThings.PutFlower(p, FlowerBoard.Around[i], 1594 + sin * 48, 597 - cos * 48, 30);
        }
        using var thread = Paths.Circle(1594, 597, 8);
        p.Fill(thread, Tone.Shade);
        p.Raise(thread, 2);
    }

    private static void OpenDoor(Painter p)
    {
        p.Blend(DoorPlace, new(120, 190, 196), new(60, 128, 140), new(40, 84, 96));
        for (var i = 0; i < 6; i++)
            using (p.At(1524 + i * 29, 772))
                WaterfallThings.Stick(p, 9 + i % 3 * 4, 400, new SKColor(60, 110, 84).Lit(i % 2 * 0.2f));
        using (var path = Paths.Parse("M1570 772L1586 640L1610 640L1650 772Z"))
            p.Fill(path, new(170, 186, 180));
        p.Hollow(DoorPlace, 22);
        p.Later(q => q.Glow(1594, 520, 130, new(190, 246, 240), 0.36f));
        // The leaf hangs on the right edge of DoorPlace. It is 400 high at the hinge and 456 at
        // its free edge, which makes it seem to swing towards the viewer.
        p.Form("M1684 370L1744 344L1744 800L1684 770Z", new(new(70, 136, 94), Grain.Wood), 4, 8);
    }

    /// <summary>
    /// Draws the bee sign for the wall and for the grass. The origin is moved and turned first and
    /// stays so until the method ends, so sign and nails keep together at any angle. Without nails,
    /// two dark holes are painted in their places, 56 to the left and right.
    /// </summary>
    public static void Sign(Painter p, float x, float y, float turn, bool hasNails = true)
    {
        using var place = p.At(x, y, turn);
        p.PutAt(OrchardThings.BeeSign, 0, 56, 1.8f, Footing.Hanging);
        foreach (var side in new[] { -56f, 56 })
            if (hasNails)
                p.PutAt(OrchardThings.SignNail, side, -42, 1.8f, Footing.Hanging);
            else
                p.Fill(Paths.Circle(side, -42, 3), Tone.Shade);
    }

    private static void Slope(Painter p)
    {
        using var hill = Paths.Parse("M-20 700C220 640 420 640 640 690C860 730 1020 700 1240 740"
            + "C1460 780 1700 760 1940 786L1940 1100L-20 1100Z");
        p.Blend(hill, new SKPoint(0, 650), new SKPoint(0, 1080), new(190, 206, 112), Meadow, Meadow.Lit(-0.35f));
        // The grass rectangle is level but the hill's edge is curved; the clip keeps the blades
        // from growing into the sky.
        using (p.Inside(hill))
            p.Grass(new SKRect(-20, 668, 1940, 900), 30, Meadow.Lit(0.12f), 620);
        // A trodden path from door to door.
        using var path = Paths.Parse("M280 690C500 800 900 860 1200 850C1420 840 1540 800 1590 774L1640 780"
            + "C1600 850 1460 900 1240 910C860 930 460 840 226 700Z");
        p.SoftFill(path, new SKColor(214, 196, 130).Fade(0.55f), 12);
    }

    private static void MoonDoor(Painter p)
    {
        using (var wall = Paths.Parse("M-20 250L392 320L392 700L-20 730Z"))
        {
            p.Shape(wall, new(new(226, 222, 196), Grain.Plaster));
            p.SoftLine(Paths.Parse("M-20 724L392 694"), Moss.Fade(0.7f), 40, 14);
        }
        foreach (var (x, y, size, kind) in new[] { (40f, 330f, 3.4f, 3), (150, 344, 2.4f, 5), (96, 318, 3, 4) })          // ivy that looks over the wall
            p.PutAt(GardenClay.Bush, x, y + kind * 4, size, Footing.Free);
        p.Form("M-20 226L410 300L410 326L-20 260Z", Slate.Of(new(128, 140, 134)), 4, 8);
        p.PutAt(GardenClay.StoneWall(12, 88, new(176, 174, 148), 9, 2), 404, 732, 5, Footing.Free);
        p.PutAt(GardenClay.Bush, 424, 738, 4, Footing.Free);
        using var moon = Paths.Oval(new SKRect(204, 378, 352, 652));
        // The court is seen through the round door: its ground picture is copied at 0.54 of its
        // size, cut to the oval and cooled with a blue veil. Changes to CourtRoom's ground
        // therefore show up here.
        using (p.Inside(moon))
        {
            p.Copy(CourtRoom.Ground, -406, 206, 0.54f, gain: 1);
            p.Fill(moon, new SKColor(70, 80, 120).Fade(0.36f));
        }
        p.Line(moon, new(128, 134, 122), 22);
        p.Line(moon, new(186, 188, 170), 15);
        p.Raise(moon, 5);
    }

    private static void Tree(Painter p)
    {
        using (var shade = Paths.Oval(new SKRect(560, 720, 1500, 900)))            // of the whole crown
            p.SoftFill(shade, new SKColor(24, 74, 70).Fade(0.5f), 40);
        // Light that falls through the crown, so it is painted over the shade and before the tree.
        // The patches lie flat on the ground: wide 60 gives an oval of 120 by 19.2.
        foreach (var (x, y, wide) in new[] { (690f, 806f, 60f), (860, 850, 90), (1080, 868, 70), (1290, 838, 90), (1400, 790, 50), (980, 826, 40) })
            using (var sun = Paths.Oval(Paths.Rect(x - wide, y - wide * 0.16f, wide * 2, wide * 0.32f)))
                p.SoftFill(sun, new SKColor(250, 240, 140).Fade(0.42f), 7);
        p.PutAt(GardenClay.Tree, 1036, 760, 4, Footing.Free);
        using var tufts = Paths.Oval(new SKRect(840, 750, 1240, 800));
        p.Grass(new SKRect(840, 756, 1240, 800), 20, Meadow.Lit(0.04f), 150);
    }

    public static void Net(Painter p, float x, float y, float radius) =>
        p.PutAt(OrchardThings.Net.Seen(0, 0), x, y, radius / 26, Footing.Free);

    private static void Firewood(Painter p)
    {
        p.Put(GardenClay.Firewood, 735, 854, 112);
        foreach (var (i, (x, y, size)) in new[] { (640f, 862f, 1.5f), (836, 858, 1.3f), (1230, 780, 1.5f), (1490, 790, 1.7f), (1706, 792, 1.6f), (1800, 846, 2), (1130, 900, 1.8f) }.Index())
            p.PutAt(GardenClay.FernBush(13, i, 12, Meadow.Lit(i % 3 * 0.08f - 0.1f)).Seen(i * 40, 8), x, y, size, Footing.Free);
    }

    /// <summary>
    /// Their foot is at y 886, close to the old ladder's 884, and Furnish adds them after the
    /// ladder, so they stand in front of it.
    /// </summary>
    private static void Nettles(Painter p) => p.PutAt(GardenClay.Nettles.Seen(0, 16), 326, 886, 2.3f);

    /// <summary>Broad beams from the upper left.</summary>
    private static void Beams(Painter p)
    {
        foreach (var (x, width, strength) in new[] { (240f, 130f, 0.06f), (470, 70, 0.05f), (640, 170, 0.07f),
            (980, 90, 0.06f), (1200, 150, 0.07f) })
        {
            // A beam leans to the right and widens downwards: 130 at the top becomes 130 * 1.9 +
            // 40 = 287 at the bottom.
            using var beam =
                Paths.Polygon(new(x, -40), new(x + width, -40), new(x + width * 1.9f + 430, 1000), new(x + 390, 1000));
            // Plus adds the light to what lies beneath, so a beam can only brighten, and where two
            // cross their light adds up.
            using var paint =
                new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 20) };
            // The gradient has run out before the beam's end at y 1000, so no lower edge shows.
            paint.Shader = SKShader.CreateLinearGradient(new(x, 0), new(x + 300, 960),
                [new SKColor(255, 234, 150).Fade(strength * 1.3f), new SKColor(255, 226, 140).Fade(strength * 0.8f),
                    new SKColor(255, 226, 140).Fade(0)],
                SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(beam, paint);
        }
    }
}
