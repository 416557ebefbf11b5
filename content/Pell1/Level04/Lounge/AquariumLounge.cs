/*
 * Paints the blue lounge with its tank, the door of 48 and the furniture, and offers each
 * changeable thing as a layer of its own. Furnish sets the light, builds the shell, paints the
 * back wall and then places the furniture, mostly beside the layer that replaces or completes it.
 * Such a layer repeats the position and turn of its partner and is registered under the name a
 * property above asks for; scene code such as AtAnglersCabinet then hides or shows it. Aquarium
 * and Sign are run once for each state, with only their arguments changed.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>A blue lounge on the fourth floor that lives from one light: the tank. On its plate: a top hat and a fish.</summary>
internal sealed class AquariumLounge : Room
{
    /// <summary>
    /// The floor line at the back, shared by the stage, the door and the heights of the furniture.
    /// A new value moves them together, but not the tank, which has fixed numbers.
    /// </summary>
    private const float Floor = 790;

    public static readonly SKRect Tank = new(420, 236, 936, 610);
    private static readonly SKRect Door = new(1496, 268, 1684, Floor);
    private static readonly SKColor Water = new(96, 200, 240), Lamplight = new(255, 190, 108);

    private static readonly AquariumLounge View = new();
    public static Painting Ground { get; } = View.Background("lounge");
    public static Painting TankLit { get; } = View.Part("lounge-tank-lit");

    /// <summary>The Director has sailed over to his dinner.</summary>
    public static Painting TankAfterDinner { get; } = View.Part("lounge-tank-after-dinner");

    public static Painting TableNet { get; } = View.Part("lounge-table-net");
    public static Painting CabinetOpen { get; } = View.Part("lounge-cabinet-open");
    public static Painting Dome { get; } = View.Part("lounge-dome");
    public static Painting SignTurned { get; } = View.Part("lounge-sign-turned");
    public static Painting Cue { get; } = View.Part("lounge-cue");
    public static Painting Cases { get; } = View.Part("lounge-cases");
    public static Painting CasesAside { get; } = View.Part("lounge-cases-aside");

    protected override Stage Stage { get; } =
        new(Left: 262, Ceiling: 112, Right: 1776, Floor: Floor) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } =
        new(new SKColor(8, 26, 92), Contrast: 0.3f, Bloom: 0.6f, Corners: 0.5f, Grain: 2.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(138, 166, 216), new(136, 155, 205));
        // Each lamp belongs to something visible: the first to the tank, the second to the light
        // over the door, whose middle is also x 1590, and the third to the lamp above the billiard
        // table at x 830.
        s.Lamp(Tank.MidX, 430, 190, Water, 1, reach: 480, size: 160);
        s.Lamp(1590, 236, 240, Lamplight, 1, reach: 330, size: 24);
        s.Lamp(830, 380, 560, Lamplight, 2, reach: 520, size: 60);

        Shell(s);
        s.OnBack(p =>
        {
            Aquarium(p, isLit: false);
            DoorOf48(p, Door);
            Sign(p, 0);
            // The index picks the trophy, and the empty shields on the angler's lock count in the
            // same order from left to right.
            for (var i = 0; i < 4; i++)
                Trophies.Shield(p, i, 1236 + i * 70, 240, 0.36f);
        });
        // The lit versions repaint the whole tank, frame included, so they cover the dark one and
        // it needn't be hidden.
        s.ApartBehind("lounge-tank-lit", () => s.OnBack(p => Aquarium(p, isLit: true)));
        s.ApartBehind("lounge-tank-after-dinner", () => s.OnBack(p => Aquarium(p, isLit: true, hasDined: true)));
        s.Apart("lounge-sign-turned", () => s.OnBack(p => Sign(p, 1)));
        s.Furnish(LoungeFurniture.Bookshelf, 1112, 36, turned: -6);
        s.Apart("lounge-cue", () => s.OnBack(p => p.Put(HotelItems.Cue with { Turn = 5 }, 986, 626, 330, Footing.Hanging)));
        s.Furnish(LoungeFurniture.AnglersCabinet, 1308, 44, turned: -8);
        // Same place and turn as the closed cabinet, so that the open one falls exactly over it.
        s.ApartBehind("lounge-cabinet-open", () => s.Furnish(LoungeFurniture.AnglersCabinetOpen, 1308, 44, turned: -8));
        // The boat stands on the cabinet: 176 high at 2.25 pixels each is 396, which puts it at y
        // 394. The billiard lamp is reckoned the same way and hangs at 313.
        s.PutIn(Finds.Sailboat, 1308, Floor - 176 * 2.25f, 44);
        s.PutIn(LoungeFurniture.BilliardLamp, 830, Floor - 212 * 2.25f, 375, hangs: true);
        s.Furnish(LoungeFurniture.BilliardTable, 830, 375, turned: -7);
        s.Apart("lounge-table-net", () => s.PutIn(LoungeFurniture.TableNet, 830, Floor, 375, turned: -7));
        s.Furnish(LoungeFurniture.ServingTrolley, 434, 320, turned: 12);
        s.Apart("lounge-dome", () => s.PutIn(LoungeFurniture.MiddleDome, 434, Floor, 320, turned: 12));
        s.Furnish(LoungeFurniture.Armchair, 1214, 430, turned: -34, centimetre: 1.75f);
        // One pile in two places, of which the scene should show one at a time. The second is
        // raised by 16 and so gets a gold platform under it.
        s.Apart("lounge-cases", () => Pile(s, 1548, 130, 0));
        s.Apart("lounge-cases-aside", () => Pile(s, 1742, 230, 16));
        Ripples(s);
        s.InAir(p => p.Glow(796, 300, 420, Lamplight, 0.22f));
        s.Motes(new SKRect(360, 150, 1500, 900), 70, Water);
    }

    private static void Shell(Scenery s)
    {
        s.Floor((p, r) => p.Planks(r, HotelMaterials.NightWood, 74));
        s.Rug(new SKRect(520, 190, 1300, 560), new(128, 44, 58), new(226, 170, 104));
        s.Ceiling((p, r) => p.Planks(r, HotelMaterials.NightWood.Lit(-0.2f), 120));
        s.Walls((p, r) =>
        {
            p.Papered(r, HotelMaterials.LoungePaper, 86);
            p.Wainscot(new SKRect(r.Left, 630, r.Right, r.Bottom), HotelMaterials.NightWood, 170);
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 28), HotelMaterials.NightWood.Lit(0.1f));
        });
        s.On(s.Stage.LeftWall, new SKRect(20, 230, 420, 660), p =>
        {
            // The hatch is measured on the left wall's own surface, and the wall's perspective is
            // applied to it. Its slats fill only the upper 70, as if half rolled up, and leave the
            // opening for the warm glow.
            var hatch = new SKRect(70, 330, 250, 610);
            p.Plate(hatch.Shrink(-14), Material.Steel.Lit(-0.1f), 5, 3);
            p.Fill(hatch, new SKColor(74, 46, 40));
            p.Hollow(hatch, 24);
            p.Slats(hatch with { Bottom = hatch.Top + 70 }, Material.Steel, 22);
            p.Later(q => q.Glow(hatch.MidX, hatch.Bottom - 60, 130, new(255, 150, 80), 0.35f));
        });
    }

    /// <summary>Weed, gravel, and something large that doesn't move.</summary>
    private static void Aquarium(Painter p, bool isLit, bool hasDined = false)
    {
        // A negative Shrink enlarges: the gold reaches 30 beyond the tank and the wood 14, which
        // leaves a gold rim of 16.
        p.Form(Tank.Shrink(-30), HotelMaterials.Gold.Lit(-0.2f), 14);
        p.Form(Tank.Shrink(-14), HotelMaterials.NightWood.Lit(-0.2f), 6);
        // The order is water, then fish, then glass, so the reflections lie over the fish. The
        // clip ends before the glass and the brass plate are painted.
        Aquariums.Water(p, Tank, isLit);
        // Lit, the tank shows the Director himself, at x 580, or turned round at 722 once he has
        // dined. Dark, it shows only a blurred shape at 580, and hasDined has no effect.
        using (p.Inside(Tank))
            if (isLit)
                p.Put(new Prop(Groupers.Director) { Flip = hasDined }, Tank.Left + (hasDined ? 302 : 160), Tank.Bottom - 24,
                    164, Footing.Free);
            else
                p.SoftFill(Paths.Parse("M-150 10C-130 -50 -40 -80 60 -66C110 -58 130 -30 146 -24C160 -44 176 -44 178 -40"
                    + "C184 0 184 30 178 50C160 46 150 30 140 24C100 66 0 82 -70 66C-130 50 -160 40 -150 10Z",
                    Tank.Left + 160, Tank.Bottom - 106, 0.84f),
                    new SKColor(8, 26, 54).Fade(0.85f), 9);
        Aquariums.Glass(p, Tank);
        p.Plate(new SKRect(Tank.MidX - 94, Tank.Bottom + 6, Tank.MidX + 94, Tank.Bottom + 42), HotelMaterials.Gold.Lit(0.1f),
            8, 3);
        foreach (var (icon, x, size) in new[] { ("top-hat", -34, 26), ("clownfish", 8, 34) })
            p.Engrave($"game-icons:{icon}", Tank.MidX + x, Tank.Bottom + 24, size, new(70, 38, 30), depth: 1);
        p.Later(q => q.Glow(Tank.MidX, Tank.MidY, isLit ? 460 : 340, Water, isLit ? 0.42f : 0.22f));
    }

    internal static void DoorOf48(Painter p, SKRect r)
    {
        // The frame grows on three sides only; its bottom is set back to the door's, so that it
        // doesn't run into the floor.
        p.Form(r.Shrink(-18, -18) with { Bottom = r.Bottom }, HotelMaterials.Gold.Lit(-0.2f), 6);
        p.Door(r, HotelMaterials.Cherry, panels: 3, hingesLeft: false);
        p.Text("48", r.MidX, r.Top + r.Height * 0.2f, r.Width * 0.3f, HotelMaterials.Gold.Color.Lit(0.2f));
        // Lamp and shade scale with the door's width, so the door can be drawn at any size. Here,
        // 188 wide, the lamp sits at about y 230 and the shade is scaled by 0.94.
        var (x, y) = (r.MidX, r.Top - r.Width * 0.2f);
        using var shade = Paths.Parse("M-16 -22L16 -22L30 8L-30 8Z", x, y, r.Width / 200);
        p.Fill(shade, new(255, 222, 150));
        p.Shining(shade);
        p.Later(q => q.Glow(x, y, r.Width * 0.9f, Lamplight, 0.6f));
    }

    /// <summary>It hangs below the number, as from near.</summary>
    private static void Sign(Painter p, int side)
    {
        using var place = p.At(Door.MidX - 220, 302, 0, 0.25f);
        // The type needs the namespace before it, because inside this class the bare name means
        // the method DoorOf48.
        Level04.DoorOf48.Hanger(p, side);
    }

    private static void Pile(Scenery s, float x, float z, float up)
    {
        // The platform's top is at Floor - up, exactly where the lowest piece stands.
        if (up > 0)
            s.Add(new Box(new SKRect(x - 100, Floor - up, x + 100, Floor - up + 8), z + 6, 60, HotelMaterials.Gold));
        var foot = Floor - up;
        for (var piece = 1; piece <= 5; piece++)
        {
            var luggage = Luggage.Piece(piece);
            // Each piece is drawn at 0.6 of its height, but the next stands only 0.57 higher. A
            // piece of 100 is 60 tall and the next starts at 57, so they overlap by 3 and no gap
            // shows. Odd and even pieces shift to opposite sides.
            s.Stand(new Prop(luggage), x + (piece % 2 == 0 ? 7 : -6), z, luggage.Bounds.Height * 0.6f, foot);
            foot -= luggage.Bounds.Height * 0.57f;
        }
    }

    /// <summary>The water draws on the ceiling.</summary>
    private static void Ripples(Scenery s) => s.InAir(p =>
    {
        // One brush serves the 70 waves and is released after the loop; width and colour are set
        // anew for each. Plus adds light, so crossing waves grow brighter.
        using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, Style = SKPaintStyle.Stroke, IsAntialias = true,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2.6f) };
        var dice = p.Dice(Tank);
        for (var i = 0; i < 70; i++)
        {
            var (x, depth) = (dice.Between(60, 1500), dice.Between(0, 1));
            // Depth 0 is the far end of the ceiling at y 110 with small waves of 26; depth 1 is
            // the top of the picture at y 0 with waves of 86 and thicker lines.
            var (y, size) = (110 - depth * 110, 26 + depth * 60);
            paint.StrokeWidth = 2 + depth * 3;
            // Strongest at x 680, about the middle of the tank, and weaker to both sides: at 1500
            // only about 0.03 is left. The Min keeps the strength from going below zero.
            paint.Color = Water.Fade(0.34f * (1 - MathF.Min(1, MathF.Abs(x - 680) / 900)));
            using var wave = Paths.Parse("M-50 0C-30 -14 -14 -12 0 0C14 12 30 12 50 -2", x, y, size / 50, size / 110);
            p.Canvas.DrawPath(wave, paint);
        }
    });
}
