/*
 * Paints the inside of the tent and keeps each picture taken from it in a static property for
 * scenes and close-ups. A single View is asked by name for the background, two details and the
 * loose parts. Furnish sets lamps, backdrop, ground, furniture, beam and dust; AtTheBack and Near
 * put things down, often through On and Hangs, which turn centimetres into the room's measure. The
 * names given to Apart and Named there must be the ones asked of View. Behind lends the painted
 * room to close-ups.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A big top from within. The sun comes through the stripes, and through one round hole.</summary>
internal sealed class StoreTentRoom : Room
{
    private static readonly SKColor Sun = new(255, 226, 158);

    /// <summary>Where the hole is, and where its light lies on the ground.</summary>
    private static readonly SKPoint Hole = new(616, 186), Spot = new(806, 880);

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stay above the paintings that
    /// call it; below them it would still be null.
    /// </summary>
    private static readonly StoreTentRoom View = new();
    public static Painting Ground { get; } = View.Background("store-tent");
    public static Painting Hammock { get; } = View.Detail("hammock");
    public static Painting Mat { get; } = View.Detail("mat");
    public static Painting HookOnTheRail { get; } = View.Part("hook-on-the-rail");
    public static Painting RopeInTheHammock { get; } = View.Part("rope-in-the-hammock");
    public static Painting NetOnTheLine { get; } = View.Part("net-on-the-line");
    public static Painting LanternOnThePole { get; } = View.Part("lantern-on-the-pole");
    public static Painting VioletLampOnTheTable { get; } = View.Part("violet-lamp-on-the-table");
    public static Painting KnifeInTheOnion { get; } = View.Part("knife-in-the-onion");
    public static Painting DumbbellsOnTheMat { get; } = View.Part("dumbbells-on-the-mat");
    public static Painting GunCaseOpen { get; } = View.Part("gun-case-open");
    public static Painting GunCaseShut { get; } = View.Part("gun-case-shut");

    /// <summary>
    /// The Eye is 200 above the Floor. At 2.25 to the centimetre that is about 89 cm, the height
    /// from which Furnish has the canvas seen.
    /// </summary>
    protected override Stage Stage { get; } = new(Left: -900, Ceiling: -600, Right: 2820, Floor: 640) { Eye = new SKPoint(960, 440) };

    protected override Finish Finish { get; } = new(new SKColor(92, 36, 44), Contrast: 0.14f, Bloom: 0.5f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(140, 128, 176), new(124, 106, 152));
        s.Lamp(Hole.X, 60, 260, new(255, 222, 150), 1, reach: 900, size: 60);
        s.Lamp(1660, 440, 160, new(255, 244, 214), 0.8f, reach: 420, size: 80);
        s.Lamp(900, 250, 1250, new(255, 220, 176), 0.26f, reach: 700, size: 120);
        s.Lamp(1330, 300, 900, new(255, 224, 164), 0.9f, reach: 620, size: 60);
        // The day goes to the backdrop before the canvas does. After it, this block of light would
        // lie over the tent from x 1400 on.
        s.OnBack(Outside);
        s.On(s.Stage.FloorPlane, new SKRect(-900, -760, 2820, 1070), Earth);
        s.OnBack(p => p.PutAt(StoreClay.Canvas.SeenFrom(new(0, -89, 637), -30), 960, 640, 2.25f, Footing.Free));
        s.OnBack(p => p.Later(q =>
        {
            q.Glow(Hole.X, Hole.Y, 300, new(255, 196, 110), 0.34f);
            using var hole = Paths.Oval(Paths.Rect(Hole.X - 26, Hole.Y - 13, 52, 26));
            q.Fill(hole, new(255, 250, 226));
            q.Glow(1660, 520, 280, new(255, 226, 170), 0.3f);
        }));
        AtTheBack(s);
        Near(s);
        s.InAir(p =>
        {
            // Two beams lie over each other, so the light is denser along the middle. The outer
            // one widens from 44 at the hole to 184 at the spot, the inner one from about 24 to
            // 101.
            foreach (var (wide, strength) in new[] { (1f, 0.26f), (0.55f, 0.26f) })
            {
                using var beam = Paths.Polygon(new(Hole.X - 22 * wide, Hole.Y), new(Hole.X + 22 * wide, Hole.Y), new(Spot.X + 92 * wide, Spot.Y), new(Spot.X - 92 * wide, Spot.Y));
                p.SoftFill(beam, Sun.Fade(strength), 12);
            }
        });
        s.Motes(new SKRect(580, 220, 900, 840), 60, Sun);
    }

    private static void AtTheBack(Scenery s)
    {
        s.Furnish(StoreClay.PawCrate, 590, -240, 8);
        s.Furnish(StoreClay.PawCrate, 1130, -260, -6);
        s.Furnish(StoreClay.PawCrate, 1300, -240, 10);
        // On divides the wanted width by the width the thing shows at this turn, so the radio
        // comes out 24 cm wide, or 54 in the room's measure, however large it is modelled.
        On(s, Finds.Radio, 1136, -260, 50, 24, 14);
        On(s, Finds.Trophy, 1290, -240, 50, 30);
        s.Furnish(StoreClay.Rail, 392, 20, 10);
        s.Apart("hook-on-the-rail", () => Hangs(s, CatcherFinds.Hook, 422, 23, 146, 6));
        On(s, StoreClay.ClockOnACushion, 668, -56, 54, 26, 10);        // its edge hides what they stand on
        On(s, Finds.Newspaper, 748, -56, 56, 20, -10);
        s.Named("hammock", () => s.Furnish(Furniture.Hammock, 700, -50, -4));
        s.Apart("rope-in-the-hammock", () => On(s, CatcherFinds.Rope, 716, -44, 56, 24, 20));
        s.Furnish(StoreClay.WashingLine(4), 1262, -60, -6);
        s.Apart("net-on-the-line", () => Hangs(s, StoreClay.HangingNet, 1310, -57, 174));
        s.Furnish(StoreClay.Pole, 960, 90);
        s.Apart("lantern-on-the-pole", () => Hangs(s, StoreClay.BurningLantern, 1006, 116, 122, 0, 1.4f));
    }

    private static void Near(Scenery s)
    {
        s.Furnish(StoreClay.PawCrate, 1520, 190, -24);
        s.Furnish(StoreClay.PawCrate, 444, 400, 12);
        // Stacked on the crate before it: 50 cm are 112.5, so its foot comes to 640 - 112.5 =
        // 527.5.
        On(s, StoreClay.PawCrate, 440, 396, 50, 64, 4);
        On(s, StoreClay.Poster, 462, 460, 18, 46, 11);
        s.Furnish(StoreClay.PostTable, 1240, 400, -8);
        On(s, Finds.LetterScale, 1200, 400, 67, 30, -8);
        On(s, Finds.RubberStamp, 1290, 420, 67, 12);
        s.Apart("violet-lamp-on-the-table", () => On(s, CatcherFinds.VioletLamp, 1258, 400, 67, 16, -10));
        s.Furnish(StoreClay.ChoppingBlock, 784, 560);
        On(s, Finds.Onion, 768, 564, 47, 16);
        s.Apart("knife-in-the-onion", () => On(s, StoreClay.KnifeInWood, 800, 600, 46, 11, 20));
        s.Named("mat", () => s.Furnish(StoreClay.Mat, 630, 690, 5));
        s.Apart("dumbbells-on-the-mat", () => On(s, CatcherFinds.Dumbbells, 620, 700, 3, 24, 10));
        // Open and shut share one place and one turn, so either picture can stand in for the
        // other; move them together.
        s.Apart("gun-case-open", () => s.Furnish(StoreClay.GunCaseOpen, 1020, 560, -4));
        s.Apart("gun-case-shut", () => s.Furnish(StoreClay.GunCase, 1020, 560, -4));
        s.Furnish(StoreClay.PawCrate, 1372, 860, -18);
        On(s, Finds.Bowler, 1364, 860, 50, 30, 10);
    }

    /// <summary>Stands on something, so many centimetres above the ground.</summary>
    /// <param name="wide">How wide it is there, in centimetres.</param>
    private static void On(Scenery s, Sculpture thing, float x, float z, float high, float wide, float turned = 0) =>
        s.PutIn(thing, x, s.Stage.Floor - high * 2.25f, z, 2.25f * wide / thing.Seen(turned, 0).Bounds.Width, turned);

    /// <summary>
    /// Size is a plain factor here, where On works it out from a width. The lantern's 122 cm put it
    /// at 640 - 274.5 = 365.5.
    /// </summary>
    private static void Hangs(Scenery s, Sculpture thing, float x, float z, float high, float turned = 0, float scale = 1) =>
        s.PutIn(thing, x, s.Stage.Floor - high * 2.25f, z, 2.25f * scale, turned, hangs: true);

    /// <summary>What a close-up has behind it, from a place of the room on.</summary>
    public static void Behind(Painter p, float x, float y)
    {
        p.Blurred(Ground, x, y, 2.6f);
        p.Fill(new SKRect(0, 0, CloseUp.Width, CloseUp.Height), new SKColor(112, 84, 92).Fade(0.46f));
    }

    private static void Outside(Painter p)
    {
        var day = new SKRect(1400, 200, 1920, 900);
        p.Blend(day, new(255, 246, 214), new(255, 232, 180), new(250, 206, 140));
        p.Shining(Paths.Box(day));
    }

    /// <summary>Trodden earth, straw, a clock of chalk around the spot of sun, and the light of the door.</summary>
    private static void Earth(Painter p)
    {
        var ground = new SKRect(-900, -760, 2820, 1070);
        p.Shape(ground, new(new(214, 164, 112), Grain.Stone, 2, 0.7f));
        var dice = p.Dice(ground);
        // Each straw takes five draws from the dice, in this order; one more or one fewer changes
        // the straws after it.
        for (var i = 0; i < 700; i++)
        {
            var (x, y, turn, length) = (dice.Between(-300, 2200), dice.Between(-600, 900), dice.Between(0, 3.14f), dice.Between(14, 46));
            var (sin, cos) = MathF.SinCos(turn);
            p.Line(x, y, x + cos * length, y + sin * length, new SKColor(244, 206, 120).Lit(dice.Between(-0.3f, 0.2f)).Fade(0.75f), 3.4f);
        }
        // Nobody walks along the wall.
        p.Blend(new SKRect(-900, 0, 2820, 300), new SKColor(96, 52, 48).Fade(0.42f), SKColors.Transparent);
        // Three cloths, each smaller than the one under it, leave borders 22 and then 14 wide at
        // the sides. The largest has to come first, or it would cover the others.
        p.Form(new SKRect(850, 440, 1330, 740), new(new(158, 62, 56), Grain.Cloth, 2), 4);
        p.Form(new SKRect(872, 456, 1308, 724), new(new(222, 178, 110), Grain.Cloth, 2), 2);
        p.Form(new SKRect(886, 466, 1294, 714), new(new(168, 70, 58), Grain.Cloth, 2), 2);
        // The afternoon looks in between the stripes.
        using (var day = Paths.Parse("M1560 -20L1690 -20L1600 1070L1040 1070Z"))
        {
            p.SoftFill(day, new SKColor(255, 226, 160).Fade(0.6f), 9);
            p.Shining(day, 0.35f);
        }
        // Where the picture has the spot, the floor has this.
        using (var spot = Paths.Oval(Paths.Rect(848, 780, 82, 74)))
        {
            // Spot is 154 left of the Eye and 440 below it. The middle of this oval, x 889, is 71
            // left of the Eye, with the floor 200 below: both grow about 2.2 times on the way into
            // the picture. Whoever moves Spot has to move this oval and the dial too.
            p.SoftFill(spot, new(255, 240, 196), 6);
            p.Shining(spot, 0.7f);
        }
        var chalk = new SKColor(250, 244, 230).Fade(0.85f);
        using (var dial = Paths.Circle(889, 817, 92))
            p.Line(dial, chalk, 5);
        // Twelve strokes, 30 degrees apart, end at 90, just inside the ring of 92. Every third one
        // starts at 70 and is 20 long, the others 12.
        for (var i = 0; i < 12; i++)
            using (p.At(889, 817, i * 30))
                p.Line(0, i % 3 == 0 ? -70 : -78, 0, -90, chalk, 5);
    }
}
